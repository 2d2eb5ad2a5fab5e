import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { downloadFile as download } from '@/platform/downloads';
import type { WebViewProps } from '@/platform/web-view';
import { ERROR_TEXT } from '@/shared/alerts';
import { tokenWith } from '@/shared/testing/token';
import { playServer, renderScreen } from '../testing/renderScreen';
import { CourseWareDocument } from './CourseWareDocument';
import { DocumentCardList } from './DocumentCardList';
import { DocumentList } from './DocumentList';
import { downloadFile } from './downloadFile';
import { FileType } from './kinds';
import { ViewDocumentCourseWare } from './ViewDocumentCourseWare';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/downloads', () => ({ downloadFile: jest.fn() }));
const mockReload = jest.fn();
let mockPage: WebViewProps;
jest.mock('@/platform/web-view', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    (props.ref as { current: object }).current = { reload: mockReload };
    return null;
  },
}));

const token = tokenWith();
const downloads = jest.mocked(download);
const alerts = () => jest.mocked(showAlert).mock.calls.map(([title, text]) => title + text);
beforeEach(() => {
  jest.clearAllMocks();
  downloads.mockResolvedValue('saved');
});

const paper = (name: string, typeFile: number, timeAssign = 1_767_000_000) => ({
  _id: `file-${name}`,
  id: name,
  name,
  typeFile,
  timeAssign,
  userAssign: 'Cô Hà',
});
const signed = {
  status: 1,
  data: {
    preSignedUrl: 'https://kho.test/a b.pdf?x=1&Signature=2',
    fileName: 'Đề.pdf',
    contentType: 'application/pdf',
  },
};
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

test.each([
  ['Bài tập: phần 2 (mới).docx', 'application/pdf', 'file-Bài tập phần 2 mớidocx.pdf', /pdf/],
  ['../a\\b_c', 'image/svg+xml', 'file-abc.svg', /svg/],
  ['Ghi chú', 'text/plain', 'file-Ghi chú.textplain', undefined],
  ['Đề số 1.DOCX', 'application/octet-stream', 'file-Đề số 1DOCX.DOCX', /word/],
  ['Bài nghe.MP3', null, 'file-Bài ngheMP3.MP3', undefined],
])('%s is kept as %s says', async (name, type, file, opensAs) => {
  await downloadFile({ link: 'https://kho.test/x', name, type });
  const opened = opensAs && expect.stringMatching(opensAs);
  expect(downloads).toHaveBeenCalledWith(expect.objectContaining({ name: file, type: opened }));
  expect(alerts()).toEqual(['Tải xuống thành công']);
});

test.each([
  [async () => 'failed' as const, ['Tải xuống không thành công']],
  [async () => 'cancelled' as const, []],
  [() => Promise.reject(new Error('no permission')), ['Đã có lỗi xảy ra!']],
])('a download that ends otherwise is called so', async (outcome, told) => {
  downloads.mockImplementation(outcome);
  const onEnd = jest.fn();
  await downloadFile({ link: 'https://kho.test/x', onEnd });
  expect(alerts()).toEqual(told);
  expect(onEnd).toHaveBeenCalledTimes(told.length ? 0 : 1);
});

test('each kind of paper can be kept, read, or both', async () => {
  const data = [
    paper('đề', FileType.PDF),
    paper('ảnh', FileType.PNG),
    paper('trang', FileType.URL),
    paper('lạ', 99),
  ];
  const asked = playServer({ 'signed-url': signed });
  const { opened } = await renderScreen(() => <DocumentList data={data} />, { token });
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Tải về đề',
    'Xem đề',
    'Tải về ảnh',
    'Xem trang',
    'Tải về lạ',
    'Xem lạ',
  ]);
  await press('Xem đề');
  await press('Xem trang');
  expect(opened).toEqual([
    ['ViewDocumentCourseWare', { item: data[0] }],
    ['DigitalDocument', { item: data[2], type: false }],
  ]);
  await press('Tải về ảnh');
  await waitFor(() => expect(alerts()).toEqual(['Tải xuống thành công']));
  expect(asked).toHaveLength(1);
  expect(downloads.mock.calls[0]?.[0]).toMatchObject({
    address: signed.data.preSignedUrl,
    headers: { Host: expect.any(String) },
  });
});

test('an address that does not come is told, also when an error page has the reply', async () => {
  const replies: Record<string, unknown> = {};
  playServer(replies);
  await renderScreen(() => <DocumentList data={[paper('đề', FileType.PDF)]} />, { token });
  await press('Tải về đề');
  await waitFor(() => expect(alerts()).toEqual([`Thông báo${ERROR_TEXT}`]));
  replies['signed-url'] = 500;
  await press('Tải về đề');
  await waitFor(() => expect(alerts()).toHaveLength(2));
  expect(downloads).not.toHaveBeenCalled();
});

test('an impatient pupil gets a paper once, and again when it has come', async () => {
  let arrive = (_outcome: 'saved') => {};
  downloads.mockReturnValueOnce(
    new Promise(resolve => {
      arrive = resolve;
    }),
  );
  playServer({ 'signed-url': { data: { ...signed.data, fileName: null, contentType: null } } });
  await renderScreen(() => <DocumentList data={[paper('đề', FileType.PDF)]} />, { token });
  await press('Tải về đề');
  await press('Tải về đề');
  await waitFor(() => expect(downloads).toHaveBeenCalledTimes(1));
  await act(async () => arrive('saved'));
  expect(downloads).toHaveBeenCalledTimes(1);
  await press('Tải về đề');
  await waitFor(() => expect(downloads).toHaveBeenCalledTimes(2));
});

test('cards come newest first and leave the list as it was', async () => {
  const data = Object.freeze([paper('cũ', 0, 1), paper('mới', 13, 3), paper('giữa', 9, 2)]);
  const { opened } = await renderScreen(() => <DocumentCardList data={data} />, { token });
  expect(screen.getAllByText(/^(cũ|mới|giữa)$/).map(({ props }) => props.children)).toEqual([
    'mới',
    'giữa',
    'cũ',
  ]);
  expect(screen.getAllByRole('button', { name: /^Tải về$/ })).toHaveLength(1);
  await userEvent.press(screen.getByText('cũ'));
  expect(opened).toEqual([]);
});

test('a card of a class opens the viewer, for a picture too; its button keeps it', async () => {
  const document = [paper('ảnh', FileType.PNG)];
  playServer({
    'document-folder/document/TOAN': { status: 1, data: { className: 'Toán 9A1', document } },
    'signed-url': signed,
  });
  const { opened } = await renderScreen(CourseWareDocument, { token, params: { id: 'TOAN' } });
  expect(await screen.findByText('Tài liệu học liệu số Toán 9A1')).toBeTruthy();
  await press('Tải về');
  await waitFor(() => expect(downloads).toHaveBeenCalledTimes(1));
  expect(opened).toEqual([]);
  await userEvent.press(screen.getByText('ảnh'));
  expect(opened).toEqual([['ViewDocumentCourseWare', { item: document[0] }]]);
});

test('the viewer gets the whole signed address; a blank page loads again, ever more slowly', async () => {
  playServer({ 'signed-url': signed });
  await renderScreen(ViewDocumentCourseWare, { token, params: { item: paper('đề', 0) } });
  await waitFor(() => expect(mockPage).toBeDefined());
  const { uri } = mockPage.source as { uri: string };
  expect(new URL(uri).searchParams.get('url')).toBe(signed.data.preSignedUrl);
  expect(new URL(uri).searchParams.get('embedded')).toBe('true');

  jest.useFakeTimers();
  const blank = async (time: number) => {
    await act(async () => mockPage.onLoadEnd?.(''));
    await act(async () => jest.advanceTimersByTime(time));
    return mockReload.mock.calls.length;
  };
  expect(await blank(0)).toBe(1);
  expect(await blank(1_000)).toBe(1);
  await act(async () => jest.advanceTimersByTime(1_000));
  expect(mockReload).toHaveBeenCalledTimes(2);
  expect(await blank(3_000)).toBe(2);
  await act(async () => mockPage.onLoadEnd?.('đề.pdf'));
  jest.useRealTimers();
});

test('a signed address soon lapses: a later download and a page begun again get another one', async () => {
  const at = (round: number) => `https://kho.test/a.pdf?round=${round}`;
  const replies: Record<string, unknown> = {};
  const sign = (round: number) => {
    replies['signed-url'] = { data: { ...signed.data, preSignedUrl: at(round) } };
  };
  const shown = () => new URL((mockPage.source as { uri: string }).uri).searchParams.get('url');
  sign(1);
  playServer(replies);
  await renderScreen(ViewDocumentCourseWare, { token, params: { item: paper('đề', 0) } });
  await waitFor(() => expect(shown()).toBe(at(1)));
  sign(2);
  await press('Tải về');
  await waitFor(() => expect(downloads).toHaveBeenCalledTimes(1));
  expect(downloads.mock.calls[0]?.[0].address).toBe(at(2));
  expect(shown()).toBe(at(1));

  // The phone has ended the page, and the line isn't there yet.
  replies['signed-url'] = 500;
  await act(async () => mockPage.onRestart?.());
  sign(3);
  await press('Tải lại dữ liệu');
  await waitFor(() => expect(shown()).toBe(at(3)));
});
