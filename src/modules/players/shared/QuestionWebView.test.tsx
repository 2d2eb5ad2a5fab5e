import { act, render, screen } from '@testing-library/react-native';
import { TypeAnswer, TypeApp } from '@/shared/constants/playerEnums';
import { encodeEvent } from '@/shared/messages/codec';
import { TestQuestionWebView } from './QuestionWebView';

jest.mock('react-native-webview', () => {
  const { View } = require('react-native');
  return { WebView: (props: object) => <View {...props} /> };
});

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const page = () => screen.getByTestId('question-page').props;

test('a page that the phone has ended comes back with what was written last', async () => {
  const first = { stepId: 1, typeAnswer: TypeAnswer.TextOption };
  const draw = (question: object) => (
    <TestQuestionWebView currentQuestion={question} typeApp={TypeApp.Velmora} />
  );
  const { rerender } = await render(draw(first));
  const { html } = page().source;
  const data = encodeEvent('SendAnswer', { dataOptionText: ['Bài làm'], imageAnswer: [] });
  await act(async () => page().onMessage({ nativeEvent: { data } }));
  expect(page().source.html).toBe(html);
  await act(async () => page().onRenderProcessGone());
  expect(page().source.html).toContain('>Bài làm</textarea>');

  await rerender(draw({ ...first, stepId: 2 }));
  await act(async () => page().onRenderProcessGone());
  expect(page().source.html).not.toContain('Bài làm');
});
