import Storage from 'expo-sqlite/kv-store';
import { keyValueStore } from '.';

test('a large value that takes long does not replace the next one', async () => {
  const { setItem } = Storage;
  jest.spyOn(Storage, 'setItem').mockImplementationOnce(async (key, value) => {
    await new Promise(resolve => setTimeout(resolve, 20));
    await setItem(key, value);
  });
  const writes = [keyValueStore.setItem('root', 'old'), keyValueStore.setItem('root', 'new')];
  expect(await keyValueStore.getItem('root')).toBe('new');
  await Promise.all(writes);
  expect(await keyValueStore.getItem('root')).toBe('new');
});
