import { pickPicture, scalePicture } from '@/platform/pictures';
import { getBlob, getFileProperties, measureConnectionSpeed } from './files';
import { openCamera } from './photos';

jest.mock('@/platform/pictures', () => ({ pickPicture: jest.fn(), scalePicture: jest.fn() }));

const server = { status: 200, time: 0, down: false, arrived: 0 };

class Request {
  onload = () => {};
  onerror = () => {};
  onprogress = (_: { loaded: number }) => {};
  status = 0;
  response = new Blob(['1234']);
  open() {}
  abort() {}
  send() {
    if (server.arrived) {
      this.status = server.status;
      this.onprogress({ loaded: server.arrived });
    }
    setTimeout(() => {
      this.status = server.status;
      if (server.down) this.onerror();
      else this.onload();
    }, server.time);
  }
}

beforeAll(() => {
  Object.assign(globalThis, { XMLHttpRequest: Request });
});
beforeEach(() => {
  Object.assign(server, { status: 200, time: 0, down: false, arrived: 0 });
});

test('the speed follows from the time; an error page is no fast line', async () => {
  server.time = 200;
  const { speed } = await measureConnectionSpeed();
  expect(speed).toBeGreaterThan(1);
  expect(speed).toBeLessThan(58);
  server.status = 404;
  await expect(measureConnectionSpeed()).rejects.toThrow('404');
});

test.each([
  ['slow', 1_048_576, 0.1],
  ['dead', 0, undefined],
])('a %s line keeps nobody waiting for the whole test file', async (_line, arrived, speed) => {
  jest.useFakeTimers();
  Object.assign(server, { time: 600_000, arrived });
  const measured = measureConnectionSpeed().catch(() => undefined);
  await jest.advanceTimersByTimeAsync(10_000);
  expect((await measured)?.speed).toBe(speed);
  jest.useRealTimers();
});

test('bytes come back whatever the status, an outage fails', async () => {
  server.status = 500;
  expect((await getBlob('file:///a')).size).toBe(4);
  server.down = true;
  await expect(getBlob('file:///a')).rejects.toThrow('uriToBlob failed');
});

test.each([
  ['file:///voice.m4a', 'm4a', 'audio/x-m4a'],
  ['https://a.vn/De.thi.DOCX', 'docx', 'application/octet-stream'],
  [{ uri: 'file:///a.JPG', type: 'image/jpeg' }, 'jpg', 'image/jpeg'],
])('%j has the type of its extension or its record', async (file, extensionFile, fileType) => {
  expect(await getFileProperties(file)).toMatchObject({ extensionFile, fileType });
});

test('a photo is scaled before it becomes an answer; a cancelled one fails by name', async () => {
  jest.mocked(pickPicture).mockResolvedValueOnce({ uri: 'file:///big.heic', width: 1, height: 1 });
  jest
    .mocked(scalePicture)
    .mockResolvedValueOnce({ uri: 'file:///cache/small.jpg', width: 600, height: 800 });
  expect(await openCamera()).toMatchObject({
    uri: 'file:///cache/small.jpg',
    name: 'small.jpg',
    size: 4,
    type: 'image/jpeg',
  });
  expect(scalePicture).toHaveBeenCalledWith('file:///big.heic', { width: 600, quality: 0.5 });
  jest.mocked(pickPicture).mockRejectedValueOnce(new Error('cancelled'));
  await expect(openCamera()).rejects.toThrow('ImageResizercancelled');
});
