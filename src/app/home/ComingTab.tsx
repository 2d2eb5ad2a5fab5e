import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { DrawerActions, type ParamListBase } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HomeHeader } from '@/components/common/header/HomeHeader';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';

/** A tab whose screen doesn't exist yet says what the notice of missing routes says. */
export const ComingTab = ({ navigation }: BottomTabScreenProps<ParamListBase>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HomeHeader
        navigation={navigation}
        openDrawer={() => navigation.dispatch(DrawerActions.toggleDrawer())}
      />
      <View style={styles.middle}>
        <Image source={require('@/asserts/images/no_data.png')} />
        <Text style={[styles.text, { color: colors.text }]}>Tính năng đang phát triển</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingBottom: 80 },
  text: { fontFamily: 'Nunito-Bold', fontSize: RFFonsize(15) },
});
