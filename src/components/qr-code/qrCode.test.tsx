import { act, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { showAlert } from '@/platform/alert';
import { openAddress } from '@/platform/open-outside';
import { navigate } from '@/shared/navigation/navigationRef';
import { ScanResultModal, type ScanResultModalRef } from './ScanResultModal';
import type { DeepLinkInfo } from './types';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/open-outside', () => ({ openAddress: jest.fn(async () => {}) }));
jest.mock('@/shared/navigation/navigationRef', () => ({ navigate: jest.fn() }));

const onReactive = jest.fn();
const card = createRef<ScanResultModalRef>();

const show = async (info: DeepLinkInfo) => {
  await render(<ScanResultModal ref={card} onReactive={onReactive} />);
  await act(async () => card.current?.show(info));
};
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const piecesOf = (url: string) => url.split('//')[1]?.split('/');

beforeEach(() => jest.clearAllMocks());

const suggested = { title: 'Đề xuất kiểm tra' };
const player = { typeApp: 'Velmora' };
const light = { statusbar: 'light-content' };

test.each<[url: string, title: string, target: [string, object] | string]>([
  [
    'https://v.vn/tests/a/problems/9',
    'Kiểm tra',
    ['TestDetail', { itemData: { testCategoryId: '9' }, ...suggested, ...light }],
  ],
  [
    'https://v.vn/practices/tests/problem/9',
    'Kiểm tra',
    [
      'TestInfoToDeepLink',
      { itemData: { testCategoryId: '9' }, ...suggested, statusbar: 'dark-content' },
    ],
  ],
  ['https://v.vn/tests/step/9', 'Kiểm tra', ['TestCorePlaying', { testId: '9', ...player }]],
  ['https://v.vn/tests/9', 'Kiểm tra', 'test link not found'],
  [
    'https://v.vn/exam-online/youtube/5',
    'Thi thử',
    ['ExamOnlineProblem', { mockExam: { id: '5' } }],
  ],
  [
    'https://v.vn/practices/C9/TOAN/p4/problems',
    'Tự luyện',
    ['PracticeProblem', { problemHiearchyId: 'p4', ...light }],
  ],
  [
    'https://v.vn/practices/problem/C9/p4/more',
    'Tự luyện',
    ['PracticeCorePlaying', { problemCode: 'p4', isLinked: true, ...player, ...light }],
  ],
  ['https://v.vn/practices/step/9', 'Tự luyện', ['TestCorePlaying', { testId: '9', ...player }]],
  ['https://v.vn/practices/9', 'Tự luyện', 'practice link not found'],
  ['https://v.vn/practices/problem', 'Tự luyện', 'practice link not found'],
  ['https://v.vn/practices/C9/TOAN/problem', 'Tự luyện', 'practice link not found'],
  [
    'https://www.youtube.com/watch?v=one&list=x&v=two&t=3',
    'Bài giảng',
    ['YouTubeVideo', { videoId: 'two' }],
  ],
  ['https://www.youtube.com/embed/one', 'Bài giảng', 'youtube url not found'],
  [
    'https://drive.google.com/file/d/1',
    'Tài liệu',
    ['GoogleDrive', { url: 'https://drive.google.com/file/d/1' }],
  ],
  ['https://vimeo.com/1', 'Video', ['Vimeo', { url: 'https://vimeo.com/1' }]],
])('%s is a "%s"', async (url, title, target) => {
  await show({ url, data: piecesOf(url), marketing_title: 'Chương 1' });
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.getByText('Chương 1')).toBeOnTheScreen();
  await press('Đi tới');
  expect(jest.mocked(navigate).mock.calls).toEqual(typeof target === 'string' ? [] : [target]);
  expect(jest.mocked(showAlert).mock.calls).toEqual(
    typeof target === 'string' ? [['Woops', target]] : [],
  );
  expect(screen.queryByText(title)).toBeNull();
  expect(onReactive).not.toHaveBeenCalled();
});

test('a web page opens outside the app, once the card has closed', async () => {
  await show({ url: 'https://example.vn/a', data: null, marketing_title: '' });
  expect(screen.getByText('Link trang web')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Đi tới' })).toBeNull();
  await userEvent.press(screen.getByText('https://example.vn/a'));
  expect(openAddress).toHaveBeenCalledWith('https://example.vn/a');
  expect(onReactive).toHaveBeenCalledTimes(1);
});

test('a page that opens in the app names its site, whatever its address pretends', async () => {
  await show({ url: 'https://drive.google.com@thi-thu.example/a?b=drive.google.com' });
  expect(screen.getByText('thi-thu.example')).toBeOnTheScreen();
});

test('an address without pieces says that it leads nowhere', async () => {
  await show({ url: 'https://short.vn/tests/step/1', data: null });
  await press('Đi tới');
  expect(showAlert).toHaveBeenCalledWith('Woops', 'test link not found');
});

test('"Bỏ qua" closes the card and tells who showed it', async () => {
  await show({ url: 'https://v.vn/tests/step/9' });
  await press('Bỏ qua');
  expect(screen.queryByText('Kiểm tra')).toBeNull();
  expect(onReactive).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});
