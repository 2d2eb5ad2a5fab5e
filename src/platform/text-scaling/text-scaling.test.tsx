import './at-start';
import { render, screen } from '@testing-library/react-native';
import { type ComponentRef, createRef } from 'react';
import { Animated, Text, TextInput } from 'react-native';
import Reanimated from 'react-native-reanimated';

const MovingText = Reanimated.Text;

test.each([
  ['Text', <Text key="1">chữ</Text>],
  ['Animated.Text', <Animated.Text key="2">chữ</Animated.Text>],
  ['the Text of an animation package', <MovingText key="3">chữ</MovingText>],
  ['TextInput', <TextInput key="4" value="chữ" />],
  [
    'a text whose owner says undefined',
    <Text key="5" allowFontScaling={undefined}>
      chữ
    </Text>,
  ],
])('%s keeps its size', async (_, element) => {
  await render(element);
  const host = screen.queryByText('chữ') ?? screen.getByDisplayValue('chữ');
  expect(host.props.allowFontScaling).toBe(false);
});

test('refs and statics still reach the real components', async () => {
  const text = createRef<ComponentRef<typeof Text>>();
  const input = createRef<ComponentRef<typeof TextInput>>();
  await render(
    <>
      <Text ref={text}>chữ</Text>
      <TextInput ref={input} />
    </>,
  );
  expect(text.current?.measure).toEqual(expect.any(Function));
  expect(input.current?.focus).toEqual(expect.any(Function));
  expect(TextInput.State.currentlyFocusedInput).toEqual(expect.any(Function));
});
