/*
 * Shows the signed-in account's profile as a form and sends the edits to the service in one
 * request. The claims in the store seed local state for the name and birthday, while
 * useSchoolPlace does the same for the place; edits stay local until save gathers them into
 * updateProfileRequest. The avatar takes its own path through useAvatarChange as soon as a picture
 * is picked, so it doesn't wait for the save button. An account that isSchool recognises can't
 * edit its name or birthday and can't save.
 */
import { useState } from 'react';
import {
  Image,
  ImageBackground,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DatePicker } from '@/platform/date-picker';
import { isSchool } from '@/shared/account/rules';
import { isIpad } from '@/shared/constants/const';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Avatar } from '@/shared/widgets/Avatar';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { showToast } from '@/shared/widgets/Toast';
import { VariantButton } from '@/shared/widgets/VariantButton';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { updateProfileRequest } from '@/store/user/slice';
import { FieldLabel } from '../FieldLabel';
import { LabelledInput } from '../LabelledInput';
import { PickerField } from './PickerField';
import { useAvatarChange } from './useAvatarChange';
import { useSchoolPlace } from './useSchoolPlace';

/**
 * A row whose value can't be typed in. Whether onPress is given decides if the row can be tapped
 * at all.
 */
type ValueProps = { label: string; value: string; isLockfile: boolean; onPress?: () => void };

/**
 * Without onPress the row loses its button role and is disabled, so a screen reader hears the
 * label and value but no action. The phone number uses it that way; the birthday passes a handler
 * unless the account is locked.
 */
const ValueField = ({ label, value, isLockfile, onPress }: ValueProps) => (
  <Pressable
    role={onPress ? 'button' : undefined}
    aria-label={`${label}: ${value}`}
    disabled={!onPress}
    onPress={onPress}
    style={styles.field}
  >
    <FieldLabel label={label} isLockfile={isLockfile} />
    <View style={styles.value}>
      <Text style={[styles.valueText, { color: useColors().text }]}>{value}</Text>
    </View>
  </Pressable>
);

/**
 * Holds the unsaved edits of one visit. Leaving the screen drops them, because nothing but save
 * sends them on.
 */
export const ChangeProfileDetail = ({ navigation }: ScreenProps<'ChangeProfileDetail'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  // With no claims in the store the fallback is an empty object, so the reads below give undefined
  // instead of throwing.
  const claims = useAppSelector(state => state.user.userJwt) ?? {};
  // Locks the name, birthday and district, greys out the save button, and brings in the school
  // row, which is there just to be read.
  const isLocked = isSchool(claims.createBySchool, claims.codeApp);

  // The claims count here just on the first render: a later change in the store doesn't overwrite
  // what is being typed. The avatar and its text, in contrast, are read from the claims on each
  // render and follow the store.
  const [displayName, setDisplayName] = useState(claims.displayName ?? '');
  // May be undefined. The row then shows an empty value, and the picker opens without a day.
  const [birthday, setBirthday] = useState(claims.birthday);
  const [isPicking, setPicking] = useState(false);
  // True from the start of a save until it has settled. It disables the button and shows the
  // overlay.
  const [isBusy, setBusy] = useState(false);
  // Gives the three pickers their lists, values and handlers, and save the matching ids, so both
  // sides read the same state.
  const place = useSchoolPlace(claims);
  const changeAvatar = useAvatarChange();

  // Returns what showToast returns, which lets save leave early with a message in a single
  // statement.
  const tell = (kind: 'error' | 'success', text: string) =>
    showToast(kind, '', text, { place: 'bottom' });

  // Checks the name, marks the screen busy, waits for the request to settle and reports the
  // outcome. The form keeps its values either way, so a failed save can be tried again without
  // retyping.
  const save = async () => {
    // Trimming serves just this check: a name of three spaces is refused, while " An " passes and
    // is sent as typed, spaces included.
    if (!displayName.trim()) return tell('error', 'Tên hiển thị không được để trống ');
    // Set after the name check, since that early return comes before the try and would never reach
    // the finally that clears it.
    setBusy(true);
    try {
      // The phone number and email can't be edited here and go back as the claims have them. The
      // spread adds ProvinceId, DistrictId and SchoolId; a level without a choice goes out as
      // NONE, which is -1.
      await awaitRequest(dispatch, updateProfileRequest, {
        Birthday: birthday,
        DisplayName: displayName,
        PhoneNumber: claims.phoneNumber,
        Email: claims.email,
        ...place.ids,
      });
      // Reached once awaitRequest has resolved; a rejection skips it and lands in the catch.
      tell('success', 'Cập nhật thông tin thành công');
    } catch {
      tell('error', 'Cập nhật thông tin thất bại ');
    } finally {
      // Runs after success and failure alike; otherwise one failed save would leave the button
      // disabled and the overlay up.
      setBusy(false);
    }
  };

  // The header and avatar scale with the window. At a height of 800 the header is 240 high and the
  // avatar at most 136, however large RFSquare makes it, so it has room inside the header on short
  // or rotated screens.
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ImageBackground
        source={images.avatar_background}
        style={[styles.head, { height: height * 0.3, paddingTop: top }]}
      >
        <MainHeader
          title="Chỉnh sửa hồ sơ"
          titleColor={COLORS.WHITE}
          bgColor="transparent"
          back
          navigation={navigation}
        />
        <View style={styles.middle}>
          <Pressable role="button" aria-label="Đổi ảnh đại diện" onPress={changeAvatar}>
            <Avatar
              avatar={claims.avatar}
              text={claims.displayName}
              size={Math.min(RFSquare(isIpad() ? 150 : 100), height * 0.17)}
            />
            <Image source={images.icon_changeAvatar} style={styles.pen} />
          </Pressable>
        </View>
      </ImageBackground>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.form, { paddingBottom: bottom + 32 }]}
      >
        <LabelledInput
          label="Tên"
          placeholder="Tên hiển thị"
          isLockfile={isLocked}
          editable={!isLocked}
          autoCapitalize="words"
          value={displayName}
          onChangeText={setDisplayName}
        />
        <ValueField label="Số điện thoại" value={claims.phoneNumber ?? ''} isLockfile={isLocked} />
        <ValueField
          label="Ngày sinh"
          value={birthday ?? ''}
          isLockfile={isLocked}
          onPress={isLocked ? undefined : () => setPicking(true)}
        />
        <PickerField label="Tỉnh/Thành Phố" placeholder="Tỉnh/Thành Phố" {...place.province} />
        <PickerField
          label="Quận/Huyện"
          placeholder="Chọn Quận/Huyện"
          isLockfile={isLocked}
          disabled={isLocked}
          {...place.district}
        />
        {isLocked && (
          <PickerField
            label="Trường"
            placeholder="Chọn Trường"
            isLockfile
            disabled
            {...place.school}
          />
        )}
        <VariantButton
          title="Lưu thay đổi"
          center
          circle
          width="70%"
          vertical={24}
          disabled={isLocked || isBusy}
          style={[styles.save, isLocked && styles.off]}
          onPress={save}
        />
      </ScrollView>
      {isPicking && (
        <DatePicker
          day={birthday}
          title="Chọn ngày sinh"
          confirmText="Xác nhận"
          cancelText="Quay lại"
          onConfirm={day => {
            // Changes the local value alone; the service learns of the day when save runs.
            setBirthday(day);
            // The picker is mounted just while isPicking is true, so confirming has to close it as
            // cancelling does.
            setPicking(false);
          }}
          onCancel={() => setPicking(false)}
        />
      )}
      <LoadingOverlay isLoading={isBusy} bgColor="transparent" />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { width: '100%', backgroundColor: COLORS.DARK_BLUE },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pen: { position: 'absolute', right: 0, bottom: 0, width: 28, height: 28, resizeMode: 'contain' },
  form: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: 20 },
  field: { marginVertical: 5 },
  value: {
    height: 44,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: COLORS._C4C4C4,
  },
  valueText: textStyle('regular', RFFonsize(16)),
  save: { height: 46, borderWidth: 0, borderRadius: 23, backgroundColor: COLORS.GREEN },
  off: { backgroundColor: '#ddd' },
});
