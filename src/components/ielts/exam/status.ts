import type { IeltsSection, IeltsSections } from '@/store/ielts/types';

const STATUS: Record<number, [name: string, color: string] | undefined> = {
  0: ['To do', '#6c757d'],
  1: ['Doing', '#ffc107'],
  2: ['Completed', '#dc3545'],
  3: ['Redo', '#6c757d'],
  4: ['Checkpoint', '#17a2b8'],
  5: ['Not yet start', '#6c757d'],
};

/** What a mock test or a section is called in its state, and the colour for it. */
export const statusLook = (status: number) => {
  const [name = '', color = '#58B8C8'] = STATUS[status] ?? [];
  return { name, color };
};

/** Whether a section in this state waits for the pupil. All others would be begun anew. */
export const isUnfinished = ({ status }: Pick<IeltsSection, 'status'>): boolean =>
  status === 0 || status === 1;

/** In the order in which they are taken. */
export const sectionsOf = (test: IeltsSections): IeltsSection[] =>
  [test.sectionListening, test.sectionReading, test.sectionWriting].filter(
    section => section != null,
  );

export const SECTIONS: Record<number, string | undefined> = {
  1: 'Listening',
  2: 'Reading',
  3: 'Writing',
};
