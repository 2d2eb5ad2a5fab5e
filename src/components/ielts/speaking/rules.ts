import type {
  SpeakingAIDetail,
  SpeakingAIPart,
  SpeakingAIQuestionEntry,
  SpeakingAIScore,
} from '@/store/ielts-practice/types';
import { asList } from '@/store/request/slice';

/** The gap is the services'. */
export const EQuestionStatus = { TODO: 0, DONE: 5 } as const;

export const EnumStatusTypeQuestionSpeaking = {
  CODEAUDIO: 0,
  CODEYOUTUBE: 2,
  CODEVIMEO: 3,
} as const;

/** The detail holds other members beside the parts, and in any order. */
export const partsOf = (detail: SpeakingAIDetail): SpeakingAIPart[] =>
  Object.entries(detail)
    .flatMap(([key, part]) =>
      key.startsWith('part') && part
        ? [{ ...part, questionData: asList<SpeakingAIQuestionEntry>(part.questionData) }]
        : [],
    )
    .sort((a, b) => a.partIndex - b.partIndex);

/** How far a part has come. One without questions is still to do. */
export const progressOf = ({ questionData }: SpeakingAIPart): 'new' | 'begun' | 'done' => {
  if (questionData.every(({ status }) => status === EQuestionStatus.TODO)) return 'new';
  return questionData.every(({ status }) => status === EQuestionStatus.DONE) ? 'done' : 'begun';
};

/** The question to go on with. `answered`: step ids that the entries don't know of yet. */
export const nextQuestion = (
  { questionData }: SpeakingAIPart,
  answered: readonly string[],
): SpeakingAIQuestionEntry | undefined =>
  questionData.find(
    ({ status, stepId }) => status !== EQuestionStatus.DONE && !answered.includes(stepId),
  ) ?? questionData[0];

const MARKS = [
  ['pronunciation', 'Pronunciation'],
  ['fluency', 'Fluency'],
  ['vocab', 'Vocabulary'],
  ['grammar', 'Grammar'],
] as const;

/** The four marks by their titles, and their mean; a mark of 0 wasn't given. */
export const marksOf = (score: SpeakingAIScore) => {
  const marks = MARKS.map(([key, title]) => {
    const mark = score[key];
    return { title, progress: Number(typeof mark === 'object' ? mark?.progress : mark) || 0 };
  });
  const given = marks.map(({ progress }) => progress).filter(progress => progress > 0);
  const sum = given.reduce((total, progress) => total + progress, 0);
  return { marks, total: given.length > 0 ? Math.round(sum / given.length) : 0 };
};
