import type { ConfigureTextProps } from './types';

// Browsers zoom a page as a whole, so nothing shifts.
export const configureTextProps: ConfigureTextProps = () => {};
