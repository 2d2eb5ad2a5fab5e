/*
 * Renders the practice footer and header inside a player with a real store and checks them as a
 * pupil sees them, by button names and texts. The helpers build each bar with defaults that a test
 * overrides; rerendering stands for a change of props, dispatching for a change in the store.
 * Timers are fake, so time moves only when a test advances it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ButtonStatus, TimeStatus, TypeApp } from '@/shared/constants/playerEnums';
import { answer, selectCurrentQuestionAction } from '@/store/practice-playing/slice';
import type { AnswerResult } from '@/store/practice-playing/types';
import { renderInPlayer } from '../testing/renderInPlayer';
import { PracticeFooter, type PracticeFooterProps } from './PracticeFooter';
import { PracticeHeader } from './PracticeHeader';

/**
 * Shared by all tests in this file, hence the clearing of mocks before each one; otherwise call
 * counts would carry over.
 */
const calls = {
  handlePress: jest.fn(),
  studentDoRightPress: jest.fn(),
  onToggleExplain: jest.fn(),
};
/**
 * Overrides are spread last, so they win over the defaults and the mocks.
 */
const footer = (props: Partial<PracticeFooterProps>) => (
  <PracticeFooter
    typeApp={TypeApp.Velmora}
    buttonStatus={ButtonStatus.Skip}
    isSending={false}
    isLoading={false}
    loading={false}
    {...calls}
    {...props}
  />
);
/**
 * getByRole throws unless exactly one button has the name, so each press also proves that the
 * button is there under that label.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Advancing inside act lets state set by timers be rendered before the next expectation.
 */
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// The second press comes 300 ms after the first and is dropped; the third comes 600 ms after the
// first and counts. A dropped press therefore doesn't start the wait anew, or the third, only 300
// ms later, would be lost too.
test('a double tap skips one question, not two', async () => {
  await renderInPlayer(footer({}));
  await press('BỎ QUA');
  await pass(300);
  await press('BỎ QUA');
  expect(calls.handlePress).toHaveBeenCalledTimes(1);
  await pass(300);
  await press('BỎ QUA');
  expect(calls.handlePress).toHaveBeenCalledTimes(2);

  // Nor does a press while something is on its way, which leaves the button ready for later.
  for (const busy of [{ isSending: true }, { isLoading: true }]) {
    // Lets the wait after the last counted press run out, so that only the busy flag can be what
    // stops the next one.
    await pass(600);
    await screen.rerender(footer(busy));
    await press('BỎ QUA');
    await screen.rerender(footer({}));
    expect(calls.handlePress).toHaveBeenCalledTimes(2);
  }
  // Follows the last busy press with no pause: a press refused while busy must not start the wait.
  await press('BỎ QUA');
  expect(calls.handlePress).toHaveBeenCalledTimes(3);
});

// Both self-marking presses count although no time passes between them, so the wait belongs to
// each button and isn't shared by the pair.
test('the first load hides every button but those of self-marking', async () => {
  await renderInPlayer(footer({ loading: true }));
  expect(screen.queryByRole('button')).toBeNull();
  await screen.rerender(footer({ loading: true, buttonStatus: ButtonStatus.StudentDoRight }));
  await press('LÀM ĐÚNG');
  await press('LÀM SAI');
  expect(calls.studentDoRightPress.mock.calls).toEqual([[true], [false]]);
});

/**
 * The percentage rows below need 7 to be the type that KidsResultBanner takes for a spoken answer.
 */
const spoken = (payload: string): AnswerResult => ({ typeAnswer: 7, speaking: { payload } });
const scored = (score: number) =>
  spoken(JSON.stringify({ utterance: [{ nativeness_score: score }] }));

// 69.9 is floored to 69 before the band is chosen, so it misses the band from 70. An empty
// utterance list and a payload that can't be parsed both end as 0%. The verdicts with and without
// "!" differ on purpose of the match: the one without belongs to plain answers, which show no
// percentage.
test.each<[AnswerResult, string, string | undefined]>([
  [{ isAnswer: true }, 'Giỏi quá, chúc mừng!', undefined],
  [{ isAnswer: false }, 'Cố lên nhé', undefined],
  [scored(70), 'Chính xác!', '70%'],
  [scored(69.9), 'Gần chính xác rồi!', '69%'],
  [scored(49), 'Cố lên nhé!', '49%'],
  [spoken('{"utterance":[]}'), 'Cố lên nhé!', '0%'],
  [spoken('no JSON'), 'Cố lên nhé!', '0%'],
])('the youngest read after %j: %s %s', async (result, verdict, score) => {
  const store = await renderInPlayer(
    footer({ typeApp: TypeApp.Kids, buttonStatus: ButtonStatus.Continue }),
  );
  await act(async () => store.dispatch(answer.success(result)));
  expect(screen.getByText(verdict)).toBeOnTheScreen();
  expect(screen.queryByText(/%$/)?.props.children).toBe(score);
});

test('a solution is hidden again by the next press and by the next result', async () => {
  const store = await renderInPlayer(
    footer({ typeApp: TypeApp.Kids, buttonStatus: ButtonStatus.Finish }),
  );
  await press('Xem hướng dẫn giải');
  await press('Ẩn hướng dẫn giải');
  expect(calls.onToggleExplain.mock.calls).toEqual([[true], [false]]);

  await press('Xem hướng dẫn giải');
  // A new result object closes the solution by itself; the next press finds the button only if its
  // label has gone back.
  await act(async () => store.dispatch(answer.success({ isAnswer: true })));
  await press('Xem hướng dẫn giải');
  await press('KẾT THÚC');
  expect(screen.getByText('Xem hướng dẫn giải')).toBeOnTheScreen();
});

const header = (timeStatus: TimeStatus, loading = false, typeApp: TypeApp = TypeApp.Velmora) => (
  <PracticeHeader
    typeApp={typeApp}
    goBack={() => {}}
    loading={loading}
    title="Hình tròn"
    timeStatus={timeStatus}
  />
);
const question = { stepId: 1, totalCorrects: 4, totalIncorrects: 2, percentComplete: 40 };
const select = selectCurrentQuestionAction({
  typeData: 0,
  dataStandard: question,
  stepIdNow: 1,
});

// The figures are in the store from the start of the check, yet show as 0 while loading is true.
// Turning loading off reveals them with no further dispatch.
test('an earlier practice lends its figures to none', async () => {
  const store = await renderInPlayer(header(TimeStatus.Stop, true));
  await act(async () => store.dispatch(select));
  expect(screen.getByText('0%')).toBeOnTheScreen();
  expect(screen.getByLabelText('Đúng: 0')).toBeOnTheScreen();

  await screen.rerender(header(TimeStatus.Stop));
  expect(screen.getByText('40%')).toBeOnTheScreen();
  expect(screen.getByLabelText('Đúng: 4')).toBeOnTheScreen();
});

// 61 seconds read 01:01 and stay so through five more under Stop. Going back to Start resets to
// 00:00 instead of counting on from there.
test("a question's time stands still after the answer and begins anew with the next", async () => {
  await renderInPlayer(header(TimeStatus.Start));
  await pass(61_000);
  expect(screen.getByText('01:01')).toBeOnTheScreen();
  await screen.rerender(header(TimeStatus.Stop));
  await pass(5_000);
  expect(screen.getByText('01:01')).toBeOnTheScreen();
  await screen.rerender(header(TimeStatus.Start));
  expect(screen.getByText('00:00')).toBeOnTheScreen();
});

test.each([TypeApp.Kids, TypeApp.Tarv])('%s shows how far the last answer led', async typeApp => {
  const store = await renderInPlayer(header(TimeStatus.Start, false, typeApp));
  expect(screen.getByText('0%')).toBeOnTheScreen();
  await act(async () => store.dispatch(select));
  expect(screen.getByText('40%')).toBeOnTheScreen();
  await act(async () => store.dispatch(answer.success({ isAnswer: true, percentComplete: 45 })));
  expect(screen.getByText('45%')).toBeOnTheScreen();

  // The label names what a tap will do, so finding "Tắt âm thanh" first means that sound starts
  // switched on.
  await press('Tắt âm thanh');
  expect(store.getState().audio.audioStatus).toBe(false);
  await press('Bật âm thanh');
  expect(store.getState().audio.audioStatus).toBe(true);
});
