import { type DimensionValue, View } from 'react-native';

export const SizeBox = (size: { width?: DimensionValue; height?: DimensionValue }) => (
  <View style={{ width: size.width, height: size.height }} />
);
