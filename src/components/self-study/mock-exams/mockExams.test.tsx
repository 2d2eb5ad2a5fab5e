/*
 * Checks the rules for a mock exam's test by pure calls, then the two screens that use them
 * against a played server. The clock is frozen at NOW and starts are given as offsets from it, so
 * every expected text can be worked out by hand. The screen tests swap the server midway to go
 * from an outage to an answer.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, type Replies, renderScreen } from '@/components/common/testing/renderScreen';
import { showAlert } from '@/platform/alert';
import { tokenWith } from '@/shared/testing/token';
import { ExamOnline, ExamProblem } from '..';
import { clockOf, elapsed, openTestByStatus } from './testRule';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/web-view', () => ({ WebView: () => null }));

const MINUTE = 60;
const HOUR = 60 * MINUTE;
/** Half past seven, where the phone is. */
const NOW = new Date(2026, 4, 4, 7, 30).getTime() / 1000;

/**
 * Takes the start in seconds from NOW and gives a window of two hours: a start of -3 * HOUR ended
 * an hour ago, and -HOUR is halfway through.
 */
const testAt = (start: number, status: number) => ({
  id: 't1',
  name: 'Toán',
  status,
  timeStart: NOW + start,
  timeEnd: NOW + start + 2 * HOUR,
});

beforeEach(() => {
  // Date.now takes milliseconds while the tests' times are in seconds, hence the factor. Dates
  // built from a given time still work as usual.
  jest.spyOn(Date, 'now').mockReturnValue(NOW * 1000);
  jest.mocked(showAlert).mockClear();
});

test.each([
  // Over by its window, whatever the server said.
  [-3 * HOUR, 0, { opens: 'ended' }],
  [-2 * HOUR, 2, { opens: 'ended' }],
  [-HOUR, 6, { opens: 'ended' }],
  [
    5 * HOUR,
    0,
    { says: expect.stringMatching(/^Hi em! Chuẩn 12:30 trưa ngày 04\/05 {2}sẽ .* Toán:/) },
  ],
  [6 * HOUR, 0, { says: expect.stringContaining('13:30 chiều') }],
  [17 * HOUR, 0, { says: expect.stringContaining('00:30 sáng ngày 05/05') }],
  [90, 1, { says: expect.stringContaining('còn 1 phút') }],
  [30, 1, { says: expect.stringContaining('còn 0 phút') }],
  [HOUR, 2, { opens: 'test' }],
  [-HOUR, 3, { opens: 'test' }],
  [-HOUR, 5, { opens: 'test' }],
  [-HOUR, 4, { says: 'Bài thi đang được chấm điểm' }],
  [-HOUR, 7, undefined],
])('a tap on a test that begins in %d seconds, with status %d', (start, status, step) => {
  expect(openTestByStatus(testAt(start, status))).toEqual(step);
});

// One hour into a two-hour window gives 50 per cent. With status 1 the clock runs to the end even
// before the start: HOUR plus two hours is NOW + 3 * HOUR. The trailing space in some texts is
// part of what is compared.
test.each([
  [-HOUR, 6, 'Đã kết thúc', undefined, 50],
  [-3 * HOUR, 2, 'Đã kết thúc ', undefined, 100],
  [-HOUR, 0, 'Kết thúc sau :', NOW + HOUR, 50],
  [HOUR, 0, 'Bắt đầu sau :', NOW + HOUR, 0],
  [HOUR, 1, 'Kết thúc sau :', NOW + 3 * HOUR, 0],
  [HOUR, 2, 'Đã kết thúc ', undefined, 0],
  [HOUR, 3, undefined, undefined, 0],
])(
  'beside a test that begins in %d seconds, with status %d',
  (start, status, text, until, done) => {
    // The optional chaining lets the last row, which has no clock, compare as two undefined
    // values.
    const clock = clockOf(testAt(start, status), NOW);
    expect([clock?.text, clock?.until]).toEqual([text, until]);
    expect(elapsed(testAt(start, status), NOW)).toBe(done);
  },
);

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/**
 * Resolves to the list of requests the server has received, once the screen is rendered.
 */
const openExam = (replies: Replies) => {
  const asked = playServer(replies);
  const params = { mockExam: { id: 'e1' } };
  return renderScreen(ExamProblem, { token: tokenWith(), params }).then(() => asked);
};

test('a test that has begun meanwhile opens, and one nobody can tell about says so', async () => {
  const server: Replies = { 'exam/detail/e1': { title: 'Thi thử', data: [testAt(MINUTE, 1)] } };
  // A promise that never settles holds the test's own details back, so that only the asking for
  // them is checked.
  const asked = await openExam({ ...server, 'test/info': new Promise(() => {}) });
  await screen.findByText('Môn Toán');
  // The test begins at 60 seconds and the clock now stands at 120, so its status of "soon" is
  // outdated and the tap has to ask the server again.
  jest.spyOn(Date, 'now').mockReturnValue((NOW + 2 * MINUTE) * 1000);
  // With no replies the question fails, which must give an alert and not open the test on old
  // data.
  playServer({});
  await press('Môn Toán');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toContain('Có lỗi xảy ra');

  // This time the server says that the test is open, so the same tap goes on to its details.
  const again = playServer({
    'exam/detail/e1': { data: [testAt(MINUTE, 2)] },
    'test/info': new Promise(() => {}),
  });
  await press('Môn Toán');
  await waitFor(() => expect(again.at(-1)).toContain('test/info/t1'));
  // The first server was asked once, for the exam: both taps went to the servers played after it.
  expect(asked).toHaveLength(1);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('the list opens an exam; an outage is no empty list', async () => {
  const exam = { ...testAt(-HOUR, 2), id: 'e1', title: 'Thi thử vào 10', subjectId: ['TOAN'] };
  playServer({});
  const { opened } = await renderScreen(ExamOnline, { token: tokenWith() });
  await screen.findByText('Không tải được dữ liệu');
  // The list is expected to show typeContent 0 and leave out typeContent 1.
  const shown = { ...exam, typeContent: 0 };
  playServer({ 'exam/VELMORA': [{ ...exam, title: 'Loại khác', typeContent: 1 }, shown] });
  await press('Tải lại dữ liệu');
  // An hour before half past seven, in the phone's own time zone.
  await screen.findByText('06:30 04/05/2026 đến ');
  expect(screen.queryByText('Loại khác')).toBeNull();
  await press('Thi thử vào 10');
  expect(opened).toEqual([['ExamOnlineProblem', { mockExam: shown, statusbar: 'light-content' }]]);
});
