export const gradeStringToNumber = (grade: string | undefined): string =>
  grade?.replace('C', '') ?? '';

/** The treasure hunt asks what pupils learn from grade 6 on. */
export const mayHunt = (grade: string | undefined): boolean =>
  Number(gradeStringToNumber(grade)) > 5;
