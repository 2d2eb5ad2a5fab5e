import { StyleSheet, View } from 'react-native';
import { useSettled } from './useSettled';

/** Lies over what has just come and takes the second tap, meant for what was there before. */
export const Unsettled = () =>
  !useSettled() && <View collapsable={false} style={StyleSheet.absoluteFill} />;
