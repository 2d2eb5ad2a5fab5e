import { TextInput, type TextInputProps } from 'react-native';
import { isBrowser } from '@/platform/device-info';

/** Phones let such a field grow by themselves; browsers have to be told. */
const growing: object | undefined = isBrowser ? { fieldSizing: 'content' } : undefined;

/** For several lines: as high as what stands in it, within the limits of its style. */
export const GrowingInput = ({ style, ...props }: TextInputProps) => (
  <TextInput multiline rows={growing && 1} style={[style, growing]} {...props} />
);
