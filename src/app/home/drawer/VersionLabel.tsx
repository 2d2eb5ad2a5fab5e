import { StyleSheet, Text } from 'react-native';
import { appVersionName } from '@/platform/device-info';
import { useColors } from '@/shared/theme/colorMode';

export const VersionLabel = () => (
  <Text style={[styles.text, { backgroundColor: useColors().background }]}>
    Version : {appVersionName}
  </Text>
);

const styles = StyleSheet.create({
  text: {
    padding: 10,
    fontFamily: 'Nunito-Regular',
    fontSize: 12,
    color: 'gray',
    textAlign: 'center',
  },
});
