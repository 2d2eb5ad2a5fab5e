/*
 * Asks whether a photo comes from the camera or from the library, and reports the choice through
 * callbacks. It holds no state and doesn't close itself after a choice: it goes when the caller
 * turns `visible` off.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { PlayerDialog } from '../shared/PlayerDialog';

type Props = {
  visible: boolean;
  /**
   * Takes from the library; `selectCamera` takes a new photo.
   */
  selectImage: () => void;
  selectCamera: () => void;
  /**
   * Serves the back button as well as a tap beside the box. The area for that tap fills the dialog
   * and is drawn before the box, so the box lies above it and a tap on a source doesn't reach it.
   */
  onClose: () => void;
};

const Source = (props: { title: string; icon: IconName; onPress: () => void }) => (
  <RippleTouchable onPress={props.onPress} style={styles.source}>
    <Icon name={props.icon} size={34} color={COLORS.AQUA} />
    <Text style={styles.title}>{props.title}</Text>
  </RippleTouchable>
);

/** Where the photo of an answer comes from. */
export const ModalSelectImage = ({ visible, selectImage, selectCamera, onClose }: Props) => (
  <PlayerDialog visible={visible} veil={0.5} onBack={onClose}>
    <Pressable aria-label="Đóng" onPress={onClose} style={StyleSheet.absoluteFill} />
    <View style={styles.box}>
      <Source title="Chụp ảnh" icon="camera" onPress={selectCamera} />
      <View style={styles.divider} />
      <Source title="Chọn ảnh" icon="picture" onPress={selectImage} />
    </View>
  </PlayerDialog>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', padding: 16, borderRadius: 10, backgroundColor: COLORS.WHITE },
  source: { width: 120, alignItems: 'center', gap: 8, paddingVertical: 8 },
  title: textStyle('regular', 15, COLORS.TEXT),
  divider: { width: 1, backgroundColor: '#c2c2c2' },
});
