/** At noon: no change to summer time can move it to the day before. Services may add a time. */
export const dateOf = (day?: string): Date => {
  const readings = [`${day?.slice(0, 10)}T12:00:00`, day ?? ''].map(text => new Date(text));
  return readings.find(date => !Number.isNaN(date.getTime())) ?? new Date();
};

export const dayOf = (date: Date): string => {
  const twoDigits = (part: number) => String(part).padStart(2, '0');
  const year = String(date.getFullYear()).padStart(4, '0');
  return `${year}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
};
