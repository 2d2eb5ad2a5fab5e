const UNITS = [
  [31_536_000_000, 'năm'],
  [2_592_000_000, 'tháng'],
  [86_400_000, 'ngày'],
  [3_600_000, 'giờ'],
  [60_000, 'phút'],
] as const;

/** The largest whole unit between two times in milliseconds. */
export const getReadableTimeDifference = (from: number, to: number): string => {
  const distance = Math.abs(to - from);
  const [size, name] = UNITS.find(([unit]) => distance >= unit) ?? [1_000, 'giây'];
  return `${Math.floor(distance / size)} ${name}`;
};
