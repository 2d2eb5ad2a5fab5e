import { type ComponentType, createElement } from 'react';
import type { ConfigureTextProps } from './types';

type TextLike = ComponentType<{ allowFontScaling?: boolean }>;

// Statics such as TextInput.State stay reachable, and a ref passes through as any other prop.
const withFixedSize = (Original: TextLike): TextLike =>
  Object.assign(
    (props: { allowFontScaling?: boolean }) =>
      createElement(Original, { ...props, allowFontScaling: props.allowFontScaling ?? false }),
    Original,
  );

const redefine = (owner: object, name: string, component: unknown) =>
  Object.defineProperty(owner, name, { configurable: true, enumerable: true, value: component });

let configured = false;

// React no longer reads defaultProps of function components, so what every module gets when it
// asks react-native for a text is replaced: third-party packages ask there too.
export const configureTextProps: ConfigureTextProps = () => {
  if (configured) return;
  configured = true;
  const reactNative: typeof import('react-native') = require('react-native');
  const text = withFixedSize(reactNative.Text as TextLike);
  redefine(reactNative, 'TextInput', withFixedSize(reactNative.TextInput as unknown as TextLike));
  redefine(reactNative, 'Text', text);
  redefine(reactNative.Animated, 'Text', reactNative.Animated.createAnimatedComponent(text));
};
