import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboard } from '@/shared/hooks/useKeyboard';
import { SlideUpAnim } from '@/shared/widgets/SlideUpAnim';
import type { IeltsContent } from '@/store/ielts-practice/types';
import { IeltsQuestionPage, type IeltsQuestionPageHandle } from '../pages/IeltsQuestionPage';
import { IN_PASSAGE, isAnsweredInPassage } from '../pages/reading';
import { ESectionPraceticeIelts } from '../practice/skills';
import { IeltsQuestionModal, type IeltsQuestionModalHandle } from './IeltsQuestionModal';
import type { IeltsQuestionItem } from './section';
import { type TextInputHandle, TextInputView } from './TextInputView';
import type { IeltsAnswers } from './useIeltsAnswers';

export interface SectionViewHandle {
  /** Brings the question in sight: by scrolling, or in a sheet over the passage. */
  open(question: IeltsQuestionItem): void;
  /** Resolves once everything that was being typed has been reported. Closes the sheet. */
  flush(options?: { keepsSheet?: boolean }): Promise<void>;
}

type Props = {
  ref?: Ref<SectionViewHandle>;
  /** Skill code, "1" to "5". */
  skill: string;
  /** One part of the section. Give a `key` for another one. */
  content: IeltsContent;
  answers: IeltsAnswers;
  /** A passage with gaps is drawn anew after each answer. */
  redraws?: boolean;
  /** Its page can be scrolled now. */
  onLoadEnd?: () => void;
};

const { LISTENING, READING, VOCABULARY, WRITING, SPEAKING } = ESectionPraceticeIelts;
/** Skills whose questions all stand on one page. */
const LISTS: Record<string, 'listening' | 'vocabulary' | undefined> = {
  [LISTENING]: 'listening',
  [VOCABULARY]: 'vocabulary',
};

/** The page of a part, and what belongs to it: a sheet for questions, or a box for an essay. */
export const SectionView = ({ ref, skill, content, answers, redraws, onLoadEnd }: Props) => {
  const page = useRef<IeltsQuestionPageHandle>(null);
  const sheet = useRef<IeltsQuestionModalHandle>(null);
  const box = useRef<TextInputHandle>(null);
  const [round, setRound] = useState(0);
  const isTyping = useKeyboard();
  const { dataMaterial: material, dataStandard: task } = content;
  const list = LISTS[skill];
  const isReading = skill === READING;
  const inPassage = isReading && isAnsweredInPassage(material) ? material?.data[0] : undefined;

  const open = ({ stepId, indexTitle }: IeltsQuestionItem) => {
    if (list) page.current?.scrollToIndex(indexTitle);
    const step = isReading && material?.data.find(one => String(one.stepId) === stepId);
    if (step && step.template !== IN_PASSAGE) sheet.current?.show(step);
  };
  useImperativeHandle(ref, () => ({
    open,
    flush: async ({ keepsSheet } = {}) => {
      box.current?.flush();
      const inSheet = keepsSheet ? sheet.current?.flush() : sheet.current?.hide();
      await Promise.all([page.current?.flush(), inSheet]);
    },
  }));

  const change: IeltsAnswers['change'] = answer => {
    answers.change(answer);
    if (redraws && answer.stepId === String(inPassage?.stepId)) setRound(number => number + 1);
  };

  if (list && material) {
    return (
      <IeltsQuestionPage
        ref={page}
        kind={list}
        data={material.data}
        answers={answers.answers}
        onAnswer={change}
        onLoadEnd={onLoadEnd}
      />
    );
  }
  if (isReading && material) {
    return (
      <>
        <IeltsQuestionPage
          key={round}
          ref={page}
          kind="passage"
          data={material}
          answers={answers.answers}
          onAnswer={change}
          onLoadEnd={onLoadEnd}
        />
        <IeltsQuestionModal ref={sheet} answers={answers.answers} onAnswer={change} />
      </>
    );
  }
  if ((skill !== WRITING && skill !== SPEAKING) || !task) return null;
  const stepId = String(task.stepId);
  // Notes for speaking stay on the screen.
  const essay =
    skill === WRITING
      ? {
          textAnswer: answers.of(stepId)?.dataOptionText[0],
          onTyped: (text: string) => answers.keep(stepId, text),
          updateAnswer: (text: string) => answers.write(stepId, text),
          state: answers.essay,
          onOpen: answers.openEssay,
        }
      : {};
  return (
    <View style={styles.halves}>
      <View style={[styles.task, isTyping && styles.low]}>
        <IeltsQuestionPage ref={page} kind="writing" data={task} />
      </View>
      <SlideUpAnim timeDelay={500} style={styles.lower}>
        <TextInputView ref={box} {...essay} />
      </SlideUpAnim>
    </View>
  );
};

const styles = StyleSheet.create({
  halves: { flex: 1 },
  task: { flex: 1 },
  /** Beside a keyboard there is little room left for the essay. */
  low: { flex: 0.4 },
  lower: {
    flex: 1,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
});
