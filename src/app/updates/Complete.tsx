import { Image, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { restartWithUpdate } from '@/shared/updates';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';

const TICK = require('@/asserts/icon/icon_updated.png');

export const Complete = () => (
  <View style={styles.content}>
    <Image source={TICK} />
    <Text style={styles.text}>Ứng dụng đã được cập nhật</Text>
    <ButtonSquare
      title="OK"
      containerStyle={styles.button}
      onPress={() => void restartWithUpdate().catch(() => undefined)}
    />
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingBottom: 10 },
  text: textStyle('bold', RFFonsize(15), COLORS.GREEN),
  button: { width: 150 },
});
