import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import type { IeltsQuestionStep, IeltsStepAnswer } from '@/store/ielts-practice/types';
import type { IeltsAnswerChange } from '../pages/answerMessage';
import { IeltsQuestionPage, type IeltsQuestionPageHandle } from '../pages/IeltsQuestionPage';

export interface IeltsQuestionModalHandle {
  show(step: IeltsQuestionStep): void;
  /** Resolves once its page has reported what was being typed, and the sheet has closed. */
  hide(): Promise<void>;
  /** The same, and it stays open. */
  flush(): Promise<void>;
}

type Props = {
  ref?: Ref<IeltsQuestionModalHandle>;
  /** The newest: a page that the phone has ended is built with them again. */
  answers: readonly IeltsStepAnswer[] | undefined;
  onAnswer: (change: IeltsAnswerChange) => void;
};

/** A step of a reading, over its passage. */
export const IeltsQuestionModal = ({ ref, answers, onAnswer }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const page = useRef<IeltsQuestionPageHandle>(null);
  const [shown, setShown] = useState<IeltsQuestionStep>();

  const hide = async () => {
    page.current?.closeModal();
    await page.current?.flush();
    setShown(undefined);
  };
  useImperativeHandle(ref, () => ({
    show: setShown,
    hide,
    flush: async () => page.current?.flush(),
  }));

  const { numberQuestion, indexStart = 0, indexEnd = 0 } = shown ?? {};
  const range = indexStart === indexEnd ? indexStart + 1 : `${indexStart + 1}-${indexEnd + 1}`;
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={shown !== undefined}
      animationType="slide"
      onRequestClose={hide}
    >
      <Pressable aria-label="Close" style={styles.shade} onPress={hide} />
      <View style={[styles.sheet, { marginTop: top + 110, paddingBottom: bottom + 10 }]}>
        <View style={styles.title}>
          <Text style={styles.mark}>{`#${numberQuestion ?? ''}`}</Text>
          <Text role="heading" style={styles.range}>{`Question ${range}`}</Text>
          <Pressable role="button" aria-label="Close" hitSlop={12} onPress={hide}>
            <Icon name="times" size={18} color="#6c757d" />
          </Pressable>
        </View>
        {shown && (
          <IeltsQuestionPage
            ref={page}
            kind="question"
            data={shown}
            answers={answers}
            onAnswer={onAnswer}
            testID="ielts-question"
          />
        )}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.1)' },
  sheet: {
    flex: 1,
    padding: 20,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: '#E0E5EF',
    boxShadow: '0 -4px 16px rgba(16, 24, 48, 0.25)',
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 10 },
  mark: textStyle('bold', 14, '#6c757d'),
  range: { flex: 1, ...textStyle('bold', 15, '#343a40') },
});
