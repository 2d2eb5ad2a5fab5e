import { appVersionName, platformName } from '@/platform/device-info';
import { TypeApp } from '@/shared/constants/playerEnums';
import { generateStringQrcodeAssigment } from '@/store/answers/qrString';
import type { AssigmentUserAnswer } from '@/store/assigment-playing/types';
import type { RootState } from '@/store/registry';
import { getUserAnswerPremadeS3, trackAssigmentDone } from '@/store/tracking/api';
import type { TrackedAnswer } from '@/store/tracking/types';

/**
 * Tells the service that settles disputes what this device has and what the file holds. Nobody waits
 * for it.
 */
export const reportDone = async (
  typeApp: TypeApp,
  assignId: string,
  homework: RootState['assigmentPlaying'],
  answers: AssigmentUserAnswer[],
): Promise<void> => {
  const { assigmentType, assigmentContenType, answerUrlPremade, logId, listQuestion } = homework;
  if (assigmentType === null || assigmentContenType === null) return;
  const isKids = typeApp === TypeApp.Kids;
  const tracked = ({
    id,
    optionId,
    optionText,
    stepIndex,
  }: AssigmentUserAnswer): TrackedAnswer => ({
    id,
    optionId: isKids ? optionText : (optionText ?? optionId),
    stepIndex,
    userSelect: '',
  });
  try {
    const stored = await getUserAnswerPremadeS3<AssigmentUserAnswer>(answerUrlPremade);
    await trackAssigmentDone({
      body: {
        platform: platformName,
        version: appVersionName,
        assignmentContentType: assigmentContenType,
        assignmentType: assigmentType,
        assignId,
        assignName: homework.assigmentName,
        mobileQrcode: generateStringQrcodeAssigment(logId, listQuestion, answers),
        mobileAnswer: answers.map(tracked),
        s3Answer: stored.map(tracked),
        ...(!isKids && { urlS3: answerUrlPremade }),
        isBeta: true,
      },
    });
  } catch {
    // The homework itself doesn't depend on it.
  }
};
