/*
 * Lists the account and device settings and carries out what each row stands for. Rows lead to
 * another screen, the device's settings, an outside page or the deletion dialog, which is opened
 * through a ref. The sound switch is the one setting kept here: it is read from device storage on
 * mount and written back on each change. Where something can't be opened, an alert says so.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/device-info';
import { openAddress, openAppSettings } from '@/platform/open-outside';
import { readClaims } from '@/shared/account/claims';
import { isKidsAccount } from '@/shared/account/rules';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { FB_PAGE, GOOGLE_PLAY_APP_FB, ITUNES_APPLE_APP_FB, YOUTUBE_PAGE } from '@/shared/settings';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { openChatMessenger } from '@/shared/supportChat';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { currentToken } from '@/store/http/token';
import { DeleteAccountModal, type DeleteAccountModalRef } from './DeleteAccountModal';
import { SettingItem, SettingItemSwich } from './SettingItem';

/** Pupils who never chose hear sounds in primary school, and none later. */
const readSound = async (): Promise<boolean> => {
  // The grade matters just as the fallback for when nothing is stored.
  const { GradeId } = readClaims(currentToken());
  const stored = await deviceStorage.getOnSound();
  // The setting is stored as text, and "false" is itself truthy, so it has to be compared. Stored
  // "false" gives off, any other stored text gives on, and with nothing stored the grade decides.
  return stored ? stored !== 'false' : isKidsAccount(GradeId);
};

/**
 * Returns a handler instead of opening at once, so it can be called during render. orElse runs
 * when openAddress rejects.
 */
const openPage = (address: string, orElse: () => void) => () => openAddress(address).catch(orElse);

/**
 * Anything other than iOS gets the Google Play address.
 */
const store = platformName === 'ios' ? ITUNES_APPLE_APP_FB : GOOGLE_PLAY_APP_FB;
/**
 * The fallback for the Facebook page. If the store won't open either, that failure is swallowed,
 * so no second alert follows. With cancelable false, one of the two buttons has to be pressed.
 */
const offerStore = () =>
  showAlert(
    'Thông báo',
    'Không thể mở ứng dụng facebook của bạn',
    [
      { text: 'go to store', onPress: () => void openAddress(store).catch(() => undefined) },
      { text: 'cancel', style: 'cancel' },
    ],
    { cancelable: false },
  );

export const SettingScreen = ({ navigation }: ScreenProps<'SettingScreen'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  // Holds the dialog's show method. It is null until the dialog has mounted, hence the optional
  // call in the delete row.
  const deletion = useRef<DeleteAccountModalRef>(null);
  // Shows off until readSound has answered, which takes at least one storage read.
  const [isSoundOn, setSoundOn] = useState(false);

  useEffect(() => {
    // If the read fails, the switch simply stays off and nothing is reported.
    readSound().then(setSoundOn, () => undefined);
  }, []);

  // The switch moves at once and doesn't wait for the write. String gives "true" or "false", the
  // form readSound compares against.
  const toggleSound = (isOn: boolean) => {
    setSoundOn(isOn);
    void deviceStorage.setOnSound(String(isOn));
  };
  // Notifications aren't switched in the app itself; the row leads to the device's settings for
  // it.
  const openNotifications = () =>
    openAppSettings().catch(() => showAlert('Thông báo', 'Không mở được cài đặt của thiết bị'));

  // The top inset is padding on the dark blue screen, so that colour fills the area behind the
  // status bar. The chat, YouTube and Facebook rows appear on Android alone.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <MainHeader title="Cài Đặt" back navigation={navigation} />
      <ScrollView
        style={{ backgroundColor: colors.colorItemProgress }}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
      >
        <SettingItem
          labelTitle="Tài khoản"
          nameItem="Đổi mật khẩu "
          iconItem={images.icon_lock_changepass}
          isLeadingOn
          onPressItem={() => navigation.navigate('ChangePassword', { statusbar: 'light-content' })}
        />
        <SettingItem
          nameItem="Xóa tài khoản "
          iconItem={images.info_account}
          onPressItem={() => deletion.current?.show()}
        />
        <SettingItem
          labelTitle="Cài đặt"
          nameItem="Thông báo"
          iconItem={images.icon_notifi_bell}
          isLeadingOn
          onPressItem={openNotifications}
        />
        <SettingItemSwich
          nameItem="Âm thanh"
          iconItem={images.icon_sound_setting}
          iconLeftStyle={styles.sound}
          isEnabled={isSoundOn}
          onPressItem={toggleSound}
        />
        {platformName === 'android' && (
          <>
            <SettingItem
              labelTitle="Hỗ trợ và phản hồi"
              nameItem="Trò chuyện với chúng tôi"
              iconItem={images.icon_message1}
              isLeadingOn
              onPressItem={openChatMessenger}
            />
            <SettingItem
              labelTitle="KẾT NỐI VỚI CHÚNG TÔI"
              nameItem="Đăng kí kênh Youtube"
              iconItem={images.icon_youtube_acc}
              isLeadingOn
              onPressItem={openPage(YOUTUBE_PAGE, () =>
                showAlert('Thông báo', 'Không mở được trang này'),
              )}
            />
            <SettingItem
              nameItem="Like trang Facebook"
              iconItem={images.icon_facebook}
              isLeadingOn
              onPressItem={openPage(FB_PAGE, offerStore)}
            />
          </>
        )}
      </ScrollView>
      <DeleteAccountModal ref={deletion} />
    </View>
  );
};

/**
 * The sound icon is drawn at 25 instead of the usual 20, which still fits the 38-wide circle
 * around it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  list: { width: '100%', maxWidth: 640, alignSelf: 'center', paddingHorizontal: 20 },
  sound: { width: 25, height: 25 },
});
