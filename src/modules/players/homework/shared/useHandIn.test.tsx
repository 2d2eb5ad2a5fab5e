import { renderHook } from '@testing-library/react-native';
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { Globals } from '@/shared/globals';
import { useHandIn } from './useHandIn';

const mockDispatch = jest.fn();
jest.mock('@/store/hooks', () => ({ useAppDispatch: () => mockDispatch }));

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
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (status === undefined) throw new Error('offline');
    return new Response(JSON.stringify({ status: 1, data: { status } }));
  });
  const { result } = await renderHook(() => useHandIn('b1'));
  const submit = async () => {
    if (reply instanceof Error) throw reply;
    return reply;
  };
  expect(await result.current(submit).catch(error => error)).toBe(outcome);
  const told = outcome === undefined ? 1 : 0;
  expect(Globals.updateListHomework).toHaveBeenCalledTimes(told);
  expect(mockDispatch).toHaveBeenCalledTimes(told);
});
