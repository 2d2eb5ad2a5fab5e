import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { tokenWith } from '@/shared/testing/token';
import { ScreenCallbacks } from '@/shared/widgets/ScreenCallbacks';
import { CompetitionTestList } from '..';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const token = tokenWith();
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const tests = (from: number, count: number) =>
  Array.from({ length: count }, (_, place) => ({
    testId: `t${from + place}`,
    title: `Đề ${from + place}`,
  }));
const more = () => screen.queryByRole('button', { name: 'Xem thêm' });

test('grows until a page is empty; a page that fails keeps list and arrow', async () => {
  const server: Record<string, unknown> = { 'detail/amc/null/0': { data: tests(0, 10) } };
  const asked = playServer(server);
  const itemData = { testCategoryId: 'amc', data: tests(90, 12) };
  await renderScreen(CompetitionTestList, { token, params: { title: 'AMC', itemData } });
  await screen.findByText('Đề 0');
  await press('Xem thêm');
  await waitFor(() => expect(asked).toHaveLength(2));
  expect(await screen.findByRole('button', { name: 'Xem thêm' })).toBeTruthy();
  expect(screen.queryByText('Đề 90')).toBeNull();

  server['detail/amc/null/1'] = { data: tests(10, 2) };
  server['detail/amc/null/2'] = { data: [] };
  await press('Xem thêm');
  await waitFor(() => expect(asked).toHaveLength(3));
  await waitFor(() => expect(more()).toBeTruthy());
  await press('Xem thêm');
  await waitFor(() => expect(more()).toBeNull());
  expect(asked.map(line => line.at(-1))).toEqual(['0', '1', '1', '2']);
});

test('shows the tests that came with the route when the category has none to give', async () => {
  const asked = playServer({});
  const itemData = { testCategoryId: '', data: tests(0, 3) };
  await renderScreen(CompetitionTestList, { token, params: { title: 'AMC', itemData } });
  expect(await screen.findByText('Đề 2')).toBeTruthy();
  expect(asked).toEqual([]);
  expect(more()).toBeNull();
  await press('Đề 2');
  expect(await screen.findByText('BẮT ĐẦU')).toBeTruthy();

  const reload = ScreenCallbacks.updateCategory;
  await screen.unmount();
  expect(ScreenCallbacks.updateCategory).not.toBe(reload);
});
