import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { platformName } from '@/platform/device-info';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

/** Gives a busy server a moment before it is asked again. */
const WAIT = platformName === 'ios' ? 10_000 : 1_000;

/** Shown when the subjects could not be loaded. */
export const ReloadPanel = ({ onPress }: { onPress: () => void }) => {
  const colors = useColors();
  const [loading, setLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  if (loading) {
    return (
      <View style={styles.busy}>
        <ActivityIndicator aria-label="Đang tải" color={colors.text} />
      </View>
    );
  }

  const press = () => {
    clearTimeout(timer.current);
    setLoading(true);
    timer.current = setTimeout(() => {
      setLoading(false);
      onPress();
    }, WAIT);
  };
  return (
    <View style={styles.panel}>
      <Image source={require('@/asserts/images/no_data.png')} />
      <Pressable role="button" hitSlop={12} onPress={press}>
        <Text style={[styles.text, { color: colors.text }]}>Tải lại dữ liệu</Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  busy: { height: 100, alignItems: 'center', justifyContent: 'center' },
  panel: { alignItems: 'center', gap: 16, marginTop: 100 },
  text: { ...textStyle('bold', RFFonsize(16)), textDecorationLine: 'underline' },
});
