/*
 * Lays out a header that stays put above a scrolling page of whatever children it is given. The
 * background follows the colour mode.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HomeHeader } from '@/components/common/header/HomeHeader';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';

/** The frame of screens that offer subjects: the home tab's bar with a way back, and one page. */
export const SubjectPage = ({ children }: { children: ReactNode }) => {
  const colors = useColors();
  // The top inset pads the whole screen, the bottom one only the scrolled content: the page runs
  // to the lower edge, yet its end can be scrolled clear of it.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HomeHeader navigation={useScreenNavigation()} back hideLogo />
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: 20 + bottom }}
      >
        {children}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
