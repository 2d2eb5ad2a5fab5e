import { ActivityIndicator, StyleSheet, View } from 'react-native';

export const Waiting = () => (
  <View style={styles.view}>
    <ActivityIndicator size="large" color="#009900" />
  </View>
);

const styles = StyleSheet.create({
  view: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
