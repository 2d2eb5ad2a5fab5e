/*
 * Shows the installed version in small grey centred type, on the background of the current colour
 * mode, at the foot of the drawer menu.
 */
import { StyleSheet, Text } from 'react-native';
import { appVersionName } from '@/platform/device-info';
import { useColors } from '@/shared/theme/colorMode';
import { textStyle } from '@/shared/theme/text';

export const VersionLabel = () => (
  <Text style={[styles.text, { backgroundColor: useColors().background }]}>
    Version : {appVersionName}
  </Text>
);

const styles = StyleSheet.create({
  text: { padding: 10, ...textStyle('regular', 12, 'gray'), textAlign: 'center' },
});
