import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onBackPress } from '@/platform/back-button';
import { useSteady } from '@/shared/hooks/useSteady';
import { COLORS } from '@/shared/theme/colors';
import { Icon } from '@/shared/widgets/Icon';
import { isMotionReduced, useNativeDriver } from '@/shared/widgets/motion';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Where its upper edge lies, from the top of the window. */
  marginTop?: number;
  backgroundColor?: string;
  children: ReactNode;
};

/**
 * The sheet that slides up from below. It is a layer of the screen: a modal of the system would
 * unmount what it hides, and with it the text that the pupil is typing.
 */
export const ModalAnswerPDF = ({
  visible,
  onClose,
  marginTop = 50,
  backgroundColor = COLORS.WHITE,
  children,
}: Props) => {
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [place] = useState(() => new Animated.Value(0));
  const [isGone, setGone] = useState(true);
  const close = useSteady(onClose);

  useEffect(() => {
    if (visible) setGone(false);
    // An iPhone's stays, and would cover the buttons of what comes next.
    else Keyboard.dismiss();
    const duration = isMotionReduced() ? 0 : 250;
    const slide = Animated.timing(place, { toValue: visible ? 1 : 0, duration, useNativeDriver });
    slide.start(({ finished }) => finished && setGone(!visible));
    return () => slide.stop();
  }, [visible, place]);
  useEffect(() => (visible ? onBackPress(() => close()) : undefined), [visible, close]);

  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const top = Math.max(marginTop, insets.top + 10);
  return (
    <View
      role="dialog"
      aria-modal={visible}
      aria-label="Phiếu trả lời"
      style={[styles.layer, isGone && !visible && styles.gone]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: place }]}>
        <Pressable aria-label="Đóng phiếu" onPress={onClose} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View
        style={[styles.sheet, { marginTop: top, backgroundColor }, { transform: [{ translateY }] }]}
      >
        <KeyboardAvoidingView
          behavior="padding"
          // It knows only its place within the sheet.
          keyboardVerticalOffset={top}
          style={styles.content}
        >
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingTop: 20, paddingBottom: insets.bottom + 20 }}
          >
            {children}
          </ScrollView>
        </KeyboardAvoidingView>
        <Pressable
          role="button"
          aria-label="Đóng"
          hitSlop={12}
          onPress={onClose}
          style={styles.close}
        >
          <Icon name="times" size={20} color={COLORS.BLACK} />
        </Pressable>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  gone: { display: 'none' },
  shade: { backgroundColor: 'rgba(0,0,0,0.6)' },
  sheet: { flex: 1, overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  content: { flex: 1 },
  close: { position: 'absolute', top: 10, right: 10 },
});
