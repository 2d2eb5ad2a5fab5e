import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { Accordion, useAccordion } from './Accordion';

const topics = ['Đại số', 'Hình học', 'Tài liệu'];
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/** The sections whose content is there, and nothing else of a closed one. */
const shows = (...names: string[]) =>
  waitFor(() =>
    expect(screen.queryAllByText(/^Bài học/).map(({ props }) => props.children)).toEqual(
      names.map(name => `Bài học ${name}`),
    ),
  );

const draw = (props: { several?: boolean; prepare?: (topic: string) => unknown } = {}) =>
  render(
    <Accordion
      data={topics}
      renderHeader={({ item, isWaiting }) => <Text>{isWaiting ? `${item}…` : item}</Text>}
      renderContent={({ item }) => <Text>{`Bài học ${item}`}</Text>}
      {...props}
    />,
  );

test.each([
  [false, ['Hình học']],
  [true, ['Đại số', 'Hình học']],
])('several sections open: %s', async (several, open) => {
  await draw({ several });
  await shows();
  await press('Đại số');
  await shows('Đại số');
  await press('Hình học');
  await shows(...open);
  await press('Hình học');
  await shows(...open.slice(0, -1));
});

const opened = jest.fn();
const Topics = ({ data }: { data: string[] }) => {
  const renderItem = useAccordion<string>(
    {
      renderHeader: ({ item }) => <Text>{item}</Text>,
      renderContent: ({ item }) => <Text>{`Bài học ${item}`}</Text>,
      onOpen: opened,
    },
    data,
  );
  return <FlatList data={data} renderItem={renderItem} />;
};

test('a list hears of what has unfolded, and another one closes it', async () => {
  await render(<Topics data={topics} />);
  await press('Tài liệu');
  await waitFor(() => expect(opened.mock.calls).toEqual([[2]]));
  await screen.rerender(<Topics data={['Số học', 'Đồ thị', 'Ôn tập']} />);
  await shows();
});

test('a section waits for its content, and gives way to the one that is tapped next', async () => {
  const loads: Record<string, PromiseWithResolvers<void>> = {};
  const prepare = (topic: string) => {
    // Leads elsewhere instead.
    if (topic === 'Tài liệu') return false;
    loads[topic] = Promise.withResolvers<void>();
    return loads[topic].promise;
  };
  await draw({ prepare });
  await press('Tài liệu');
  await press('Đại số');
  expect(screen.getByText('Đại số…')).toBeOnTheScreen();
  await press('Hình học');
  await act(async () => loads['Đại số']?.resolve());
  await shows();
  await act(async () => loads['Hình học']?.resolve());
  await shows('Hình học');

  await press('Đại số');
  await act(async () => loads['Đại số']?.reject(new Error('Network request failed')));
  await shows('Hình học');
  expect(screen.getByText('Đại số')).toBeOnTheScreen();
});
