import { AnswerS3Type } from '@/shared/constants/playerEnums';
import { trustedNow } from '@/shared/trustedNow';
import { stepOf } from './merge';

/** One answer to one question step, on the device, in answer files and in proofs alike. */
export type UserAnswerItem = {
  stepId: number | string;
  dataOptionId?: (number | string)[];
  /** null where a box is missing. */
  dataOptionText?: (string | null)[];
  /** Addresses of answer pictures in object storage. */
  imageAnswer?: string[];
  isSkip: boolean;
  studentDoRight: boolean | null;
  /** Milliseconds. */
  timeUpdate: number;
};

type Given = Pick<UserAnswerItem, 'stepId'> & {
  [Field in 'dataOptionId' | 'dataOptionText' | 'imageAnswer']?: UserAnswerItem[Field] | null;
};

/** What the learner gave. An empty list takes an answer back, so it counts. */
const supplied = ({ dataOptionId, dataOptionText, imageAnswer }: Omit<Given, 'stepId'>) => ({
  ...(dataOptionId && { dataOptionId }),
  ...(dataOptionText && { dataOptionText }),
  ...(imageAnswer && { imageAnswer }),
});

export const getOptionDataAnswer = (answer: Given): UserAnswerItem => ({
  stepId: answer.stepId,
  isSkip: false,
  studentDoRight: null,
  timeUpdate: trustedNow(),
  ...supplied(answer),
});

const asList = <Item>(value: Item | Item[] | null | undefined): Item[] =>
  Array.isArray(value) ? value : value ? [value] : [];

const merge = (
  stored: UserAnswerItem,
  answer: UserAnswerItem,
  mode: AnswerS3Type,
): UserAnswerItem => {
  const next = supplied(answer);
  if (next.imageAnswer && mode === AnswerS3Type.add) {
    next.imageAnswer = [...asList(stored.imageAnswer), ...next.imageAnswer];
  }
  return {
    ...stored,
    ...next,
    isSkip: false,
    studentDoRight: null,
    timeUpdate: answer.timeUpdate || stored.timeUpdate,
  };
};

/** The list with one answer merged in; steps keep their places. */
export const updateOrAddUserAnswerS3 = (
  answers: readonly UserAnswerItem[],
  answer: UserAnswerItem,
  mode: AnswerS3Type,
): UserAnswerItem[] => {
  const place = answers.findIndex(({ stepId }) => stepId === answer.stepId);
  return place < 0
    ? [...answers, answer]
    : answers.map((stored, index) => (index === place ? merge(stored, answer, mode) : stored));
};

/**
 * The device's answers of an attempt and those of its answer file: of each step the later one, of two
 * from the same moment the file's.
 */
export const updateUserAnswersWithLatest = (
  device: readonly UserAnswerItem[] | null | undefined,
  file: readonly UserAnswerItem[] | null | undefined,
): UserAnswerItem[] => {
  const own = device ?? [];
  const twins = new Map(file?.map(answer => [stepOf(answer), answer]));
  const latest = own.map(answer => {
    const twin = twins.get(stepOf(answer));
    return !twin || (answer.timeUpdate ?? 0) > (twin.timeUpdate ?? 0) ? answer : twin;
  });
  const steps = new Set(own.map(stepOf));
  return [...latest, ...(file ?? []).filter(answer => !steps.has(stepOf(answer)))];
};
