import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Keyboard, ScrollView } from 'react-native';
import { showAlert } from '@/platform/alert';
import { pickPicture } from '@/platform/pictures';
import { TypeApp } from '@/shared/constants/playerEnums';
import { renderInPlayer } from '../testing/renderInPlayer';
import { WarningModal, type WarningModalHandle } from './WarningModal';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/pictures', () => ({ pickPicture: jest.fn() }));
jest.mock('@/shared/files', () => ({ getBlob: async () => 'bytes' }));

const alerts = jest.mocked(showAlert);
const told = () => alerts.mock.lastCall?.[1];
const answerAlert = () => act(async () => alerts.mock.lastCall?.[2]?.[0]?.onPress?.());
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/** The button takes one press in half a second. */
const unlocked = () => act(() => new Promise<void>(resolve => setTimeout(resolve, 550)));
const field = () => screen.getByPlaceholderText('Nội dung lỗi bạn gặp phải');
const write = (text: string) => fireEvent.changeText(field(), text);

const modal = createRef<WarningModalHandle>();
const open = (questionNumber: number) =>
  act(async () => modal.current?.show({ questionNumber, subjectId: 'TOAN' }));
const show = async (typeApp: TypeApp) => {
  await renderInPlayer(<WarningModal ref={modal} typeApp={typeApp} />);
  await open(12);
};

/** What each service answers: its path's end, then status and body. */
const server = (replies: Record<string, [number, object] | undefined>) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async address => {
    const found = Object.entries(replies).find(([path]) => String(address).includes(path))?.[1];
    if (!found) throw new Error('offline');
    return new Response(JSON.stringify(found[1]), { status: found[0] });
  });
const sent = () =>
  jest
    .mocked(fetch)
    .mock.calls.map(([address, { method = 'GET', body } = {}]) => [
      method,
      String(address).replace(/^.*?\/(?=api|photo)|\?.*/g, ''),
      body,
    ]);

const ACCEPTED: [number, object] = [200, { status: 200 }];
const DESCRIPTION = 'Đáp án B cũng đúng';
const report = (changes: object) => ({
  contentReport: DESCRIPTION,
  error: 0,
  linkImg: '',
  gradeId: 'C9',
  numberQuestion: 12,
  subjectId: 'TOAN',
  ...changes,
});

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['', 'Mô tả không được để trống'],
  [' \n\t'.repeat(6), 'Mô tả không được để trống'],
  ['11 ký tự ở đ', undefined],
  ['11 ký tự ở', 'Mô tả phải bao gồm ít nhất 12 kí tự'],
  [`a${' '.repeat(11)}`, undefined],
])('the description %j: %s', async (text, fault) => {
  server({ report: ACCEPTED });
  await show(TypeApp.Velmora);
  await write(text);
  await press('Gửi ngay');
  await waitFor(() => expect(told()).toBe(fault ?? 'Gửi báo lỗi thành công'));
  expect(sent()).toHaveLength(fault ? 0 : 1);
});

test('the kind of fault is asked for before the description', async () => {
  await show(TypeApp.Velmora);
  const choose = async (label: string) => {
    await userEvent.press(screen.getByRole('combobox'));
    await userEvent.press(screen.getByRole('menuitem', { name: label }));
  };
  await choose('--- Phân Loại lỗi ---');
  await press('Gửi ngay');
  expect(told()).toBe('Bạn chưa chọn kiểu lỗi !');

  server({ report: ACCEPTED });
  await choose('Hình ảnh sai');
  await write(DESCRIPTION);
  await unlocked();
  await press('Gửi ngay');
  await waitFor(() => expect(sent()).toHaveLength(1));
  expect(JSON.parse(String(sent()[0]?.[2]))).toEqual(report({ error: 2 }));
});

test('a report stays written until it is accepted, and the next one begins empty', async () => {
  const road: [Record<string, [number, object] | undefined>, string][] = [
    [{}, 'Đã có lỗi xảy ra'],
    [{ report: [200, { status: 400, msg: 'Câu hỏi đã được sửa' }] }, 'Câu hỏi đã được sửa'],
    [{ report: ACCEPTED }, 'Gửi báo lỗi thành công'],
  ];
  await show(TypeApp.Velmora);
  await write(DESCRIPTION);
  for (const [replies, text] of road) {
    server(replies);
    await unlocked();
    await press('Gửi ngay');
    await waitFor(() => expect(told()).toBe(text));
    expect(screen.queryByRole('progressbar')).toBeNull();
    expect(field()).toHaveDisplayValue(DESCRIPTION);
    await answerAlert();
  }
  expect(screen.queryByRole('button')).toBeNull();
  await open(13);
  expect(field()).toHaveDisplayValue('');
});

test('on a line that hangs the form can be closed, and says nothing later', async () => {
  let answer = (_: Response) => {};
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
  await show(TypeApp.Velmora);
  await write(DESCRIPTION);
  await press('Gửi ngay');
  const [, close] = screen.getAllByRole('button', { name: 'Đóng' });
  if (close) await fireEvent.press(close);
  expect(screen.queryByRole('button')).toBeNull();
  await act(async () => answer(new Response('{"status":200}')));
  expect(told()).toBeUndefined();
});

const upload: [number, object] = [
  200,
  { preSignedUrl: 'https://store.test/photo', urlFile: 'https://files.test/1.jpg' },
];
const ADDRESS = 'api/question/pre-signed-url/report/12';

test.each<[string, Record<string, [number, object] | undefined>, string | undefined, string[]]>([
  [
    'goes before the report',
    { 'pre-signed': upload, photo: [200, {}], 'question/report': ACCEPTED },
    'Gửi báo lỗi thành công',
    [ADDRESS, 'photo', 'api/question/report'],
  ],
  ['without an address', {}, 'Đã có lỗi xảy ra, thử lại sau!', [ADDRESS]],
  [
    'that the storage refuses',
    { 'pre-signed': upload, photo: [403, {}] },
    'Đã có lỗi xảy ra, thử lại sau!',
    [ADDRESS, 'photo'],
  ],
  ['lost on its way', { 'pre-signed': upload }, undefined, [ADDRESS, 'photo']],
])('a photo %s', async (_, replies, text, paths) => {
  server(replies);
  jest.mocked(pickPicture).mockResolvedValueOnce({ uri: 'file:///1.jpg', width: 3, height: 4 });
  await show(TypeApp.Corvane);
  await press('Chụp ảnh lỗi');
  // Thinking better of another one keeps the first.
  jest.mocked(pickPicture).mockRejectedValueOnce(new Error('cancelled'));
  await press('Chọn ảnh khác');
  await write(DESCRIPTION);
  await press('GỬI');
  await waitFor(() => expect(sent().map(([, path]) => path)).toEqual(paths));
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(told()).toBe(text);
  if (paths.length < 3) return;
  expect(sent()[1]).toEqual(['PUT', 'photo', 'bytes']);
  expect(JSON.parse(String(sent()[2]?.[2]))).toEqual(
    report({ linkImg: 'https://files.test/1.jpg' }),
  );
});

test('a report goes out though its form is closed while the photo is on its way', async () => {
  const line = server({ 'pre-signed': upload, photo: [200, {}], 'question/report': ACCEPTED });
  const answer = line.getMockImplementation();
  let arrive = () => {};
  line.mockImplementationOnce(async (...request) => {
    await new Promise<void>(resolve => (arrive = resolve));
    return answer?.(...request) as Promise<Response>;
  });
  jest.mocked(pickPicture).mockResolvedValueOnce({ uri: 'file:///1.jpg', width: 3, height: 4 });
  await show(TypeApp.Corvane);
  await press('Chụp ảnh lỗi');
  await write(DESCRIPTION);
  await press('GỬI');
  await act(async () => modal.current?.hide());
  await act(async () => arrive());
  await waitFor(() => expect(sent()).toHaveLength(3));
});

test('the photo form sends the code of the chosen label', async () => {
  server({ report: ACCEPTED });
  await show(TypeApp.Kids);
  await userEvent.press(screen.getByRole('combobox'));
  await userEvent.press(screen.getByRole('menuitem', { name: 'Hình ảnh bị lỗi' }));
  await write(DESCRIPTION);
  await press('GỬI');
  await waitFor(() => expect(told()).toBe('Gửi báo lỗi thành công'));
  expect(JSON.parse(String(sent()[0]?.[2]))).toEqual(report({ error: 2 }));
});

test('an iPhone’s keyboard covers neither the description nor the button under it', async () => {
  const toEnd = jest.spyOn(ScrollView.prototype, 'scrollToEnd');
  const listen = jest.spyOn(Keyboard, 'addListener');
  const turnKeyboard = (event: string) =>
    act(async () => {
      for (const [name, hear] of listen.mock.calls) if (name === event) hear({} as never);
    });
  await show(TypeApp.Kids);
  await turnKeyboard('keyboardDidShow');
  expect(toEnd).not.toHaveBeenCalled();
  await fireEvent(field(), 'focus');
  expect(toEnd).toHaveBeenCalledTimes(1);
  await turnKeyboard('keyboardDidHide');
  await turnKeyboard('keyboardDidShow');
  expect(toEnd).toHaveBeenCalledTimes(2);
});
