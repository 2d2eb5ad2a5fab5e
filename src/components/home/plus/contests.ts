import { dataInternation, knowledge } from '@/shared/constants/const';
import type { ContestTopic, InternationalExamCard } from '@/shared/constants/contests';

const AREAS_BY_LEVEL = [
  [4, 5, 6],
  [1, 2, 3, 7],
  [0, 1, 2, 3, 7],
  [1, 2, 3, 7],
  [1, 2, 3, 7],
  [4, 5, 6],
];

/** Two grades share a level: "C1" and "C2" have level 0. */
export const bebrasLevel = (gradeId: string | undefined): number => {
  const grade = Number(/^C(\d+)$/.exec(gradeId ?? '')?.[1]);
  return grade >= 1 && grade <= 12 ? Math.ceil(grade / 2) - 1 : 0;
};

export const bebrasTopics = (gradeId: string | undefined): ContestTopic[] => {
  const level = bebrasLevel(gradeId);
  return knowledge
    .filter(({ index }) => AREAS_BY_LEVEL[level]?.includes(index))
    .map(({ name, listTest }) => ({
      name,
      url: listTest.find(test => test.level === level)?.url ?? '',
      duration: 0,
    }));
};

export interface ContestCards {
  amc: InternationalExamCard;
  bebras: InternationalExamCard;
}

/** Both contests; that of Bebras with what this grade practises. */
export const contestCards = (gradeId: string | undefined): ContestCards => {
  const [amc, bebras] = dataInternation;
  return { amc, bebras: { ...bebras, data: bebrasTopics(gradeId) } };
};
