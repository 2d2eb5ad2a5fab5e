import { memo } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = Pick<ViewProps, 'style' | 'children'>;

export const Row = ({ style, children }: Props) => (
  <View style={[{ flexDirection: 'row' }, style]}>{children}</View>
);

/** Redrawn only for another style or content. Public, unused here. */
export const MemoRow = memo(Row);
