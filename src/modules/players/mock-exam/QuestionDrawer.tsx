/*
 * Slides a list of the test's questions in from the left, marks the answered ones and the current
 * one, and jumps to the one tapped. The caller mounts it to open it and unmounts it to close it,
 * so the entrance and the scroll to the current question start anew at each opening. The cells
 * come ready made in `data`, and a question's place in that array is what goes back through
 * `updateTest`.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import {
  Animated,
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { useEntrance } from '@/shared/widgets/entrance';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

export interface MockExamCell {
  /**
   * Key of the cell, so it must be unique within the list. Jumping goes by place, not by this.
   */
  stepId: string | number;
  isAnswered: boolean;
}

/**
 * Height of a cell, used by the style and by the scroll target alike. If the two differed, the
 * list would stop at the wrong row.
 */
const ROW = 45;
/**
 * Space left above the current row after scrolling, so that a little more than the row before it
 * stays in view.
 */
const MARGIN = 50;

const SlideInLeftAnim = ({ children }: { children: ReactNode }) => {
  // Moves the shade together with the box, as both are its children. It is at rest after 100 + 500
  // = 600 ms.
  const translateX = useEntrance({ from: -300, to: 0, duration: 500, delay: 100 });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
};

/**
 * `place` counts from 0; the cell adds 1 for its label and number, so place 8 reads "09".
 */
type CellProps = { place: number; isAnswered: boolean; isCurrent: boolean; onPress: () => void };

const MockExamQuestionCell = ({ place, isAnswered, isCurrent, onPress }: CellProps) => (
  <RippleTouchable
    aria-label={`Câu ${place + 1}`}
    aria-selected={isCurrent}
    onPress={onPress}
    style={[styles.cell, isCurrent && styles.current]}
  >
    <View style={[styles.badge, isAnswered && styles.answered]}>
      <Text style={styles.number}>{String(place + 1).padStart(2, '0')}</Text>
    </View>
    <Icon name="check" color={isAnswered ? COLORS.DRAWER_DONE : COLORS._C4C4C4} />
    <Text style={[styles.label, isAnswered && { color: COLORS.DRAWER_DONE }]}>Đã trả lời</Text>
  </RippleTouchable>
);

type Props = {
  data: MockExamCell[];
  currentStepIndex: number;
  updateTest: (place: number) => void;
  closeDrawer: () => void;
};

/** All questions of a test, in two columns. A tap beside them closes the drawer. */
export const MockExamQuestionList = (props: Props) => {
  const { data, currentStepIndex, updateTest, closeDrawer } = props;
  const { top, bottom } = useSafeAreaInsets();
  const list = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    // Two cells share a row, hence the half. Place 9 is in row 4: 4 * 45 - 50 = 130. Place 2 is in
    // row 1 and would give -5, which becomes 0.
    const y = Math.max(0, Math.floor(currentStepIndex / 2) * ROW - MARGIN);
    // Waits until the entrance of 600 ms is over, so the list scrolls when the drawer already
    // stands still.
    const timer = setTimeout(() => list.current?.scrollTo({ y }), 1_000);
    // Stops the scroll if the drawer closes within that second or another question becomes the
    // current one.
    return () => clearTimeout(timer);
  }, [currentStepIndex]);

  return (
    <SlideInLeftAnim>
      <Pressable aria-label="Đóng danh sách" onPress={closeDrawer} style={styles.shade} />
      <View style={[styles.box, { paddingTop: top, paddingBottom: bottom }]}>
        <ScrollView ref={list} contentContainerStyle={styles.grid}>
          {data.map(({ stepId, isAnswered }, place) => (
            <MockExamQuestionCell
              key={stepId}
              place={place}
              isAnswered={isAnswered}
              isCurrent={place === currentStepIndex}
              onPress={() => {
                // The jump is asked for first, while the drawer is still mounted. Tapping the
                // current question takes the same path.
                updateTest(place);
                closeDrawer();
              }}
            />
          ))}
        </ScrollView>
      </View>
    </SlideInLeftAnim>
  );
};

/**
 * The width of 50% with wrapping makes the two columns that the scroll target counts on. The box
 * leaves at least 15% of the screen to the shade, which is where a tap closes the drawer.
 */
const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.OPACITY_BACKGROUND },
  box: { width: '85%', maxWidth: 360, height: '100%', backgroundColor: COLORS.WHITE },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 6 },
  cell: {
    width: '50%',
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 6,
    borderRadius: 6,
    overflow: 'hidden',
  },
  current: { backgroundColor: COLORS.PALE_BLUE },
  badge: {
    width: 32,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: COLORS._828282,
  },
  answered: { backgroundColor: COLORS.DRAWER_DONE },
  number: textStyle('bold', 13, COLORS.WHITE),
  label: { flexShrink: 1, ...textStyle('regular', RFFonsize(11), COLORS._C4C4C4) },
});
