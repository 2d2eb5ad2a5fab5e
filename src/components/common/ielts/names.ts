const SKILLS = ['Listening', 'Reading', 'Writing', 'Vocabulary', 'Speaking'];
const STATUSES = ['New', 'Inprogress', 'Completed'];

/** 1 to 5: the skill of an assigned practice. Mock tests have none. */
export const getIeltsSkillName = (skill?: number | null): string | undefined =>
  SKILLS[Number(skill) - 1];

export const getIeltsStatusName = (status: number): string | undefined => STATUSES[status];
