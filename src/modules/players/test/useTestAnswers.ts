import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { tryReadClaims } from '@/shared/account/claims';
import { createAnswers, isOutage, leaveBehind, leftBehind } from '@/store/answers/unsent';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { dispatchSync } from '@/store/request/dispatchSync';
import { postSendAnswerTestRequest } from '@/store/test-playing/slice';
import type { QuestionPageHandle } from '../shared/QuestionWebView';

const userOf = (token: string) => tryReadClaims(token)?.userId;

/** A pupil's answers to one test, with those that an earlier visit left unsent. */
export const useTestAnswers = (
  testId: string | number,
  page: RefObject<QuestionPageHandle | null>,
) => {
  const store = useAppStore();
  const [{ key, answers }] = useState(() => {
    const token = () => store.getState().auth.token;
    let sender = token();
    const owner = userOf(sender);
    const create = () =>
      createAnswers(body => {
        // Tokens are renewed; but whoever signs in after this pupil sends answers of their own.
        if (userOf(token()) === owner) sender = token();
        return dispatchSync(store.dispatch, postSendAnswerTestRequest, {
          token: sender,
          body,
        });
      });
    const key = `${owner} ${testId}`;
    return { key, answers: leftBehind(key) ?? create() };
  });

  /** What is still being typed reports itself; then everything unsent sets out. */
  const handOver = useCallback(async () => {
    await page.current?.flush();
    answers.sendAll();
  }, [answers, page]);

  const endsAt = useAppSelector(state => state.testPlaying.currentQuestion?.endTimeByTest);
  useEffect(() => {
    answers.endTime = endsAt ?? answers.endTime;
  }, [answers, endsAt]);

  useEffect(() => {
    // The phone may end an app that waits in the background.
    const stopListening = onAppStateChange(state => {
      if (state === 'background') void handOver();
    });
    return () => {
      stopListening();
      void leaveBehind(key, answers);
    };
  }, [key, answers, handOver]);

  const hasHesitated = useRef(false);
  /** Before the test is handed in. Rejects when that had better wait for the next press. */
  const settle = async () => {
    await page.current?.flush();
    try {
      await answers.settle();
    } catch (reason) {
      // A server in trouble may recover; but one answer that it can't take must not keep the
      // others from counting.
      if (isOutage(reason) || !hasHesitated.current) {
        hasHesitated.current = true;
        throw reason;
      }
    }
  };

  return { answers, handOver, settle };
};
