import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { speak, stopSpeaking } from '@/platform/speech';
import { guideTo, listword } from './listword';
import {
  PronunciationResultModal,
  type PronunciationResultModalHandle,
  type SpokenWord,
} from './PronunciationResultModal';

type Activity = 'active' | 'inactive' | 'background';
const mockApp = { state: 'active' as Activity, change: (_: Activity) => {} };
jest.mock('@/platform/speech', () => ({ speak: jest.fn(async () => {}), stopSpeaking: jest.fn() }));
jest.mock('@/platform/app-state', () => ({
  getAppState: () => mockApp.state,
  onAppStateChange: (listener: (state: Activity) => void) => {
    mockApp.change = listener;
    return () => {};
  },
}));

const sound = (text: string, ipa: string, decision: string) => ({ text, ipa, decision });
const words: SpokenWord[] = [
  { text: 'my' },
  {
    text: 'Judge',
    ipa: 'dʒʌdʒ',
    phonemes: [
      sound('J', 'dʒ', 'error'),
      sound('u', 'ʌ', 'warning'),
      sound('d', 'ɾ', 'incorrect'),
      sound('ge', 'dʒ', 'correct'),
      sound('b', 'bi', 'error'),
      sound('?', '?', 'unheard'),
    ],
  },
];

const open = async (index: number | string) => {
  const ref = createRef<PronunciationResultModalHandle>();
  await render(<PronunciationResultModal ref={ref} />);
  await act(async () => ref.current?.show(words, index));
};

const GUIDE = 'Phát âm giống /t∫/ nhưng có rung dây thanh quản';

test('each sound has its verdict; only a wrong one is explained', async () => {
  await open('1');
  expect(screen.getByText('judgeb?  /dʒʌdʒ/')).toBeOnTheScreen();
  const shown = ['Incorrect', 'Almost correct', 'Correct', 'unheard'].map(text =>
    screen.getAllByText(text).map(one => [one.props.style].flat(3).at(-1).color),
  );
  const red = '#DE5C5C';
  expect(shown).toEqual([[red, red, red], ['#F49714'], ['#00C072'], ['#00C072']]);
  expect(screen.getAllByText(GUIDE)).toHaveLength(1);
  await fireEvent.press(screen.getByRole('button', { name: 'Nghe' }));
  expect(speak).toHaveBeenCalledWith('Judge', 'en-IE');
});

test('a word that does not exist, or has no sounds, shows an empty table', async () => {
  await open(7);
  expect(screen.getByText('  //')).toBeOnTheScreen();
  jest.mocked(speak).mockClear();
  await fireEvent.press(screen.getByRole('button', { name: 'Nghe' }));
  expect(speak).not.toHaveBeenCalled();
});

test('speech ends when the app is left, not on the way back', async () => {
  await open(0);
  const stops = (['inactive', 'background', 'active'] as const).map(state => {
    jest.mocked(stopSpeaking).mockClear();
    mockApp.change(state);
    return jest.mocked(stopSpeaking).mock.calls.length;
  });
  expect(stops).toEqual([1, 1, 0]);
});

test('the guides', () => {
  expect(new Set(listword.map(({ wordElsa }) => wordElsa)).size).toBe(131);
  expect(listword.filter(({ describe }) => !describe)).toHaveLength(22);
  expect(['spl', 'ʧt', 'bi', 'zed', 'SPL', 'ɜ:'].map(guideTo)).toEqual([
    'Kết hợp âm /s/, /p/, /l/',
    'Kết hợp âm /ʧ/, /t/',
    ...Array(4).fill(undefined),
  ]);
});
