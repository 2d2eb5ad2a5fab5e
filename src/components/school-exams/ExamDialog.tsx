/*
 * Draws the modal card that the rules and the result of a test share, together with the button
 * that leaves it. The caller owns the visible flag and hands in both content and buttons, so the
 * card keeps no state of its own. The content scrolls while the buttons stay in a row below it,
 * which keeps them in reach however long the text gets.
 */
import type { ReactNode } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIpad } from '@/shared/constants/const';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';

type Props = { isVisible: boolean; children: ReactNode; buttons: ReactNode };

/** The card of a test. Nothing but its buttons closes it. */
export const ExamDialog = ({ isVisible, children, buttons }: Props) => {
  const colors = useColors();
  // The shade covers the whole window, so it adds the insets itself: with a top inset of 44 the
  // card starts no higher than 64.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal transparent statusBarTranslucent visible={isVisible} animationType="fade">
      <View style={[styles.shade, { paddingTop: top + 20, paddingBottom: bottom + 20 }]}>
        <BounceInView
          duration={700}
          style={[styles.card, { backgroundColor: colors.colorItemProgress }]}
        >
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
            {children}
          </ScrollView>
          <View style={styles.buttons}>{buttons}</View>
        </BounceInView>
      </View>
    </Modal>
  );
};

/** Leaves a card as it was. */
export const LeaveButton = ({
  isLoading,
  onPress,
}: {
  /**
   * Handed on to the button, for a caller that waits for a request while the card is open.
   */
  isLoading?: boolean;
  onPress: () => void;
}) => (
  <ButtonSquare
    title="Quay lại"
    isLoading={isLoading}
    onPress={onPress}
    containerStyle={[styles.button, styles.back]}
  />
);

const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.OPACITY_BACKGROUND,
  },
  card: {
    width: isIpad() ? '60%' : '92%',
    maxHeight: '100%',
    paddingHorizontal: 15,
    paddingVertical: 18,
    borderRadius: 10,
  },
  // As high as its content, until that is too much for the window.
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'stretch', gap: 8 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 16 },
  button: { width: 120, marginBottom: 0 },
  back: { backgroundColor: COLORS.ORANGE },
});

/**
 * Gives a caller's own button the width of `LeaveButton` and the same missing bottom margin, so
 * that the two line up in the row.
 */
export const examButton = styles.button;
