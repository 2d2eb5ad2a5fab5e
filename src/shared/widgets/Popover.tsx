import { type ReactNode, useEffect, useState } from 'react';
import {
  Modal,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { type Anchor, type Frame, measureAnchor } from './anchor';

type Props = {
  anchor: Anchor;
  visible: boolean;
  onClose: () => void;
  /** Once it has gone, so that a dialog may follow. iOS alone tells. */
  onDismiss?: () => void;
  /** Over the rest of the screen. */
  shade?: string;
  /** At least as wide as its control. */
  width?: number;
  /** Height that it needs below the control; with less it goes to the larger side. */
  room?: number;
  /** The modal around it is a dialog already. */
  role?: 'menu';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const MARGIN = 8;

/** Hangs from a control, above it where there is more room. A tap outside closes it. */
export const Popover = ({
  anchor,
  visible,
  onClose,
  onDismiss,
  shade,
  width: least = 0,
  room = 160,
  role,
  style,
  children,
}: Props) => {
  const [frame, setFrame] = useState<Frame>();
  const screen = useWindowDimensions();
  const bars = useSafeAreaInsets();

  useEffect(() => {
    if (!visible) return setFrame(undefined);
    measureAnchor(anchor, setFrame);
  }, [visible, anchor]);

  const width = Math.max(least, frame?.width ?? 0);
  const left = Math.max(MARGIN, Math.min(frame?.x ?? 0, screen.width - width - MARGIN));
  const below = (frame?.y ?? 0) + (frame?.height ?? 0) + 4;
  const roomBelow = screen.height - bars.bottom - below - MARGIN;
  const roomAbove = (frame?.y ?? 0) - bars.top - MARGIN - 4;
  const place =
    roomBelow < room && roomAbove > roomBelow
      ? { bottom: screen.height - (frame?.y ?? 0) + 4, maxHeight: roomAbove }
      : { top: below, maxHeight: roomBelow };

  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={visible && frame !== undefined}
      onRequestClose={onClose}
      onDismiss={onDismiss}
    >
      <Pressable
        aria-label="Đóng"
        onPress={onClose}
        style={[StyleSheet.absoluteFill, { backgroundColor: shade }]}
      />
      <View role={role} style={[styles.panel, { left, width }, place, style]}>
        <ScrollView>{children}</ScrollView>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 6px 20px rgba(16, 24, 48, 0.25)',
    overflow: 'hidden',
  },
});
