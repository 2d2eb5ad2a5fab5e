import { Image, StyleSheet, Text, View } from 'react-native';
import { allowRestart, restartApp } from '@/platform/updates';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { persistor } from '../store';

const TICK = require('@/asserts/icon/icon_updated.png');

/** The running script ends without notice: answers that still wait to be written go first. */
const restart = async () => {
  await persistor.flush().catch(() => undefined);
  allowRestart();
  await restartApp();
};

export const Complete = () => (
  <View style={styles.content}>
    <Image source={TICK} />
    <Text style={styles.text}>Ứng dụng đã được cập nhật</Text>
    <ButtonSquare
      title="OK"
      containerStyle={styles.button}
      onPress={() => void restart().catch(() => undefined)}
    />
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingBottom: 10 },
  text: textStyle('bold', RFFonsize(15), COLORS.GREEN),
  button: { width: 150 },
});
