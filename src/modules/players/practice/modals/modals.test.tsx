/*
 * Drives the pause, finish and review modals the way a player does: render, open through the ref,
 * press buttons by their labels. Navigation and the web view are replaced by mocks, and what
 * reaches the server is read from the calls to fetch. Several tests tap twice within one act, to
 * prove that a fading modal neither leaves nor restarts a second time. The star limits are checked
 * directly on starsFor.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { practiceInfo } from '@/store/practice-playing/slice';
import { serverAnswers } from '@/store/testing/workerStore';
import { renderInPlayer } from '../../testing/renderInPlayer';
import { FinishModal } from '../FinishModal';
import { PauseModal, type PauseModalHandle } from '../PauseModal';
import { ReviewModal, type ReviewModalHandle } from '../ReviewModal';
import type { FinishModalHandle } from '../types';
import { starsFor } from './Stars';

/**
 * Jest lifts jest.mock above the imports and lets its factories refer to outer variables whose
 * names begin with mock.
 */
const mockNavigation = { goBack: jest.fn(), replace: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Read when the hook is called, not when the factory runs, as the constant may not be set by
  // then.
  useNavigation: () => mockNavigation,
}));
/**
 * Draws nothing and records its props, so a test can look at the HTML handed to the page.
 */
const mockPage = jest.fn((_: { source: { html: string } }) => null);
jest.mock('@/platform/web-view', () => ({
  WebView: (props: { source: { html: string } }) => mockPage(props),
}));

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));
/** Both taps reach the button: it fades for a while. */
const doubleTap = (name: string) => {
  // Taken once before the first tap. Looking the button up again could fail, as the first tap
  // closes the modal.
  const { onClick } = button(name).props;
  const tap = { stopPropagation: () => {} };
  return act(async () => {
    onClick(tap);
    onClick(tap);
  });
};
/**
 * The addresses fetched so far, in order. Comparing the whole list also proves that no further
 * request was made.
 */
const asked = () => jest.mocked(fetch).mock.calls.map(([address]) => String(address));

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

const pause = async (typeApp: TypeApp) => {
  const modal = createRef<PauseModalHandle>();
  // The slash in the id is there to show that it is encoded in the address.
  await renderInPlayer(<PauseModal ref={modal} typeApp={typeApp} problemId="p/1" />);
  await act(async () => modal.current?.show());
};
const finish = async (typeApp: TypeApp, problemId = 'p1') => {
  const modal = createRef<FinishModalHandle>();
  const store = await renderInPlayer(
    <FinishModal ref={modal} typeApp={typeApp} problemId={problemId} />,
  );
  // An accuracy of 60 earns 4 stars. The id differs from the default 'p1', so a test can tell
  // which of the two was used.
  const info = { accuracy: 60, correctAnswer: 6, inCorrectAnswer: 4, problemId: 'p9' };
  await act(async () => {
    store.dispatch(practiceInfo.success(info));
    modal.current?.show(problemId);
  });
};

test.each([
  [TypeApp.Velmora, 'Tiếp tục'],
  [TypeApp.Corvane, 'Đóng'],
  [TypeApp.Tarv, 'Đóng'],
  [TypeApp.Kids, 'Ở lại'],
  ['else' as TypeApp, 'Tiếp tục'],
])('without a server, %s can be carried on or left', async (typeApp, carryOn) => {
  serverAnswers();
  await pause(typeApp);
  await press(carryOn);
  expect(screen.queryByRole('button')).toBeNull();
  expect(mockNavigation.goBack).not.toHaveBeenCalled();

  // The second half needs a newly mounted modal, as the first one has been closed.
  await screen.unmount();
  await pause(typeApp);
  await doubleTap('Thoát');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('the pause page tells figures, a 0 among them', async () => {
  // 0.01 * 60 = 0.6 is rounded up, hence the '1' expected below.
  serverAnswers({ correctAnswer: 7, inCorrectAnswer: 0, percentComplete: 35, speed: 0.01 });
  await pause(TypeApp.Velmora);
  await waitFor(() => expect(screen.getByText('7')).toBeOnTheScreen());
  // getByText fails on two matches as well, so each figure must stand on the page exactly once.
  for (const figure of ['0', '35', '1']) expect(screen.getByText(figure)).toBeOnTheScreen();
  expect(asked()).toEqual([expect.stringMatching(/practice\/pause\/p%2F1/)]);
});

test.each([
  [0, 1],
  [19, 1],
  [20, 2],
  [59, 3],
  [60, 4],
  [80, 5],
  [undefined, 5],
])('an accuracy of %s earns %d stars', (accuracy, stars) => {
  expect(starsFor(accuracy)).toBe(stars);
});

test.each([
  [TypeApp.Kids, 'p1', 'p1'],
  [TypeApp.Kids, '', 'p9'],
  [TypeApp.Tarv, 'p1', 'p1'],
])(
  '"Làm lại" puts a fresh player in the place of the finished one (%s, "%s")',
  async (typeApp, problemId, problemCode) => {
    serverAnswers({ stepIdNow: 1 });
    await finish(typeApp, problemId);
    // Shows that the accuracy went from the store through starsFor to the row's label.
    expect(screen.getByLabelText('4/5 sao')).toBeOnTheScreen();
    await doubleTap('Làm lại');
    await waitFor(() => expect(mockNavigation.replace).toHaveBeenCalledTimes(1));
    expect(asked()).toEqual([expect.stringContaining(`practice/start/${problemCode}`)]);
    // time comes from the clock, so its type alone is checked.
    expect(mockNavigation.replace).toHaveBeenCalledWith('PracticeCorePlaying', {
      problemCode,
      typeApp,
      statusbar: 'dark-content',
      time: expect.any(Number),
    });
  },
);

test('a restart that fails leaves the pupil where they are', async () => {
  // Nothing is given to answer with, so the start request fails.
  serverAnswers();
  await finish(TypeApp.Tarv);
  await press('Làm lại');
  await waitFor(() => expect(asked()).toHaveLength(1));
  // The board has closed even so, because it closes before the request.
  expect(screen.queryByRole('button')).toBeNull();
  expect(mockNavigation.replace).not.toHaveBeenCalled();
});

test('a concept is fetched for the question on screen and shown as a page', async () => {
  serverAnswers({ content: '<p>Cạnh <b>huyền</b> \\(a\\)</p>' });
  const modal = createRef<ReviewModalHandle>();
  await renderInPlayer(<ReviewModal ref={modal} typeApp={TypeApp.Velmora} stepId={5} />);
  // The space shows that the concept's id is encoded too: it arrives as k%201, behind the step's
  // 5.
  await act(async () => modal.current?.show('k 1'));
  // A function, so that waitFor reads the latest render at every try.
  const html = () => mockPage.mock.lastCall?.[0].source.html;
  await waitFor(() => expect(html()).toContain('<p>Cạnh <b>huyền</b> \\(a\\)</p>'));
  expect(asked()).toEqual([expect.stringContaining('flashcard/detail/5/k%201')]);
  await press('Đóng');
  expect(screen.queryByRole('button')).toBeNull();
});
