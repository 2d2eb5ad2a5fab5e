/*
 * Draws the dialog of a paused photo homework, with its title, a line of advice and buttons for
 * handing in and leaving. It holds no state: the props decide what can be pressed, and presses go
 * back through the callbacks. The exported component keeps visible for the dialog and passes the
 * rest to a card that slides in.
 */
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { SlideInRight, type SlideInRightHandle } from '@/shared/widgets/SlideInRight';
import { PlayerDialog } from '../../shared/PlayerDialog';

type Props = {
  visible: boolean;
  title: string;
  /** The time is out: there is no way back to the photos. */
  isTimeEnd: boolean;
  /** Until the task has loaded there is nothing to hand in. */
  isReady: boolean;
  /**
   * A hand-in is under way: its button shows that it is loading, and neither closing nor leaving
   * is possible.
   */
  isSubmitting: boolean;
  /**
   * The mirror case: closing and handing in are off, so that the two can't run at once from here.
   */
  isLeaving: boolean;
  onClose: () => void;
  handleFinish: () => void;
  handleExit: () => void;
};

/**
 * Shown until the time is out, when a sentence saying so takes its place.
 */
const ADVICE =
  'Bạn nên kiểm tra lại bài một cách chắc chắn để có thể hoàn thành bài tập một cách tốt nhất.';

const Card = (props: Omit<Props, 'visible'>) => {
  const { title, isTimeEnd, isReady, isSubmitting, isLeaving } = props;
  const { onClose, handleFinish, handleExit } = props;
  const slide = useRef<SlideInRightHandle>(null);
  // Runs once for each mount of the card, so the slide plays again only if the dialog mounts the
  // card anew.
  useEffect(() => slide.current?.start(), []);
  // The exit button doesn't look at isReady, so a task that failed to load can still be left.
  return (
    <SlideInRight ref={slide} width={500} delay={0} style={styles.card}>
      {!isTimeEnd && (
        <RippleTouchable
          aria-label="Đóng"
          hitSlop={12}
          disabled={isSubmitting || isLeaving}
          onPress={onClose}
          style={styles.close}
        >
          <Icon name="times" size={20} color={COLORS.TEXT_SOFT} />
        </RippleTouchable>
      )}
      <Text role="heading" numberOfLines={3} style={styles.title}>
        {title}
      </Text>
      <Image source={require('@/asserts/images/finishCompetition.png')} style={styles.picture} />
      <Text style={styles.text}>{isTimeEnd ? 'Đã hết thời gian làm bài.' : ADVICE}</Text>
      <View style={styles.buttons}>
        <ButtonSquare
          title="Nộp bài"
          isLoading={isSubmitting}
          disabled={!isReady || isLeaving}
          onPress={handleFinish}
          containerStyle={[styles.button, !isReady && styles.off]}
        />
        <ButtonSquare
          title="Thoát"
          isLoading={isLeaving}
          disabled={isSubmitting}
          onPress={handleExit}
          containerStyle={[styles.button, styles.exit, isSubmitting && styles.off]}
        />
      </View>
    </SlideInRight>
  );
};

export const PictureHomeworkPauseModal = ({ visible, ...props }: Props) => (
  <PlayerDialog visible={visible} veil={0.6}>
    <Card {...props} />
  </PlayerDialog>
);

/**
 * Later entries of a style array win, so exit must follow button to replace its green, and off
 * comes last to dim either.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 420,
    alignItems: 'center',
    gap: 14,
    padding: 20,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  close: { position: 'absolute', zIndex: 1, top: 12, right: 12 },
  title: {
    ...textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE),
    paddingHorizontal: 24,
    textAlign: 'center',
  },
  picture: { width: 200, height: 200 },
  text: {
    ...textStyle('regular', RFFonsize(14), COLORS.TEXT),
    lineHeight: RFFonsize(21),
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 14 },
  button: { width: 126, marginBottom: 0, backgroundColor: COLORS.HAND_IN_GREEN },
  exit: { backgroundColor: COLORS.EXIT_ORANGE },
  off: { opacity: 0.5 },
});
