import { tryReadClaims } from './account/claims';
import { dataInternation, getDataCourseAmc, knowledge } from './constants/const';
import type { ContestTopic, InternationalExamCard } from './constants/contests';
import { type ImageKey, images } from './images';

const AREAS_BY_LEVEL = [
  [4, 5, 6],
  [1, 2, 3, 7],
  [0, 1, 2, 3, 7],
  [1, 2, 3, 7],
  [1, 2, 3, 7],
  [4, 5, 6],
];

/** Two grades share a level: "C1" and "C2" have level 0. */
export const bebrasLevel = (gradeId: string | undefined): number | undefined => {
  const grade = Number(/^C(\d+)$/.exec(gradeId ?? '')?.[1]);
  return grade >= 1 && grade <= 12 ? Math.ceil(grade / 2) - 1 : undefined;
};

export const bebrasTopics = (level: number): ContestTopic[] =>
  knowledge
    .filter(({ index }) => AREAS_BY_LEVEL[level]?.includes(index))
    .map(({ name, listTest }) => ({
      name,
      url: listTest.find(test => test.level === level)?.url ?? '',
      duration: 0,
    }));

export interface ContestCards {
  amc: InternationalExamCard;
  bebras: InternationalExamCard;
}

/** Both contests; that of Bebras with what this level practises. */
export const contestCards = (level: number | undefined): ContestCards => {
  const [amc, bebras] = dataInternation;
  return {
    amc,
    bebras: { ...bebras, data: level === undefined ? undefined : bebrasTopics(level) },
  };
};

/** The group in which the pupil takes part in AMC, by the access token. */
export const amcGroup = (token: string): string =>
  tryReadClaims(token) ? getDataCourseAmc(token) : 'AMC8';

const AMC_PICTURES: Record<string, ImageKey> = {
  AMC: 'Icon_AMC',
  AMC8: 'image_mockUI',
  AMC10: 'Icon_AMC10',
  AMC12: 'Icon_AMC12',
};

export const renderIconAmc = (group: string) => {
  const key = AMC_PICTURES[group];
  return key && images[key];
};
