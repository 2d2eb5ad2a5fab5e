import { useState } from 'react';
import { pickSquare } from '@/platform/pictures';
import { showAlertPermission } from '@/shared/alerts';
import { requestCameraPermission } from '@/shared/permissions/media';
import { delay } from '@/shared/time';
import { createUnfinished, failedChoice } from '@/shared/unfinished';
import type { AssigmentQuestion, AssigmentUserAnswer } from '@/store/assigment-playing/types';
import type { SendAnswerPayload } from '../../../question-page';

/** Sides of a picture in an essay. */
const SIDE = 250;
const REFUSED = 'User did not grant library permission.';
/** Milliseconds between two looks whether the page has taken it. */
const PAUSE = 100;

interface Options {
  isOnScreen: (asked: AssigmentQuestion) => boolean;
  /** The page on screen adds it to its text, and reports that. */
  show: (image: string) => void;
  answerTo: (asked: AssigmentQuestion) => AssigmentUserAnswer | undefined;
  takeAnswer: (answer: SendAnswerPayload, asked: AssigmentQuestion) => void;
}

const pick = async () => {
  await requestCameraPermission();
  try {
    return (await pickSquare(SIDE)).base64.replace(/\s/g, '');
  } catch (error) {
    if (String(error).includes(REFUSED)) showAlertPermission('Chưa cấp quyền truy cập Camera');
    return failedChoice(error);
  }
};

/** Pictures in essays. Each goes to the question that asked for it, wherever the pupil is by then. */
export const useEssayPictures = ({ isOnScreen, show, answerTo, takeAnswer }: Options) => {
  const [unfinished] = useState(createUnfinished);

  const put = async (image: string, asked: AssigmentQuestion) => {
    const isMissing = () => !answerTo(asked)?.optionText?.[0]?.includes(image);
    if (isOnScreen(asked)) show(image);
    // A page that the phone has ended meanwhile takes it once its editor stands again.
    while (isOnScreen(asked) && isMissing()) await delay(PAUSE);
    if (!isMissing()) return;
    const { optionText: [text = ''] = [], linkAnswer } = answerTo(asked) ?? {};
    const picture = `<img src="data:image/jpeg;base64,${image}">`;
    takeAnswer({ dataOptionText: [text + picture], linkAnswer }, asked);
  };

  return {
    add: (asked: AssigmentQuestion) =>
      unfinished.addChoice(pick().then<unknown>(image => (image ? put(image, asked) : image))),
    /** Waits until they are among the answers, at most ten seconds. Tells whether all of them are. */
    settle: unfinished.settle,
    /** The same for as long as it takes. */
    finish: unfinished.finish,
  };
};
