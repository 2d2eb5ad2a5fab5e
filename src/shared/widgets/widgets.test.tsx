import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Globals } from '@/shared/globals';
import { WithColors } from '@/shared/testing/WithColors';
import { Avatar } from './Avatar';
import { ButtonSquare } from './ButtonSquare';
import { FadeInView } from './FadeInView';
import { FormTextInput } from './FormTextInput';
import { HeaderBack } from './HeaderBack';
import { HeaderMenu } from './HeaderMenu';
import { LinearProgress } from './LinearProgress';
import { LoadingButton } from './LoadingButton';
import { MainHeader } from './MainHeader';
import * as motion from './motion';
import { QuestionSkeleton } from './QuestionSkeleton';
import { RippleButtonAnim } from './RippleButtonAnim';
import { RippleTouchable } from './RippleTouchable';
import { ScreenCallbacks } from './ScreenCallbacks';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const draw = (element: ReactElement) => render(element, { wrapper: WithColors });
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));
const goBack = jest.fn();
const navigation = { goBack };

beforeEach(() => goBack.mockClear());

test('a header whose screen decides about going back never leaves by itself', async () => {
  const decide = jest.fn();
  await draw(<MainHeader back callBack onPressItem={decide} navigation={navigation} />);
  await press('Quay lại');
  expect(decide.mock.calls).toEqual([[]]);
  expect(goBack).not.toHaveBeenCalled();
});

test('the menu header keeps its drawing but always reaches the newest functions', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const data = [
    { name: 'Toán', id: 1 },
    { title: 'Vật lí', id: 2 },
  ];
  await draw(<HeaderMenu title="Môn học" isBack data={data} onPress={first} bgColor="red" />);
  await screen.rerender(
    <HeaderMenu title="Môn học" isBack data={data} onPress={second} navigation={navigation} />,
  );
  await press('Mở danh sách');
  await userEvent.press(screen.getByRole('menuitem', { name: 'Vật lí' }));
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([[data[1]]]);
  expect(screen.queryByRole('menuitem')).toBeNull();

  const order: string[] = [];
  goBack.mockImplementationOnce(() => order.push('back'));
  ScreenCallbacks.updateCategory = () => order.push('reload');
  await press('Quay lại');
  expect(order).toEqual(['reload', 'back']);
});

test("the laboratory's drop-down tells the position of the chosen subject", async () => {
  const search = jest.fn();
  Globals.searchLaborary = search;
  await draw(<HeaderBack dropfilter dataDropdown={['Tất cả', 'Vật lí', 'Hóa học']} />);
  await userEvent.press(screen.getByRole('combobox', { name: /Tất cả/ }));
  await userEvent.press(screen.getByRole('menuitem', { name: 'Hóa học' }));
  expect(search.mock.calls).toEqual([[2]]);
  expect(screen.getByRole('combobox', { name: /Hóa học/ })).toBeOnTheScreen();
});

test('busy and disabled buttons take no taps', async () => {
  const act = jest.fn();
  await draw(
    <>
      <ButtonSquare title="Nộp bài" isLoading onPress={act} />
      <LoadingButton title="Đăng nhập" loading onPress={act} />
      <RippleTouchable disabled onPress={act}>
        <Text>Mở</Text>
      </RippleTouchable>
    </>,
  );
  await press('Nộp bài');
  await press('Mở');
  expect(screen.queryByText(/Nộp bài|Đăng nhập/)).toBeNull();
  expect(act).not.toHaveBeenCalled();
});

test('every tap on a pulsing button acts once', async () => {
  const start = jest.fn();
  await draw(
    <RippleButtonAnim onPress={start}>
      <Text>Bắt đầu</Text>
    </RippleButtonAnim>,
  );
  await press('Bắt đầu');
  await press('Bắt đầu');
  await waitFor(() => expect(start).toHaveBeenCalledTimes(2));
});

test('an avatar whose picture fails shows the first letter from then on', async () => {
  await draw(<Avatar avatar="//velmora.test/a.png" text="Ánh" />);
  expect(screen.queryByText('Á')).toBeNull();
  await fireEvent(screen.getByLabelText('Ánh'), 'error');
  expect(screen.getByText('Á')).toBeOnTheScreen();
  await screen.rerender(<Avatar avatar="no-avatar" text=" Bình" />);
  expect(screen.getByText('B')).toBeOnTheScreen();
});

test('a loaded question lies free: its skeleton is empty and behind it', async () => {
  await draw(<QuestionSkeleton visible={false} />);
  expect(screen.getByRole('progressbar')).toHaveStyle({ zIndex: 2 });
  await screen.rerender(<QuestionSkeleton visible />);
  expect(screen.root).toHaveStyle({ zIndex: -1 });
  expect(screen.root?.children).toEqual([]);
});

test.each([
  [undefined, 0],
  [Number.NaN, 0],
  [42.4, 42],
  [130, 100],
])('progress %s fills %d per cent', async (progress, filled) => {
  await draw(<LinearProgress progress={progress} style={{ opacity: 1 }} />);
  const bar = screen.getByRole('progressbar');
  expect(bar).toHaveAccessibilityValue({ now: filled });
  expect(bar).toHaveStyle({ opacity: 0.7 });
});

test('what enters is there at once for a user who wants less movement', async () => {
  // The system answers after the widget was made.
  jest.spyOn(motion, 'isMotionReduced').mockReturnValueOnce(false).mockReturnValue(true);
  await draw(
    <FadeInView>
      <Text>Môn học</Text>
    </FadeInView>,
  );
  expect(screen.getByText('Môn học').parent).toHaveStyle({ opacity: 1 });
});

test('each focus lays a field out anew, which wakes Android’s password keeper', async () => {
  const onFocus = jest.fn();
  await draw(<FormTextInput label="Mật khẩu" onFocus={onFocus} />);
  const field = screen.getByLabelText('Mật khẩu');
  const room = () => StyleSheet.flatten(field.props.style).paddingRight;
  const before = room();
  for (const turn of [1, 2]) {
    await fireEvent(field, 'focus');
    expect([room() === before, onFocus.mock.calls.length]).toEqual([false, turn]);
    await fireEvent(field, 'blur');
    expect(room()).toBe(before);
  }
});
