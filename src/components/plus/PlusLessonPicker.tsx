/*
 * A button with the name of the lesson being seen, which opens a popup of the chapter's lessons.
 * One flag, isOpen, drives the popup, the turning arrow and what a screen reader is told. The
 * popup works with positions only, so labels, marked lines and the answer to a choice all refer to
 * the same ordered array. The chosen lesson goes to the caller through selectLesson and is not
 * kept here.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { useColors, useThemeMode } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import type { Anchor } from '@/shared/widgets/anchor';
import { useNativeDriver } from '@/shared/widgets/motion';
import { PopupList } from '@/shared/widgets/PopupList';
import type { PlusLesson } from '@/store/plus/types';
import { inOrder } from './inOrder';

const BLUE = '#305c91';

type Props = {
  listLesson: PlusLesson[] | undefined;
  /** The one that is seen. */
  lesson: PlusLesson;
  selectLesson: (lesson: PlusLesson) => void;
};

/** The lessons of a chapter, to go on with another one. */
export const PlusLessonPicker = ({ listLesson, lesson, selectLesson }: Props) => {
  const button: Anchor = useRef(null);
  const { height } = useWindowDimensions();
  const colors = useColors();
  const color = useThemeMode() === 'dark' ? colors.text : BLUE;
  const [isOpen, setOpen] = useState(false);
  // Made once by the initialiser and kept for the life of the component; a new value on each
  // render would lose the running turn.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turn, { toValue: Number(isOpen), duration: 200, useNativeDriver }).start();
  }, [turn, isOpen]);
  // Closed is 0 and gives 180 degrees, open is 1 and gives 0; halfway through, the arrow stands at
  // 90.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['180deg', '0deg'] });

  const lessons = inOrder(listLesson);
  // Lessons are matched by name, and an empty array drops those that differ. With A, B, A and A
  // being seen, this gives [0, 2], so both are marked.
  const current = lessons.flatMap(({ lessonName }, place) =>
    lessonName === lesson.lessonName ? place : [],
  );
  return (
    <>
      <Pressable
        ref={button}
        role="combobox"
        aria-label={`Bài đang xem: ${lesson.lessonName}`}
        aria-expanded={isOpen}
        hitSlop={6}
        onPress={() => setOpen(true)}
        style={[styles.button, { borderColor: color }]}
      >
        <Text numberOfLines={1} style={[styles.name, { color }]}>
          {lesson.lessonName}
        </Text>
        <Animated.Image
          source={require('@/asserts/icon/icon_up_down.png')}
          style={{ tintColor: color, transform: [{ rotate }] }}
        />
      </Pressable>
      <PopupList
        anchor={button}
        visible={isOpen}
        labels={lessons.map(({ lessonName }) => lessonName)}
        selected={current}
        accent={BLUE}
        style={{ maxHeight: height / 2 }}
        onClose={() => setOpen(false)}
        onChoose={place => {
          // The place counts in the ordered lessons, not in listLesson as it came in. A place
          // outside the array is ignored.
          const chosen = lessons[place];
          if (chosen) selectLesson(chosen);
        }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
  },
  name: { flex: 1, ...textStyle('regular', RFFonsize(13)) },
});
