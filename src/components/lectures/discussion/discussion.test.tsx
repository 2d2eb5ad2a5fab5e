import { act, fireEvent, screen } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { tokenWith } from '@/shared/testing/token';
import { delay } from '@/shared/time';
import { TopicDiscussionModal } from './TopicDiscussionModal';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const topic = { id: 't', title: 'Ôn thi' };
const Discussion = () => <TopicDiscussionModal topic={topic} closeModal={() => {}} />;

test.each([
  ['is empty', { status: 1, data: [], totalRecords: 0 }],
  ['does not come', 500],
])('a discussion that %s is asked for once, however long it stays open', async (_what, reply) => {
  let answer = () => {};
  const late = new Promise(resolve => {
    answer = () => resolve(reply);
  });
  const asked = playServer({ 'comments/list': late });
  await renderScreen(Discussion, { token: tokenWith() });
  let list = screen.getByLabelText('Đang tải').parent;
  while (list && !list.props.onContentSizeChange) list = list.parent;
  if (!list) throw new Error('No list');
  await fireEvent(list, 'layout', { nativeEvent: { layout: { width: 300, height: 600 } } });
  await act(async () => answer());
  // A phone tells the list how high it is, with a spinner and without.
  for (const height of [30, 10, 30, 10]) {
    await fireEvent(list, 'contentSizeChange', 300, height);
    await act(() => delay(10));
  }
  expect(asked).toHaveLength(1);
});
