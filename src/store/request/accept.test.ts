import { authed, plain, timed } from '../http/endpoints';
import { acceptData, acceptField, acceptList } from './accept';
import { judgeStatus } from './createSaga';
import type { ApiResponse } from './types';

jest.mock('@/platform/crash-reporting', () => ({ recordError: jest.fn() }));

const answers = (status: number, body: string | null) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(body, { status }) as Response);
const BUILDERS = [timed, plain, authed];
const url = () => 'https://a.vn/';

const NONE = 'none';
const OUTAGE = 'outage';
type Reading = typeof NONE | typeof OUTAGE;

// What a pupil is told whose list is the reply itself, and whose list stands in it.
test.each<[number, string | null, asReply: Reading, inReply: Reading]>([
  [204, null, NONE, NONE],
  [200, 'null', NONE, NONE],
  [200, '[]', NONE, NONE],
  [200, '{"data":null}', OUTAGE, NONE],
  [200, '{"status":1,"data":[]}', OUTAGE, NONE],
  [200, '{"status":1,"data":null}', OUTAGE, NONE],
  [200, '{"status":1}', OUTAGE, NONE],
  [200, '{"status":16,"message":"Không có nội dung"}', OUTAGE, NONE],
  [200, '{"status":0,"data":null}', OUTAGE, OUTAGE],
  [200, '{"status":0,"message":"Hệ thống bận"}', OUTAGE, OUTAGE],
  [200, '{}', OUTAGE, OUTAGE],
  // Gateways, and servers that broke off.
  [200, '<html>', OUTAGE, OUTAGE],
  [200, '', OUTAGE, OUTAGE],
  [502, '[]', OUTAGE, OUTAGE],
  [403, '{"status":1,"data":null}', OUTAGE, OUTAGE],
])('HTTP %i with %j is %s as a list, and %s with one in it', async (status, body, ...told) => {
  answers(status, body);
  for (const builder of BUILDERS) {
    const reading = (accept: (reply: never) => unknown) =>
      (builder({ url })({}) as Promise<never>).then(accept).then(
        list => (Array.isArray(list) && list.length === 0 ? NONE : list),
        () => OUTAGE,
      );
    expect([await reading(acceptList), await reading(acceptData)]).toEqual(told);
  }
});

test('HTTP 204 holds none of the lists that stand in a reply', async () => {
  answers(204, null);
  for (const builder of BUILDERS) {
    const reply = await builder<object, ApiResponse & { list: [] }>({ url })({});
    expect(acceptField(reply, 'list')).toEqual([]);
    expect(judgeStatus({ isList: true })(reply)).toBeUndefined();
    // Where work is begun, it is no success.
    expect(() => judgeStatus()(reply)).toThrow('Unknown Error');
  }
});

test('HTTP 204 makes no reply for a call that writes', async () => {
  answers(204, null);
  for (const method of ['POST', 'PUT', 'DELETE'] as const) {
    await expect(timed({ url, method })({})).rejects.toThrow();
    await expect(plain({ url, method })({})).rejects.toThrow();
    await expect(authed({ url, method })({})).resolves.toEqual({});
  }
  await expect(timed({ url, only200: true })({})).rejects.toThrow('Error with status 204');
});
