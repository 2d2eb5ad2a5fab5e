import { recordError } from '@/platform/crash-reporting';
import { REQUEST_TIME_OUT } from '@/shared/constants/const';
import { noteServerTime, trustedNow } from '@/shared/trustedNow';
import { assigmentPlayingApi } from '../assigment-playing/api';
import { examPlayingApi } from '../exam-playing/api';
import { getAssignmentDoing, getDoingPmg } from '../school-online/api';
import { address } from './address';
import { authed, plain, timed } from './endpoints';
import { getHeaders } from './headers';
import { request } from './request';
import { provideToken } from './token';
import {
  fetchTimeout,
  fetchWithMessage,
  getRequestBearer,
  postRequestBearer,
  readJson,
  send,
} from './transports';

jest.mock('@/platform/crash-reporting', () => ({ recordError: jest.fn() }));

const sent = jest.spyOn(globalThis, 'fetch');
const replies = (status: number, body: string | null = null) =>
  sent.mockImplementation(async () => new Response(body, { status }));
const lastOptions = () => sent.mock.calls.at(-1)?.[1] as RequestInit & { headers: object };

beforeEach(() => provideToken(() => 'token-1'));
afterEach(() => jest.useRealTimers());

test('values cannot change the shape of an address, plain ids stay as they are', () => {
  expect(address`${'https://a.vn/'}api/${'5f9a'}/x?q=${'a b&c/../d'}&n=${7}`).toBe(
    'https://a.vn/api/5f9a/x?q=a%20b%26c%2F..%2Fd&n=7',
  );
});

test('headers carry the tokens that there are', () => {
  expect(Object.keys(getHeaders())).toEqual([
    'Content-Type',
    'Accept',
    'Referer',
    'Accept-Encoding',
  ]);
  expect(getHeaders('', 'r')).toMatchObject({ RefreshToken: 'Bearer r' });
  expect(getHeaders('', 'r')).not.toHaveProperty('Authorization');
  expect(getHeaders('a')).toMatchObject({
    Authorization: 'Bearer a',
    Referer: 'velmorav3://vn.velmora.app',
  });
});

test.each<[string, () => Promise<unknown>]>([
  ['a school exam', () => examPlayingApi.getExamTestInfo({ token: 't', testId: 'a' })],
  ['homework', () => assigmentPlayingApi.getQuestionAssigments({ params: { assignId: 'a' } })],
  ['homework on a PDF', () => getAssignmentDoing({ assignId: 'a' })],
  ['photos of homework', () => getDoingPmg({ assignId: 'a' })],
])('the clock of %s gets numbers, also where they come as texts', async (_work, ask) => {
  const times = (write: (time: number) => unknown) => ({
    startTime: write(1_798_000_000),
    serverTime: write(1_798_000_060),
    timeServer: write(1_798_000_060),
    endTime: null,
    // Homework without a limit.
    duration: write(0),
  });
  const reply = (write: (time: number) => unknown) => ({
    ...times(write),
    data: { ...times(write), logId: '12', name: '2' },
  });
  replies(200, JSON.stringify(reply(String)));
  const { data, ...info } = (await ask()) as ReturnType<typeof reply>;
  expect([info, data]).toContainEqual(expect.objectContaining(times(Number)));
  expect(data).toMatchObject({ logId: '12', name: '2' });
});

describe('time-outs', () => {
  const hang = () =>
    sent.mockImplementation(
      (_address, options) =>
        new Promise((_resolve, reject) => {
          options?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
        }),
    );

  test.each([
    ['timeout', fetchTimeout, 60_000],
    ['Network request failed', send, 60_000],
    ['Yêu cầu đã hết thời gian, vui lòng thử lại sau!', fetchWithMessage, 120_000],
  ])('end in "%s"', async (text, transport, time) => {
    jest.useFakeTimers();
    hang();
    const failure = expect(transport('https://a.vn/')).rejects.toThrow(text);
    await jest.advanceTimersByTimeAsync(time - 1);
    expect(lastOptions().signal?.aborted).toBe(false);
    await jest.advanceTimersByTimeAsync(10_001);
    await failure;
    expect(lastOptions().signal?.aborted).toBe(true);
  });

  test.each([
    ['timed', timed],
    ['plain', plain],
    ['authed', authed],
  ])('let nobody wait for ever for a row that is %s', async (_name, builder) => {
    jest.useFakeTimers();
    hang();
    const ended = jest.fn();
    builder({ url: () => 'https://a.vn/' })({}).catch(ended);
    await jest.advanceTimersByTimeAsync(REQUEST_TIME_OUT);
    expect(ended).toHaveBeenCalled();
  });

  test('never cut off the body of a reply that has begun', async () => {
    jest.useFakeTimers();
    replies(200, '{}');
    await fetchTimeout('https://a.vn/', {}, 100);
    jest.advanceTimersByTime(1_000);
    expect(lastOptions().signal?.aborted).toBe(false);
  });
});

test.each([
  ['read at once sets', 0, -60],
  ['that slept with the phone leaves', 20, 0],
])('a reply %s the clock', async (_, slept, set) => {
  jest.useFakeTimers();
  const told = new Date(Date.now() - 3_600_000).toUTCString();
  sent.mockImplementation(async () => {
    jest.setSystemTime(Date.now() + slept * 60_000);
    return new Response('{}', { headers: { Date: told } });
  });
  await send('https://a.vn/', { method: 'POST' });
  expect(Math.round((trustedNow() - Date.now()) / 60_000)).toBe(set);
  noteServerTime(Date.now() / 1000);
});

test('lists of records have no gaps, lists of answers keep theirs', async () => {
  const reply = { data: [null, { options: [{ id: 1 }, null] }], dataOptionText: ['a', null] };
  await expect(readJson(new Response(JSON.stringify(reply)))).resolves.toEqual({
    data: [{ options: [{ id: 1 }] }],
    dataOptionText: ['a', null],
  });
});

test('a body that never comes is an outage', async () => {
  jest.useFakeTimers();
  sent.mockImplementation(
    async (_address, options) =>
      ({
        ok: true,
        status: 200,
        text: () =>
          new Promise((_resolve, reject) => {
            options?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
          }),
      }) as Response,
  );
  const ended = jest.fn();
  timed({ url: () => 'https://a.vn/' })({}).catch(ended);
  await jest.advanceTimersByTimeAsync(71_000);
  expect(ended).toHaveBeenCalledWith(new Error('Network request failed'));
});

test('an outage has one text, however the platform words it', async () => {
  sent.mockRejectedValue(new TypeError('Failed to fetch'));
  for (const call of [fetchTimeout, request, getRequestBearer]) {
    await expect(call('https://a.vn/')).rejects.toThrow('Network request failed');
  }
});

describe('request', () => {
  test.each([
    [403, '{"message":"Hết hạn"}', '403 : Hết hạn'],
    [401, '<html></html>', 'Error with status code: 401'],
    [502, '{"message":"x"}', 'Error with status: 502'],
    [304, null, 'Unexpected error with status 304'],
  ])('turns %i into its text and puts it on record', async (status, body, text) => {
    replies(status, body);
    await expect(request('https://a.vn/')).rejects.toThrow(text);
    expect(recordError).toHaveBeenLastCalledWith(
      expect.objectContaining({ message: text }),
      'API Request Error',
    );
  });

  test('answers an empty record to an empty success', async () => {
    replies(204);
    await expect(request('https://a.vn/')).resolves.toEqual({});
  });

  test('does not take a line that broke halfway for an empty reply', async () => {
    sent.mockResolvedValue({
      ok: true,
      status: 200,
      text: () => Promise.reject(new TypeError('terminated')),
    } as Response);
    await expect(request('https://a.vn/')).rejects.toThrow('Network request failed');
  });

  test('sends its own headers and the data fields of the body', async () => {
    replies(200, '{"status":1}');
    const options = { method: 'POST', headers: { Accept: 'text/html' } };
    await request('https://a.vn/', { ...options, body: { id: 1, resolve: () => undefined } });
    expect(lastOptions()).toMatchObject({ method: 'POST', body: '{"id":1}' });
    expect(lastOptions().headers).toEqual(getHeaders('token-1'));
    provideToken(() => '');
    await request('https://a.vn/');
    expect(lastOptions().headers).toEqual(getHeaders());
  });
});

test("bearer calls pass on the reply whatever its status, and the parser's error", async () => {
  replies(404, '{"status":0}');
  await expect(postRequestBearer('https://a.vn/', 't', { a: 1 })).resolves.toEqual({ status: 0 });
  expect(lastOptions()).toMatchObject({ method: 'POST', body: '{"a":1}' });
  replies(200, '<html>');
  await expect(postRequestBearer('https://a.vn/', 't')).rejects.toThrow(SyntaxError);
  expect(lastOptions()).not.toHaveProperty('body');
});

const row = {
  url: ({ id }: { id: string; text: string }) => address`${'https://a.vn/'}${id}`,
};
test.each([
  ['all that it is given', { method: 'POST' as const }, '{"id":"1","text":"a"}'],
  [
    'what it makes of that',
    { method: 'DELETE' as const, body: ({ text }: { text: string }) => ({ text }) },
    '{"text":"a"}',
  ],
  ['nothing, where it says so', { method: 'PUT' as const, body: 'none' as const }, undefined],
  ['nothing, where it only reads', {}, undefined],
])('a row sends %s, and never the token', async (_what, says, body) => {
  replies(200, '{"ok":true}');
  const given = { id: '1', text: 'a', token: 't' };
  for (const builder of [timed, plain, authed]) {
    await expect(builder({ ...row, ...says })(given)).resolves.toEqual({ ok: true });
    expect(lastOptions().body).toBe(body);
    expect(sent.mock.lastCall?.[0]).toBe('https://a.vn/1');
  }
});

test('a row can want HTTP 200', async () => {
  replies(201, '{}');
  await expect(timed({ url: () => 'https://a.vn/', only200: true })({})).rejects.toThrow(
    'Error with status 201',
  );
});

test.each([
  ['{"status":0,"message":"Hết hạn"}', 'Hết hạn'],
  ['{"status":0,"data":[]}', 'Error with status 500'],
  ['<html>', 'Error with status 500'],
])('an error is no reply, whatever its body: %s', async (body, text) => {
  replies(500, body);
  for (const builder of [timed, plain]) {
    await expect(builder({ url: () => 'https://a.vn/' })({})).rejects.toThrow(text);
  }
});

test('a refusal comes back to callers who read it', async () => {
  const url = () => 'https://a.vn/';
  replies(400, '{"status":15}');
  await expect(timed({ url, anyStatus: true })({})).resolves.toEqual({ status: 15 });
  await expect(timed({ url, anyStatus: [0, 15] })({})).resolves.toEqual({ status: 15 });
  await expect(timed({ url, anyStatus: [0] })({})).rejects.toThrow('Error with status 400');
  replies(500, '{"status":15}');
  await expect(timed({ url, anyStatus: [15] })({})).rejects.toThrow('Error with status 500');
});

test.each([
  ['the signed-in pupil', {}, {}, 'Bearer now'],
  ['the one who began it', {}, { token: 'before' }, 'Bearer before'],
  ['nobody, at a service that is not ours', { token: 'none' as const }, {}, undefined],
])('a row goes in the name of %s', async (_who, says, given, expected) => {
  provideToken(() => 'now');
  const fetched = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'));
  await timed({ url: () => 'https://a.example/', ...says })(given);
  expect(new Headers(fetched.mock.lastCall?.[1]?.headers).get('Authorization') ?? undefined).toBe(
    expected,
  );
  provideToken(() => '');
});
