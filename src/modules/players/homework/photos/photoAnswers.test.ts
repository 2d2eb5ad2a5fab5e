/** Photos over a line that fails: none may be lost, and none doubled. */
import { keyValueStore } from '@/platform/key-value-store';
import type { Upload } from '@/platform/uploads/types';
import { readClaims } from '@/shared/account/claims';
import { slowDownStore } from '@/shared/testing/slowStore';
import { delay } from '@/shared/time';
import { getCreateAssignments, updateAnswerPmg } from '@/store/school-online/api';
import { withFastClock } from '@/store/testing/fastClock';
import { withStandIn } from '@/store/testing/standIn';
import type { Fault } from '../../../../../stand-in/core/faults.ts';
import { loadPhotoHomework, openPhotoAnswers, photoAnswersOf } from './photoAnswers';

const mockGone = new Set<string>();
const mockTimes: number[] = [];
const mockDrop = jest.fn();
jest.mock('@/platform/uploads', () => ({
  ...require('@/platform/uploads/fake'),
  dropFile: () => mockDrop(),
  putFile: (upload: Upload) => {
    mockTimes.push(upload.timeout);
    return require('@/platform/uploads/fake').putFile(upload);
  },
  findFile: async (address: string) => (mockGone.has(address) ? undefined : address),
}));

withFastClock();
const world = withStandIn();
const assignId = 'TOAN-9A1-duong-tron';

const open = async () => {
  const { token } = world;
  const { userId } = readClaims(token);
  return openPhotoAnswers(await loadPhotoHomework(assignId, token), {
    userId,
    token: () => token,
  });
};
type Photos = Awaited<ReturnType<typeof open>>;

const send = async (photos: Photos) => {
  await photos.upload();
  await photos.save();
};
const settle = async (photos: Photos) => {
  await photos.upload();
  await photos.save(true);
};
/** The texts of the files on the server's list: here a photo's bytes are its own address. */
const handedIn = async () => {
  const { listAnswer } = await loadPhotoHomework(assignId, world.token);
  return Promise.all(listAnswer.map(async address => (await fetch(address)).text()));
};

beforeEach(async () => {
  mockGone.clear();
  await getCreateAssignments({ assignId });
});

const UPLOAD = '/main/api/school-online/assignment/s3/*';
const STORAGE = '/storage/*';
const DOING = '/main/api/school-online/assignment/doing/*';
const SAVE = '/main/api/school-online/assignment-pmg/*';

const FAULTS: Omit<Fault, 'path'>[] = [
  { drop: 'request' },
  { drop: 'reply' },
  { status: 500 },
  { status: 403 },
  { malformed: true },
  { delay: 75_000 },
];
const cases = [UPLOAD, STORAGE, DOING, SAVE].flatMap(path =>
  FAULTS.map(fault => [path, JSON.stringify(fault), fault] as const),
);

test.each(cases)('%s with %s', async (path, _name, fault) => {
  let photos = await open();
  photos.add('photo-1');
  await send(photos);

  world.server.faults.add({ path, ...fault, count: 1 });
  photos.add('photo-2');
  await send(photos).catch(() => undefined);
  expect(photos.photos()).toHaveLength(2);

  // The phone ends the app; the next run goes on with what the device knows.
  photos = await open();
  expect(photos.photos()).toHaveLength(2);
  photos.add('photo-3');
  await settle(photos);
  expect((await handedIn()).sort()).toEqual(['photo-1', 'photo-2', 'photo-3']);
});

test('two devices at once, a late save and a removal', async () => {
  const [one, other] = [await open(), await open()];
  one.add('of one');
  await send(one);
  const before = (await loadPhotoHomework(assignId, world.token)).listAnswer;
  other.add('of other');
  await send(other);
  one.add('later');
  await send(one);
  expect(await handedIn()).toEqual(['of one', 'of other', 'later']);

  // An old list that was under way all the time arrives after the newer ones.
  await updateAnswerPmg({ token: world.token, assignId, listAnswer: before });
  const [first] = one.photos();
  if (first) one.remove(first);
  await settle(one);
  expect(await handedIn()).toEqual(['later']);
  await settle(other);
  expect((await handedIn()).sort()).toEqual(['later', 'of other']);
});

test('what another device took away stays away at the next visit', async () => {
  const here = await open();
  here.add('photo-1');
  here.add('photo-2');
  await settle(here);
  await here.save(true);
  const elsewhere = await open();
  const [first] = elsewhere.photos();
  if (first) elsewhere.remove(first);
  await settle(elsewhere);
  here.renew((await loadPhotoHomework(assignId, world.token)).listAnswer);
  here.add('photo-3');
  await settle(here);
  expect((await handedIn()).sort()).toEqual(['photo-2', 'photo-3']);
});

test.each([
  ['the next visit', async (photos: Photos) => photos],
  ['the next start of the app', open],
])('%s knows a photo that an old list, given up, has pushed out', async (_name, again) => {
  let photos = await open();
  photos.add('photo-1');
  await photos.upload();
  const late = 150_000;
  world.server.faults.add({ path: SAVE, delay: late, count: 1 });
  await expect(photos.save()).rejects.toThrow();
  photos.add('photo-2');
  await send(photos);
  await delay(late);
  expect(await handedIn()).toEqual(['photo-1']);

  photos = await again(photos);
  photos.renew((await loadPhotoHomework(assignId, world.token)).listAnswer);
  expect(photos.photos()).toHaveLength(2);
  await photos.save();
  expect(await handedIn()).toEqual(['photo-1', 'photo-2']);
});

test('the next visit sends what waits with the token that it has', async () => {
  const visit = async (token: string) =>
    photoAnswersOf(await loadPhotoHomework(assignId, world.token), {
      userId: readClaims(world.token).userId,
      token: () => token,
    });
  const first = await visit('has run out');
  first.add('photo');
  await expect(send(first)).rejects.toThrow();
  await settle(await visit(world.token));
  expect(await handedIn()).toEqual(['photo']);
});

test('saves go one at a time, and the newest list counts', async () => {
  const photos = await open();
  world.server.faults.add({ path: SAVE, delay: 1_000, count: 1 });
  for (const name of ['1', '2', '3']) photos.add(name);
  await photos.upload();
  const first = photos.save();
  photos.add('4');
  await photos.upload();
  await Promise.all([first, photos.save(), photos.save()]);
  expect((await handedIn()).sort()).toEqual(['1', '2', '3', '4']);
  expect(world.server.log.to('update-answer')).toHaveLength(2);
});

test('photos that wait together share the line, and what has arrived isn’t loaded again', async () => {
  const photos = await open();
  mockTimes.length = 0;
  photos.add('1');
  await photos.upload();
  for (const name of ['2', '3', '4']) photos.add(name);
  await photos.upload();
  const [alone = 0, ...together] = mockTimes;
  expect(together).toEqual([3 * alone, 3 * alone, 3 * alone]);
  const shown = photos.photos().map(({ state, look }) => `${state} ${look}`);
  expect(shown.sort()).toEqual(['stored 1', 'stored 2', 'stored 3', 'stored 4']);
});

test('a sent photo’s file goes once the device knows where the photo is', async () => {
  const photos = await open();
  const { noted, restore } = slowDownStore();
  mockDrop.mockImplementationOnce(() => noted.push('dropped'));
  photos.add('photo');
  await photos.upload();
  restore();
  expect(noted.slice(-2)).toEqual([expect.stringContaining('/storage/'), 'dropped']);
});

test('a record that can’t be read at once is read again, and its photos are handed in', async () => {
  (await open()).add('waiting');
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('Database is locked'));
  const photos = await open();
  expect(photos.photos()).toEqual([]);
  photos.add('later');
  expect((await open()).photos()).toMatchObject([{ address: 'waiting' }, { address: 'later' }]);
  await settle(photos);
  expect((await handedIn()).sort()).toEqual(['later', 'waiting']);
});

test('a photo that the system has cleared away stands in nobody’s way', async () => {
  const photos = await open();
  world.server.faults.add({ path: STORAGE, status: 500, count: 1 });
  photos.add('gone');
  await expect(photos.upload()).rejects.toThrow();
  mockGone.add('gone');
  const next = await open();
  expect(next.photos()).toEqual([]);
  await settle(next);
});
