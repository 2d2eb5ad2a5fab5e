/*
 * Draws a small round dot, which stays transparent when no colour is given.
 */
import { StyleSheet, View } from 'react-native';

export const PhaseDot = ({ color }: { color?: string }) => (
  <View style={[styles.dot, { backgroundColor: color }]} />
);

const styles = StyleSheet.create({ dot: { width: 10, height: 10, borderRadius: 5, opacity: 0.6 } });
