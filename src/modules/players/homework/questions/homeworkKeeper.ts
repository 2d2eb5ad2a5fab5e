import { appVersionName, platformName } from '@/platform/device-info';
import { trustedNow } from '@/shared/trustedNow';
import { createAnswerKeeper } from '@/store/answers/answerKeeper';
import { assigmentPlayingApi } from '@/store/assigment-playing/api';
import { saveUserCacheAssigemtAction } from '@/store/assigment-playing/slice';
import type { AssigmentDoing, AssigmentUserAnswer } from '@/store/assigment-playing/types';
import type { useAppStore } from '@/store/hooks';

/** Milliseconds. Pictures in essays are part of the file, and go along with every answer. */
const ANSWER_TIMEOUT = 15_000;

interface Options {
  store: ReturnType<typeof useAppStore>;
  token: () => string;
  assignId: string;
}

/** The answers of an attempt; the device's records of homework follow them. */
export const homeworkKeeper = ({ store, token, assignId }: Options, doing: AssigmentDoing) => {
  const userId = String(store.getState().user.userJwt?.userId ?? '');
  const { logId, answerUrlPremade, preSignedUrlAnswer } = doing;
  const renew = async () => {
    const { data } = await assigmentPlayingApi.getQuestionAssigments({
      token: token(),
      params: { assignId },
    });
    // The homework may have been begun anew.
    if (data.logId !== logId) throw new Error('Another attempt');
    return { read: data.answerUrlPremade, write: data.preSignedUrlAnswer };
  };
  return createAnswerKeeper<AssigmentUserAnswer>({
    userId,
    attempt: logId,
    times: 'changes',
    file: {
      read: answerUrlPremade,
      write: preSignedUrlAnswer,
      timeout: ANSWER_TIMEOUT,
      hasPictures: true,
      renew,
    },
    record: (_, own) =>
      store.dispatch(
        saveUserCacheAssigemtAction({
          userId,
          assignId,
          assignName: doing.name,
          platform: platformName,
          version: appVersionName,
          logId,
          assignmentType: doing.assignmentType,
          assignmentContentType: doing.assignmentContentType,
          data: own,
          urlS3: answerUrlPremade,
          lastTimeUpdate: trustedNow(),
        }),
      ),
  });
};
