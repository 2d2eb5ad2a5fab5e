import { useRef, useState } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { Routes } from '@/shared/navigation/routes';
import {
  apiStart,
  getExamDone,
  getInformation,
  getTakeExam,
  submitAnswer,
} from '@/store/digital-classroom/slice';
import type { LectureQuizAnswer } from '@/store/digital-classroom/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { LessonStatus } from '../lessonOrder';
import { LectureQuizResultTemplate, LectureQuizTemplate } from './templates';

type Quiz = Pick<Routes['TakeExam'], 'item' | 'idItem' | 'chapterId'>;

/**
 * The page of one quiz and its way to the school. The page is made of the reply to this screen's own
 * request: the store holds one quiz at a time, which may be another one by now.
 */
export const useQuiz = ({ item, idItem, chapterId }: Quiz) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token) ?? '';
  const answers = useRef<LectureQuizAnswer[]>([]);
  const [isSending, setSending] = useState(false);
  const isBusy = useRef(false);
  const askCourse = () => awaitRequest(dispatch, getInformation, { id: idItem });

  const page = useLoaded(item.idRef, async id => {
    const asked = { id, body: {} };
    if (item.status === LessonStatus.done) {
      const { data } = await awaitRequest(dispatch, getExamDone, asked);
      return () => LectureQuizResultTemplate(data ?? {});
    }
    if (item.status === LessonStatus.toDo) {
      const body = { idChapter: chapterId, idCourse: idItem, idLesson: item.lessonId };
      await awaitRequest(dispatch, apiStart, { body });
      void askCourse().catch(() => undefined);
    }
    const { data } = await awaitRequest(dispatch, getTakeExam, asked);
    return () => LectureQuizTemplate(data ?? {}, answers.current);
  });

  const hasArrived = async () => {
    const { data } = await askCourse();
    return asList(data?.chapters)
      .flatMap(chapter => asList(chapter.lessons))
      .some(({ lessonId, status }) => lessonId === item.lessonId && status === LessonStatus.done);
  };
  /** Tells whether the school has the answers; nothing for a second press. */
  const submit = async (): Promise<boolean | undefined> => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setSending(true);
    const body = { testId: item.idRef ?? '', data: answers.current };
    const isIn = await awaitRequest(dispatch, submitAnswer, { token, body }).then(
      () => {
        void askCourse().catch(() => undefined);
        return true;
      },
      // Only its reply may have got lost.
      () => hasArrived().catch(() => false),
    );
    isBusy.current = false;
    setSending(false);
    return isIn;
  };
  return { ...page, answers, isSending, submit };
};
