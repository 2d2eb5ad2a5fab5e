/*
 * Lists the drawer's rows and carries out what they ask for. Most rows pass a MenuAction to
 * handleClick, which closes the drawer and then runs an update check, opens the store, signs out
 * or navigates by the SCREENS table. Two rows navigate directly and leave the drawer as it is. The
 * two dialogs are drawn with the menu and are started through refs, the second one only from the
 * callback of the first.
 */
import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { memo, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getDeviceId, platformName } from '@/platform/device-info';
import { openAddress } from '@/platform/open-outside';
import { isSchool } from '@/shared/account/rules';
import { alertLogout } from '@/shared/alerts';
import { USER_ID_ADMIN } from '@/shared/constants/const';
import { images } from '@/shared/images';
import type { PlainRoute } from '@/shared/navigation/routes';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { GOOGLE_PLAY_APP, ITUNES_APPLE_APP } from '@/shared/settings';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { accountApi } from '@/store/account/api';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { currentToken } from '@/store/http/token';
import { logOutUser } from '../../session/signOut';
import { DrawerHeader } from './DrawerHeader';
import { MenuItem, MenuItemUpdate } from './MenuItem';
import { MenuAction, SCREENS } from './menu';
import { OtaUpdateDialog, type OtaUpdateHandle } from './OtaUpdateDialog';
import { UpdateVersionDialog, type UpdateVersionHandle } from './UpdateVersionDialog';
import { VersionLabel } from './VersionLabel';

/**
 * Worked out once at load, as the platform can't change while the app runs.
 */
const storePage = platformName === 'ios' ? ITUNES_APPLE_APP : GOOGLE_PLAY_APP;

/**
 * Only the two calls used here are asked for, so a test can pass a plain object.
 */
type Props = {
  navigation: Pick<ScreenNavigation, 'navigate'> &
    Pick<DrawerContentComponentProps['navigation'], 'closeDrawer'>;
};

/** Memoised: its navigator draws again with each change of a tab. */
export const DrawerMenu = memo(({ navigation }: Props) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // Undefined or null claims are allowed for: the rows below use optional chaining, and the menu
  // of nobody still has its sign-out row.
  const claims = useAppSelector(state => state.user.userJwt);
  // Both refs are empty until the dialogs have mounted, which is why the calls on them use
  // optional chaining.
  const version = useRef<UpdateVersionHandle>(null);
  const upToDate = useRef<OtaUpdateHandle>(null);

  // Nothing happens until the question is answered with yes; a no leaves the session untouched.
  const signOut = () =>
    alertLogout(() => {
      // Taken before logOutUser runs: the device id arrives asynchronously, so by the time the
      // request is built the local session has already ended.
      const token = currentToken();
      // The server hears of it if it can; the pupil doesn't wait for that.
      getDeviceId()
        .then(deviceId => accountApi.signOut({ token, deviceId }))
        .catch(() => undefined);
      // Runs at once, without awaiting the request above, so signing out also works offline.
      logOutUser(dispatch);
    });

  // Closes the drawer first, whatever the action, then acts. DrawerHeader's buttons come through
  // here too.
  const handleClick = (action: MenuAction) => {
    navigation.closeDrawer();
    switch (action) {
      case MenuAction.check_update:
        // The callback runs only if the store has nothing newer, so the two dialogs don't show for
        // the same check.
        void version.current?.checkForUpdateVersion(() => upToDate.current?.show());
        return;
      case MenuAction.rate_app:
        openAddress(storePage).catch(() => undefined);
        return;
      case MenuAction.logout:
        signOut();
        return;
      default: {
        // The three cases above have returned, so the type of action is narrowed to the keys of
        // SCREENS. A new action without a route or a case of its own fails to compile here.
        const [route, statusbar] = SCREENS[action];
        navigation.navigate(route, { statusbar });
      }
    }
  };

  // Makes the handler for a row: does(MenuAction.settings) closes the drawer and opens
  // SettingScreen with light-content.
  const does = (action: MenuAction) => () => handleClick(action);
  // These two leave the drawer open behind their screen.
  const opens = (route: PlainRoute) => () =>
    navigation.navigate(route, { statusbar: 'dark-content' });

  return (
    <View style={[styles.menu, { paddingTop: top, paddingBottom: bottom }]}>
      <DrawerHeader handleClick={handleClick} />
      <ScrollView style={{ backgroundColor: colors.background }}>
        {claims && USER_ID_ADMIN.includes(claims.userId ?? '') && (
          <MenuItem title="Dash Board" icon={images.game_Wits} onPress={opens('Administrator')} />
        )}
        <MenuItem
          title="Tiến trình học tập"
          icon={images.icon_tabMain_Process}
          onPress={does(MenuAction.progress)}
        />
        {isSchool(claims?.createBySchool, claims?.codeApp) && (
          <MenuItem
            title="Lớp học trực tuyến"
            icon={images.icon_online}
            color="own"
            onPress={opens('OnlineScreen')}
          />
        )}
        <MenuItem
          title="Cá nhân"
          icon={images.info_account}
          onPress={does(MenuAction.change_info)}
        />
        <MenuItemUpdate
          title="Kiểm tra cập nhật"
          icon={images.icon_check_update}
          onPress={does(MenuAction.check_update)}
        />
        <MenuItem
          title="Đánh giá ứng dụng"
          icon={images.star}
          onPress={does(MenuAction.rate_app)}
        />
        <MenuItem
          title="Hướng dẫn & Hỗ trợ"
          icon={images.icon_terms}
          onPress={does(MenuAction.term_of_use)}
        />
        <MenuItem title="Cài đặt" icon={images.setting} onPress={does(MenuAction.settings)} />
        <MenuItem title="Đăng xuất" icon={images.logout} onPress={does(MenuAction.logout)} />
      </ScrollView>
      <VersionLabel />
      <UpdateVersionDialog ref={version} />
      <OtaUpdateDialog ref={upToDate} />
    </View>
  );
});

const styles = StyleSheet.create({ menu: { flex: 1, backgroundColor: COLORS.DARK_BLUE } });
