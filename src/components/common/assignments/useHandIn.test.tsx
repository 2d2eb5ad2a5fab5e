/*
 * Checks what a hand-in ends with for pairings of a submit reply and the status that the server
 * reports when asked afterwards. The first table gives the hook ready-made replies or a thrown
 * error, so `fetch` serves the status question alone. The second sends the real submit request
 * through `fetch`, with bodies that can't be used or with no answer at all.
 */
import { renderHook } from '@testing-library/react-native';
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { Globals } from '@/shared/globals';
import { submitV2Assignment } from '@/store/school-online/api';
import { useHandIn } from './useHandIn';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The inner arrow reads it when the hook runs, after it has been set.
 */
const mockDispatch = jest.fn();
jest.mock('@/store/hooks', () => ({
  useAppDispatch: () => mockDispatch,
  useSenderToken: () => () => 'whoever pressed',
}));

const { Doing, Submit, Done } = AssigmentInfoStatus;
const lost = new Error('Network request failed');
const tooEarly = 'Cần làm tối thiểu 3 phút mới có thể nộp bài';

test.each([
  ['the server has it', { status: 1 }, Doing, undefined],
  ['it is too early', { status: 15, message: 'NotSubmitCheckPoint' }, Doing, tooEarly],
  ['the server says no', { status: 0, message: 'Hết giờ' }, Doing, 'Hết giờ'],
  ['the last reply got lost', { status: 6, message: 'Đã nộp' }, Submit, undefined],
  ['this reply got lost', lost, Done, undefined],
  ['the request got lost', lost, Doing, lost],
  ['nobody answers any more', lost, undefined, lost],
])('%s', async (_name, reply, status, outcome) => {
  mockDispatch.mockClear();
  Globals.updateListHomework = jest.fn();
  // A status of undefined makes the question itself fail, which counts as not handed in.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (status === undefined) throw new Error('offline');
    return new Response(JSON.stringify({ status: 1, data: { status } }));
  });
  const { result } = await renderHook(() => useHandIn('b1'));
  const submit = async () => {
    if (reply instanceof Error) throw reply;
    return reply;
  };
  // The catch turns a rejection into a value, so one `toBe` covers both endings. It compares
  // identity: the very error that `submit` threw must come out.
  expect(await result.current(submit).catch(error => error)).toBe(outcome);
  const told = outcome === undefined ? 1 : 0;
  expect(Globals.updateListHomework).toHaveBeenCalledTimes(told);
  expect(mockDispatch).toHaveBeenCalledTimes(told);
  // Another pupil may have signed in meanwhile.
  for (const [, options] of jest.mocked(fetch).mock.calls)
    expect(options?.headers).toMatchObject({ Authorization: 'Bearer whoever pressed' });
});

const garbled = ['', 'null', '[]', '"OK"', '{}', '{"status":"1"}', '{"status":1', '<p>502</p>'];

test.each([...garbled, undefined])(
  'after the reply %j, only what the server holds counts',
  async text => {
    jest.useFakeTimers();
    const { result } = await renderHook(() => useHandIn('b1'));
    // The same reply must give false for `Doing` and then true for `Submit`.
    for (const status of [Doing, Submit]) {
      jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, { signal } = {}) => {
        const isSubmit = String(address).includes('/submit/');
        if (!isSubmit) return new Response(JSON.stringify({ status: 1, data: { status } }));
        if (text !== undefined) return new Response(text);
        return new Promise((_, reject) => {
          signal?.addEventListener('abort', () => reject(new Error('Aborted')));
        });
      });
      const isDone = result
        .current(() => submitV2Assignment({ token: '', assignId: 'b1' }))
        .then(
          problem => problem === undefined,
          () => false,
        );
      // Without a reply, the submit request ends only by its abort signal, so the fake clock has
      // to run past the request's time limit. The async variant also lets promises settle between
      // timers.
      await jest.advanceTimersByTimeAsync(30_000);
      expect(await isDone).toBe(status === Submit);
    }
    jest.useRealTimers();
  },
);
