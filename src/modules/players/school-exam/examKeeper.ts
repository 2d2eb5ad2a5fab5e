import { isSameId } from '@/shared/ids';
import { createAnswerKeeper } from '@/store/answers/answerKeeper';
import { getDataFileUserAnswerPayload, recordOf } from '@/store/answers/records';
import type { UserAnswerItem } from '@/store/answers/userAnswers';
import { ANSWER_TIMEOUT, examPlayingApi } from '@/store/exam-playing/api';
import { saveUserCacheAnswerAction } from '@/store/exam-playing/slice';
import type { useAppStore } from '@/store/hooks';
import type { ExamTestInfo } from '@/store/school-exam/types';

/** The answers of an attempt; the device's records of exams follow them. */
export const examKeeper = (
  store: ReturnType<typeof useAppStore>,
  testId: string,
  info: ExamTestInfo,
) => {
  const { userId, userName } = store.getState().user.userJwt ?? {};
  const { logId } = info;
  const renew = async () => {
    const now = await examPlayingApi.getExamTestInfo({
      token: store.getState().auth.token,
      testId,
    });
    // Somebody else may have signed in.
    if (!isSameId(now.logId, logId)) throw new Error('Another attempt');
    return { read: now.fileAnswerUser, write: now.preSignedUrlAnswerUser };
  };
  return createAnswerKeeper<UserAnswerItem>({
    userId: userId ?? '',
    attempt: logId,
    times: 'all',
    file: {
      read: info.fileAnswerUser,
      write: info.preSignedUrlAnswerUser,
      timeout: ANSWER_TIMEOUT,
      renew,
      form: answers => getDataFileUserAnswerPayload(info, answers).body,
    },
    record: data => {
      const known = recordOf(store.getState().examPlaying.answerCaches, info);
      store.dispatch(
        saveUserCacheAnswerAction({
          logId,
          timeUpdate: Date.now(),
          name: info.title || 'No Title',
          data,
          userId,
          userName: userName || 'Unknown User',
          testId,
          isDone: known?.isDone ?? false,
          startTime: known?.startTime,
          endTime: known?.endTime,
          submitTime: known?.submitTime,
        }),
      );
    },
  });
};
