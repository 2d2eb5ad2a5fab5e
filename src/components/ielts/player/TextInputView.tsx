import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { useSteady } from '@/shared/hooks/useSteady';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import type { EssayState } from './useIeltsAnswers';

const REST = 2_000;
/** Most looks at the file are over by then. */
const SHORT_WAIT = 1_000;

export interface TextInputHandle {
  /** Reports at once what was typed since the last report. */
  flush(): void;
}

type Props = {
  ref?: Ref<TextInputHandle>;
  /** What the box begins with. Give another `key` for another task. */
  textAnswer?: string;
  onTyped?: (text: string) => void;
  /** Told two seconds after the last letter, and when the box goes. */
  updateAnswer?: (text: string) => void;
  state?: EssayState;
  /** The pupil would rather write than wait. */
  onOpen?: () => void;
};

const Wait = ({ state, onOpen }: Pick<Props, 'state' | 'onOpen'>) => (
  <View collapsable={false} style={styles.wait}>
    <ActivityIndicator aria-label="Đang tải" size="large" color={COLORS.FADE_BLUE} />
    {state === 'stuck' && (
      <>
        <Text style={styles.notice}>
          We can’t load your latest text yet. What you write now may replace it.
        </Text>
        <Pressable role="button" hitSlop={12} onPress={onOpen}>
          <Text style={styles.link}>Write anyway</Text>
        </Pressable>
      </>
    )}
  </View>
);

/** The box for an essay. It keeps its own text: a late report must not undo newer letters. */
export const TextInputView = ({
  ref,
  textAnswer = '',
  onTyped,
  updateAnswer,
  state = 'open',
  onOpen,
}: Props) => {
  const [text, setText] = useState(textAnswer);
  const newest = useRef(textAnswer);
  const reported = useRef(textAnswer);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const flush = useSteady(() => {
    clearTimeout(timer.current);
    if (newest.current === reported.current) return;
    reported.current = newest.current;
    updateAnswer?.(newest.current);
  });
  useImperativeHandle(ref, () => ({ flush }), [flush]);
  useEffect(() => flush, [flush]);

  const isHeld = state !== 'open';
  /** Phones close the keyboard of a box that can't be edited: not at each short look at another app. */
  const [keepsKeyboard, setKeepsKeyboard] = useState(false);
  useEffect(() => {
    if (!isHeld) return setKeepsKeyboard(true);
    const timer = setTimeout(setKeepsKeyboard, SHORT_WAIT, false);
    return () => clearTimeout(timer);
  }, [isHeld]);

  return (
    <View style={styles.panel}>
      <TextInput
        multiline
        aria-label="Your answer"
        value={text}
        editable={!isHeld || keepsKeyboard}
        onChangeText={next => {
          if (isHeld) return;
          newest.current = next;
          setText(next);
          onTyped?.(next);
          clearTimeout(timer.current);
          timer.current = setTimeout(flush, REST);
        }}
        autoCorrect={false}
        spellCheck={false}
        style={styles.box}
      />
      {isHeld && <Wait state={state} onOpen={onOpen} />}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, padding: 10, backgroundColor: COLORS.WHITE },
  box: {
    flex: 1,
    padding: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.DARK_BLUE,
    borderRadius: 5,
    textAlignVertical: 'top',
    ...textStyle('regular', 16, COLORS.TEXT_STRONG),
    lineHeight: 24,
  },
  wait: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  notice: { textAlign: 'center', ...textStyle('bold', 15, COLORS.TEXT_STRONG) },
  link: { textDecorationLine: 'underline', ...textStyle('bold', 15, COLORS.DARK_BLUE) },
});
