import { useRef, useState } from 'react';
import { tryReadClaims } from '@/shared/account/claims';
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
import { keepAnswer } from './answers';
import { LectureQuizResultTemplate, LectureQuizTemplate } from './templates';

type Quiz = Pick<Routes['TakeExam'], 'item' | 'idItem' | 'chapterId'>;

/**
 * What a pupil has handed in and the school doesn't have, by pupil and quiz. Whoever left while it was on
 * its way finds it there again.
 */
const unsent = new Map<string, LectureQuizAnswer[]>();
/** Tells whether they have arrived, while they are on their way. */
const underWay = new Map<string, Promise<boolean>>();

/**
 * The page of one quiz and its way to the school. The page is made of the reply to this screen's own
 * request: the store holds one quiz at a time, which may be another one by now.
 */
export const useQuiz = ({ item, idItem, chapterId }: Quiz) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token) ?? '';
  const key = `${tryReadClaims(token)?.userId} ${item.idRef}`;
  const answers = useRef(unsent.get(key) ?? []);
  const [isSending, setSending] = useState(false);
  const askCourse = () => awaitRequest(dispatch, getInformation, { token, id: idItem });
  const renewCourse = () => void askCourse().catch(() => undefined);

  const page = useLoaded(item.idRef || undefined, async id => {
    const asked = { id, body: {} };
    const askResult = async () => {
      const { data } = await awaitRequest(dispatch, getExamDone, asked);
      if (asList(data?.listQuestion).length === 0) throw new Error('No questions');
      return () => LectureQuizResultTemplate(data);
    };
    // Whoever left while the answers were on their way mustn't change them here.
    if ((await underWay.get(key)) || item.status === LessonStatus.done) return askResult();
    if (item.status === LessonStatus.toDo) {
      const body = { idChapter: chapterId, idCourse: idItem, idLesson: item.lessonId };
      await awaitRequest(dispatch, apiStart, { body });
      renewCourse();
    }
    const { data } = await awaitRequest(dispatch, getTakeExam, asked);
    if (data?.status === LessonStatus.done) {
      // On another device. The chapters don't know yet: the next lesson would stay locked.
      renewCourse();
      return askResult();
    }
    // Handing in a page without any would end the quiz with no points.
    if (asList(data?.dataQuestion).length === 0) throw new Error('No questions');
    return () => LectureQuizTemplate(data, answers.current);
  });

  const hasArrived = async () => {
    const { data } = await askCourse();
    return asList(data?.chapters)
      .flatMap(chapter => asList(chapter.lessons))
      .some(({ lessonId, status }) => lessonId === item.lessonId && status === LessonStatus.done);
  };
  const send = async () => {
    const body = { testId: item.idRef ?? '', data: answers.current };
    const isIn = await awaitRequest(dispatch, submitAnswer, { token, body }).then(
      // A service in trouble may say so with a status of its own.
      ({ success, data }) => Boolean(success ?? data),
      () => false,
    );
    // Only its reply may have got lost.
    if (!isIn) return hasArrived().catch(() => false);
    renewCourse();
    return true;
  };
  /** Tells whether the school has the answers; nothing for a second press. */
  const submit = async (): Promise<boolean | undefined> => {
    if (underWay.has(key)) return undefined;
    setSending(true);
    unsent.set(key, answers.current);
    const sending = send();
    underWay.set(key, sending);
    const isIn = await sending;
    underWay.delete(key);
    if (isIn) unsent.delete(key);
    setSending(false);
    return isIn;
  };
  const choose = (choice: Parameters<typeof keepAnswer>[1]) => {
    // What is on its way to the school stays as it is.
    if (underWay.has(key)) return;
    answers.current = keepAnswer(answers.current, choice);
    if (unsent.has(key)) unsent.set(key, answers.current);
  };
  return { ...page, choose, isSending, submit };
};
