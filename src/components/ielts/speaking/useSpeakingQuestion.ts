import { useEffect, useState } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useSteady } from '@/shared/hooks/useSteady';
import { useAppSelector } from '@/store/hooks';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import type { SpeakingAIQuestion, SpeakingAIQuestionEntry } from '@/store/ielts-practice/types';

/** The questions of a part, one at a time. `first` may lie behind the last one: then none is open. */
export const useSpeakingQuestion = (
  questions: readonly SpeakingAIQuestionEntry[],
  first: number,
) => {
  const [current, setCurrent] = useState(first);
  const [isAnswerOpen, setAnswerOpen] = useState(false);
  const token = useAppSelector(state => state.auth.token);
  const stepId = questions[current]?.stepId;
  const { state, data, reload } = useLoaded(stepId, async id => {
    const reply = await ieltsPracticeApi.getDetailPraceticeIeltsSpeakingAIQuestion({
      token,
      stepId: id,
    });
    if (reply?.status !== 1 || !reply.data) throw new Error('No question');
    return reply.data;
  });

  const [last, setLast] = useState<SpeakingAIQuestion>();
  useEffect(() => {
    if (data) setLast(data);
  }, [data]);

  return {
    current,
    stepId,
    state,
    /** Of the chosen question, and of no other. */
    question: data,
    /** Until that one is there, the one before it keeps its place. */
    shown: data ?? (stepId && state === 'waiting' ? last : undefined),
    reload,
    isAnswerOpen,
    toggleAnswer: () => setAnswerOpen(isOpen => !isOpen),
    changeQuestion: useSteady((place: number) => {
      if (place === current) return;
      setAnswerOpen(false);
      setCurrent(place);
    }),
  };
};
