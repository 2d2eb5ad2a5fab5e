import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

type Props = {
  name?: string;
  color?: string;
  /** Runs before the back step, which doesn't wait for it. */
  backCallback?: () => void;
  rightButton?: ReactNode;
};

/** The light header of classroom pages. Takes the navigation of the screen that holds it. */
export const PageHeader = ({
  name,
  color = 'rgba(43, 65, 130, 1)',
  backCallback,
  rightButton,
}: Props) => {
  const navigation = useNavigation();
  return (
    <View style={styles.bar}>
      <Pressable
        role="button"
        aria-label="Quay lại"
        hitSlop={6}
        onPress={() => {
          backCallback?.();
          navigation.goBack();
        }}
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
      >
        <Image source={images.arrow_left} style={styles.arrow} />
      </Pressable>
      <Text role="heading" style={[styles.title, { color }]}>
        {name}
      </Text>
      <View style={styles.gap} />
      {rightButton}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 15,
  },
  back: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(43, 65, 130, 1)',
  },
  pressed: { opacity: 0.7 },
  arrow: { width: 15, height: 15, tintColor: COLORS.WHITE },
  title: { flexShrink: 1, marginLeft: 10, ...textStyle('bold', 16) },
  gap: { width: 32 },
});
