import type { IconName } from '@/shared/widgets/Icon';
import type { IeltsPracticeItem } from '@/store/ielts-practice/types';

/** Codes of the skills, as the services write them. */
export const ESectionPraceticeIelts = {
  LISTENING: '1',
  READING: '2',
  WRITING: '3',
  VOCABULARY: '4',
  SPEAKING: '5',
  SPEAKING_AI: '6',
} as const;

export const SKILLS: readonly { id: string; name: string; icon: IconName }[] = [
  { id: ESectionPraceticeIelts.LISTENING, name: 'Listening', icon: 'headphones' },
  { id: ESectionPraceticeIelts.READING, name: 'Reading', icon: 'book' },
  { id: ESectionPraceticeIelts.WRITING, name: 'Writing', icon: 'pencil' },
  { id: ESectionPraceticeIelts.VOCABULARY, name: 'Vocabulary ', icon: 'envelope' },
  { id: ESectionPraceticeIelts.SPEAKING, name: 'Speaking', icon: 'microphone' },
  { id: ESectionPraceticeIelts.SPEAKING_AI, name: 'Speaking AI', icon: 'microphone' },
];

export const EStatusPractice = {
  New: 0,
  InProgress: 1,
  Redo: 2,
  Completed: 3,
  Checkpoint: 4,
  NotYetStart: 5,
  RetryCheckpoint: 6,
} as const;

const NAMES = [
  'New',
  'In progress',
  'Completed',
  'Completed',
  'CheckPoint',
  'Not Yet Start',
  'Retry CheckPoint',
];
export const statusName = (status: number): string => NAMES[status] ?? '';

export interface Action {
  title: string;
  color: string;
  opens: 'practice' | 'again' | 'result';
}

const GREEN = '#28a745';
const AMBER = '#ffc107';
const START: Action[] = [{ title: 'Start', color: GREEN, opens: 'practice' }];
const CONTINUE: Action[] = [{ title: 'Continue', color: AMBER, opens: 'practice' }];
const again = (color: string, result: string): Action[] => [
  { title: 'Redo', color, opens: 'again' },
  { title: result, color: AMBER, opens: 'result' },
];

/** The two lists name it differently. */
export const idOf = ({ idPractice, practiceId }: IeltsPracticeItem) =>
  idPractice ?? practiceId ?? '';

/** What a practice in this state offers. */
export const actionsOf = (skill: string, status: number): Action[] => {
  const isAI = skill === ESectionPraceticeIelts.SPEAKING_AI;
  if (status === EStatusPractice.InProgress) return CONTINUE;
  if (status === EStatusPractice.Redo && !isAI) return again('#DC3545', 'View result');
  if (status === EStatusPractice.Completed) return again(GREEN, isAI ? 'View result' : 'Details');
  return START;
};
