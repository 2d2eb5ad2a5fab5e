import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { HeaderNavigationUI } from '@/shared/widgets/HeaderNavigationUI';

/** The frame of all screens of spoken English with marks. */
export const SpeakingScreen = ({ children }: { children: ReactNode }) => {
  const { top } = useSafeAreaInsets();
  const navigation = useScreenNavigation();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderNavigationUI title="Speaking AI" tintColor={COLORS.WHITE} navigation={navigation} />
      <View style={styles.body}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1, backgroundColor: COLORS.WHITE },
});
