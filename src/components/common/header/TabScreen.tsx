import { DrawerActions } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TabProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { HomeHeader } from './HomeHeader';

/** The frame of a tab: the bar with the menu, and what stands below it. */
export const TabScreen = ({
  navigation,
  back,
  children,
}: TabProps & {
  /** For a tab's screen that was opened by itself: there is no menu then. */
  back?: boolean;
  children: ReactNode;
}) => {
  const { background } = useColors();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: background }]}>
      <HomeHeader
        navigation={navigation}
        back={back}
        openDrawer={() => navigation.dispatch(DrawerActions.toggleDrawer())}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
