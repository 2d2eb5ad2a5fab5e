import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { openAddress } from '@/platform/open-outside';
import { copyToClipboard } from '@/shared/clipboard';
import { WINDOW } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { MEETING_SERVICE } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { showToast } from '@/shared/widgets/Toast';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';

type Props = { zoomId: string; passwordZoom: string; hideModal: () => void };

const LOGO = require('@/asserts/images/image_zoomZ.png');

type CredentialProps = { icon: ImageSourcePropType; label: string; value: string };

const Credential = ({ icon, label, value }: CredentialProps) => (
  <View style={styles.credential}>
    <Image source={icon} style={styles.sign} />
    <Text style={styles.step}>{label}</Text>
    <Text selectable numberOfLines={1} style={[styles.step, styles.value]}>
      {value}
    </Text>
    <RippleTouchable
      aria-label={`Sao chép ${label.trim()}`}
      hitSlop={10}
      onPress={() => {
        copyToClipboard(String(value ?? ''));
        showToast('success', '', 'Copy thành công', { place: 'bottom' });
      }}
    >
      <Image source={images.icon_copyZ} />
    </RippleTouchable>
  </View>
);

/** How to get into a live lesson: the app opens no meeting itself. */
export const ZoomJoinGuide = ({ zoomId, passwordZoom, hideModal }: Props) => (
  <View role="dialog" aria-modal style={styles.veil}>
    <ZoomAnim style={styles.card}>
      <View style={styles.box}>
        <Text role="heading" style={styles.title}>
          Hướng dẫn vào lớp
        </Text>
        <Text style={styles.step}>1. Cài đặt Zoom từ CH Play - Appstore</Text>
        <View style={styles.line}>
          <View style={styles.stores}>
            <Image source={require('@/asserts/images/image_appStoreZ.png')} />
            <Image source={require('@/asserts/images/image_chPlayZ.png')} />
          </View>
          <Image source={require('@/asserts/icon/icon_arrowRightZ.png')} />
          <Image source={LOGO} style={styles.logo} />
        </View>
        <View style={styles.line}>
          <Text style={styles.step}> 2. Mở app Zoom </Text>
          <Image source={LOGO} style={styles.logo} />
        </View>
        <Text style={styles.step}>3. Điền thông tin đăng nhập zoom</Text>
        <Credential icon={images.icon_idroom} label=" ID phòng học:" value={zoomId} />
        <Credential
          icon={require('@/asserts/icon/pass_Room.png')}
          label="Mật khẩu: "
          value={passwordZoom}
        />
        <Text style={styles.step}>
          {'4. Chọn :  '}
          <Text style={styles.caption}>Tham gia cuộc họp</Text>
        </Text>
        <RippleTouchable
          onPress={() => {
            hideModal();
            openAddress(MEETING_SERVICE).catch(() => undefined);
          }}
          style={styles.button}
        >
          <Text style={styles.label}>OK</Text>
        </RippleTouchable>
        <Image source={require('@/asserts/images/image_babeGirl.png')} style={styles.girl} />
      </View>
    </ZoomAnim>
  </View>
);

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  card: {
    width: WINDOW.width - 32,
    maxWidth: 480,
    padding: 10,
    borderWidth: 1,
    borderColor: COLORS.SKY_BLUE,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
  },
  box: { gap: 12, padding: 12, borderWidth: 1, borderColor: COLORS.DARK_BLUE, borderRadius: 6 },
  title: { textAlign: 'center', ...textStyle('bold', RFFonsize(18), COLORS.DARK_BLUE) },
  step: { lineHeight: RFFonsize(16), ...textStyle('bold', RFFonsize(12), COLORS.BLACK) },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  stores: { gap: 6 },
  logo: { width: 25, height: 25 },
  credential: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 8,
    borderWidth: 1,
    borderColor: COLORS._C4C4C4,
    borderRadius: 4,
  },
  sign: { width: 16, height: 16, resizeMode: 'contain', tintColor: COLORS.DARK_BLUE },
  value: { flex: 1, color: COLORS.RED },
  caption: { color: COLORS.DARK_BLUE },
  button: {
    alignSelf: 'center',
    marginTop: 6,
    paddingHorizontal: 40,
    paddingVertical: 8,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.FLAME,
  },
  label: textStyle('bold', 18, COLORS.WHITE),
  girl: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    width: 68,
    height: 84,
    resizeMode: 'contain',
    pointerEvents: 'none',
  },
});
