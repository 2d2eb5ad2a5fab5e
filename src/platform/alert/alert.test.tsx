// The browser's dialogs: phones have their own.
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { AlertHost, showAlert } from './index.web';

const titles = () => screen.queryAllByText(/^Hộp/).map(title => title.props.children);
const raise = (...alert: Parameters<typeof showAlert>) => act(() => showAlert(...alert));
const press = (label: string) => userEvent.press(screen.getByRole('button', { name: label }));
/** What Escape does: the browser build tells the uppermost modal. */
const pressEscape = async () => {
  const [modal] = screen.container.queryAll(host => host.type === 'Modal').slice(-1);
  if (!modal) throw new Error('No alert is open');
  await fireEvent(modal, 'requestClose');
};

beforeEach(() => render(<AlertHost />));

test('later alerts lie above earlier ones and close alone', async () => {
  const calls: string[] = [];
  await raise('Hộp 1', 'Đã lưu bài');
  await raise('Hộp 2', undefined, [
    { text: 'Huỷ', style: 'cancel', onPress: () => calls.push('Huỷ') },
    { text: 'Nộp', onPress: () => showAlert('Hộp 3') },
  ]);
  expect(titles()).toEqual(['Hộp 1', 'Hộp 2']);

  await press('Nộp');
  expect(titles()).toEqual(['Hộp 1', 'Hộp 3']);
  expect(calls).toEqual([]);
});

test('an alert waits for a host and outlives its removal', async () => {
  await screen.unmount();
  showAlert('Hộp sớm');
  await render(<AlertHost />);
  expect(titles()).toContain('Hộp sớm');
});

test('Escape closes an alert only where it may', async () => {
  const onDismiss = jest.fn();
  const onPress = jest.fn();
  const buttons = [{ text: 'Vâng', onPress }];
  await raise('Hộp phải trả lời', '', buttons, { onDismiss });
  await pressEscape();
  expect(titles()).toContain('Hộp phải trả lời');

  await raise('Hộp bỏ được', '', buttons, { cancelable: true, onDismiss });
  await pressEscape();
  expect(titles()).not.toContain('Hộp bỏ được');
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});
