import { useEffect, useRef, useState } from 'react';
import {
  Modal,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { type Anchor, type Frame, leavesSlowly, measureAnchor } from './anchor';

type Props = {
  anchor: Anchor;
  visible: boolean;
  labels: string[];
  selected?: number;
  onClose: () => void;
  /** Runs once the list has gone, so that it may open a dialog. */
  onChoose: (position: number) => void;
  shade?: string;
  /** Colour of the texts; the chosen one stands in white on it. */
  accent?: string;
  width?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const MARGIN = 8;

export const PopupList = (props: Props) => {
  const { anchor, visible, labels, selected, onClose, onChoose, shade, accent, style, textStyle } =
    props;
  const [frame, setFrame] = useState<Frame>();
  const chosen = useRef<number | undefined>(undefined);
  const screen = useWindowDimensions();

  useEffect(() => {
    if (!visible) return setFrame(undefined);
    measureAnchor(anchor, setFrame);
  }, [visible, anchor]);

  const tell = () => {
    const position = chosen.current;
    chosen.current = undefined;
    if (position !== undefined) onChoose(position);
  };
  const choose = (position: number) => {
    chosen.current = position;
    onClose();
    if (!leavesSlowly) tell();
  };

  const width = Math.max(props.width ?? 0, frame?.width ?? 0);
  const left = Math.max(MARGIN, Math.min(frame?.x ?? 0, screen.width - width - MARGIN));
  const below = (frame?.y ?? 0) + (frame?.height ?? 0) + 4;
  const roomBelow = screen.height - below - MARGIN;
  const opensUp = roomBelow < 160 && (frame?.y ?? 0) > roomBelow;
  const place = opensUp
    ? { bottom: screen.height - (frame?.y ?? 0) + 4, maxHeight: (frame?.y ?? 0) - MARGIN - 4 }
    : { top: below, maxHeight: roomBelow };

  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={visible && frame !== undefined}
      onRequestClose={onClose}
      onDismiss={tell}
    >
      <Pressable
        aria-label="Đóng"
        onPress={onClose}
        style={[StyleSheet.absoluteFill, { backgroundColor: shade }]}
      />
      <View role="menu" style={[styles.list, { left, width }, place, style]}>
        <ScrollView>
          {labels.map((label, position) => (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: rows are chosen by their position
              key={position}
              role="menuitem"
              aria-selected={position === selected}
              onPress={() => choose(position)}
              style={({ pressed }) => [
                styles.row,
                position === selected && { backgroundColor: accent },
                pressed && styles.pressed,
              ]}
            >
              <Text
                style={[
                  styles.label,
                  textStyle,
                  accent && { color: position === selected ? COLORS.WHITE : accent },
                ]}
              >
                {label}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 6px 20px rgba(16, 24, 48, 0.25)',
    overflow: 'hidden',
  },
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14, paddingVertical: 8 },
  pressed: { backgroundColor: 'rgba(127, 127, 127, 0.15)' },
  label: textStyle('regular', 14),
});
