import { convertTimeDMY } from '@/shared/time';

/** "HH:mm" and "DD/MM/YYYY" of Unix seconds; both empty for a time that is none. */
export const clockAndDay = (time: number) => {
  const [clock = '', day = ''] = convertTimeDMY(time).split(' ');
  return { clock, day };
};
