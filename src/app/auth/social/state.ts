import { platformName } from '@/platform/device-info';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** A new value for every attempt; it tells the account service where the code comes from. */
export const drawState = (): string => {
  const letters = Array.from(
    { length: 9 },
    () => LETTERS[Math.floor(Math.random() * LETTERS.length)],
  );
  return btoa(`${letters.join('')}|${platformName}|VELMORA`);
};
