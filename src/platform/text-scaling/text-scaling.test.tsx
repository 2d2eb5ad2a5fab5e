import { render, screen } from '@testing-library/react-native';
import { type ComponentRef, createElement, createRef, type ReactElement } from 'react';
import { Animated, Text, TextInput } from 'react-native';
import { configureTextProps } from '.';

configureTextProps();
// Takes hold of Text as it loads, so it comes after.
const Reanimated = require('react-native-reanimated').default;

test.each<[string, ReactElement]>([
  ['Text', createElement(Text, {}, 'chữ')],
  ['Animated.Text', createElement(Animated.Text, {}, 'chữ')],
  ['the Text of an animation package', createElement(Reanimated.Text, {}, 'chữ')],
  ['TextInput', createElement(TextInput, { value: 'chữ' })],
  [
    'a text whose owner says undefined',
    createElement(Text, { allowFontScaling: undefined }, 'chữ'),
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
