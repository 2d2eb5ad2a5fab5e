import { Image, Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { WINDOW } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { LoadingButton } from '@/shared/widgets/LoadingButton';
import { SlideDownAnim } from '@/shared/widgets/SlideDownAnim';

type Props = { isJoining?: boolean; onJoin: () => void; onClose: () => void };

/** How to get into a class that is held in a meeting app, and the button that leads there. */
export const JoinCard = ({ isJoining, onJoin, onClose }: Props) => (
  <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
    <Pressable aria-label="Đóng" onPress={onClose} style={styles.shade} />
    <SlideDownAnim style={styles.card}>
      <View style={styles.guide}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          Hướng dẫn vào lớp
        </Text>
        <Text style={styles.step}>1. Cài đặt Zoom từ CH Play - Appstore</Text>
        <View style={styles.apps}>
          <View style={styles.stores}>
            <Image source={images.image_appStoreZ} />
            <Image source={images.image_chPlayZ} />
          </View>
          <Image source={images.icon_arrowRightZ} />
          <Image source={images.image_zoomZ} />
        </View>
        <Text style={styles.step}>2. Sau khi cài đặt xong Zoom</Text>
        <Text style={styles.step}>
          {'3. Chọn :  '}
          <Text style={styles.strong}>Tham gia lớp học ảo</Text>
        </Text>
      </View>
      <View style={styles.foot}>
        <LoadingButton
          title="Tham gia"
          loading={isJoining}
          onPress={onJoin}
          width={130}
          style={styles.button}
        />
        <Image source={images.image_babeGirl} style={styles.girl} />
      </View>
    </SlideDownAnim>
  </Modal>
);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  card: {
    width: '85%',
    maxWidth: 480,
    marginTop: WINDOW.height / 4,
    alignSelf: 'center',
    padding: 12,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  guide: {
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.DARK_BLUE,
  },
  title: { ...textStyle('bold', RFFonsize(17), COLORS.DARK_BLUE), textAlign: 'center' },
  step: textStyle('regular', RFFonsize(13), COLORS.TEXT),
  strong: textStyle('bold', undefined, COLORS.DARK_BLUE),
  apps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 14 },
  stores: { gap: 6 },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 8, paddingLeft: 12 },
  button: { borderRadius: 20, backgroundColor: COLORS.ORANGE },
  girl: { width: 96, height: 96, marginLeft: 'auto', resizeMode: 'contain' },
});
