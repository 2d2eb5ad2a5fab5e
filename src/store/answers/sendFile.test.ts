import { noteServerTime, trustedNow } from '@/shared/trustedNow';
import { presign } from '../../../stand-in/storage/routes.ts';
import { withStandIn } from '../testing/standIn';
import { type FileToSend, sendFile } from './sendFile';
import { askWorldTime } from './worldTime';

const mockPut = jest.fn();
jest.mock('@/platform/uploads', () => ({ putFile: (upload: object) => mockPut(upload) }));

const world = withStandIn();
const path = '/storage/photos/*';

let count = 0;
const ask = jest.fn(async () => {
  count += 1;
  const preSignedUrl = presign(world.server.url, `photos/${count}.jpg`);
  return { preSignedUrl, urlFile: `photos/${count}.jpg` };
});
beforeEach(() => ask.mockClear());

const photo = (text: string) =>
  ({ type: 'image/jpeg', read: async () => new Blob([text]) }) satisfies FileToSend;
const storedAt = (key = '') => world.server.db.files.get(key)?.bytes.toString();

test.each([
  ['lost request', { drop: 'request' }],
  ['lost reply', { drop: 'reply' }],
  ['500', { status: 500 }],
  ['204', { status: 204 }],
  ['403', { status: 403 }],
  ['late reply', { delay: 3_000 }],
] as const)('%s: the next press brings the file to a fresh address', async (_name, fault) => {
  const road = { ask, timeout: 2_000, headers: { Server: 'AmazonS3' } };
  const [one, two] = [photo('một'), photo('hai')];
  const first = await sendFile(one, road);
  world.server.faults.add({ path, ...fault, count: 1 });
  await expect(Promise.all([one, two].map(file => sendFile(file, road)))).rejects.toThrow();

  // Pressed twice.
  const [again, [kept, second]] = await Promise.all([
    sendFile(two, road),
    Promise.all([one, two].map(file => sendFile(file, road))),
  ]);
  expect([kept, again]).toEqual([first, second]);
  expect(ask).toHaveBeenCalledTimes(3);
  expect([first, second].map(key => storedAt(key))).toEqual(['một', 'hai']);
  expect(world.server.log.to(String(second), 'PUT')).toMatchObject([
    { headers: { 'content-type': 'image/jpeg', server: 'AmazonS3' } },
  ]);
});

test('neither a refused address nor an unreadable file counts as sent', async () => {
  await expect(sendFile(photo('x'), { ask: async () => '' })).rejects.toThrow('No upload address');
  const read = jest.fn(photo('x').read).mockRejectedValueOnce(new Error('uriToBlob failed'));
  const file = { type: 'image/jpeg', read };
  await expect(sendFile(file, { ask })).rejects.toThrow('uriToBlob failed');
  expect(storedAt(await sendFile(file, { ask }))).toBe('x');
  await expect(sendFile(photo(''), { ask })).rejects.toThrow('The file is empty');
});

test('a film goes straight from the device, as the type that its address was signed for', async () => {
  const film: FileToSend = { type: 'video/mp4', address: 'file:///film.mp4' };
  const signed = { preSignedUrl: 'https://kho.test/put', urlFile: 'film', contentType: 'video/x' };
  mockPut.mockRejectedValueOnce(new Error('gone')).mockResolvedValue(200);
  await expect(sendFile(film, { ask: async () => signed })).rejects.toThrow('gone');
  expect(await sendFile(film, { ask: async () => signed })).toBe('film');
  expect(mockPut).toHaveBeenLastCalledWith({
    file: film.address,
    to: signed.preSignedUrl,
    headers: { 'Content-Type': 'video/x' },
    timeout: expect.any(Number),
  });
});

test('results belong to the capture that began them, whichever ends first', async () => {
  world.server.faults.add({ path, delay: 150, count: 1 });
  const slow = sendFile(photo('câu 1'), { ask });
  await new Promise(resolve => setTimeout(resolve, 50));
  const quick = await sendFile(photo('câu 2'), { ask });
  expect([await slow, quick].map(key => storedAt(key))).toEqual(['câu 1', 'câu 2']);
});

test('a public clock sets the time, and nothing else does', async () => {
  const clock = '/time/*';
  world.server.faults.add({ path: clock, clockOffset: 3_600_000, count: 1 });
  expect(await askWorldTime()).toBeGreaterThan(Date.now() / 1000 + 3_500);
  const ahead = () => Math.round((trustedNow() - Date.now()) / 60_000);
  expect(ahead()).toBe(60);
  for (const fault of [{ status: 500 }, { malformed: true }, { drop: 'request' }] as const) {
    world.server.faults.add({ path: clock, ...fault, count: 1 });
    expect(await askWorldTime()).toBeUndefined();
    expect(ahead()).toBe(60);
  }
  noteServerTime(Date.now() / 1000);
});
