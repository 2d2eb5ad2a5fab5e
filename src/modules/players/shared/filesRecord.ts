import { keyValueStore } from '@/platform/key-value-store';
import { DEVICE_KEYS } from '@/shared/storage/deviceStorage';

/**
 * What the device keeps of an attempt's photos and recordings until they have arrived. A record that can't
 * be read isn't empty: nothing is written over it, and whoever comes next reads it again.
 */
export const filesRecord = <Content>(
  attempt: string,
  onRead: (content: Content | undefined) => Promise<void>,
) => {
  const key = DEVICE_KEYS.unsentPhotos + attempt;
  const read = async () => {
    const text = await keyValueStore.getItem(key);
    await onRead(text ? JSON.parse(text) : undefined);
  };
  let reading: Promise<void> | undefined;
  const restore = () => {
    reading ??= read().catch(error => {
      reading = undefined;
      throw error;
    });
    return reading;
  };

  return {
    restore,
    /** Without a content there is no record any more. */
    async save(contentNow: () => Content | undefined) {
      await restore();
      const content = contentNow();
      await (content
        ? keyValueStore.setItem(key, JSON.stringify(content))
        : keyValueStore.removeItem(key));
    },
  };
};
