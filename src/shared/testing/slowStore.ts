import { keyValueStore } from '@/platform/key-value-store';

/** A device that is slow at writing. `noted` tells in which order things came about. */
export const slowDownStore = () => {
  const { setItem } = keyValueStore;
  const noted: string[] = [];
  const spy = jest.spyOn(keyValueStore, 'setItem').mockImplementation(async (key, text) => {
    await new Promise(resolve => setTimeout(resolve, 20));
    noted.push(text);
    return setItem(key, text);
  });
  return { noted, restore: () => spy.mockRestore() };
};
