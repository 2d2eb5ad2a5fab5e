/*
 * Draws the bottom tab bar of the home navigators. tabBarScreenOption turns a route's name into
 * its pictures, label and bar height, and HomeTabBar wraps the standard bar to deal with the space
 * at the bottom of the screen. Both ask isIphoneXAbove, and their answers must agree: the tall bar
 * holds the bottom inset within itself, the low one has it drawn underneath.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, useEffect } from 'react';
import { Dimensions, Image, StyleSheet, Text, View } from 'react-native';
import { isTablet, platformName } from '@/platform/device-info';
import { type ImageKey, images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

/**
 * The tables below and the one of screens in the navigators are keyed by this type, so a new tab
 * must be added to each before it compiles.
 */
export type TabName =
  'Home' | 'DigitalClassroom' | 'SelfLearning' | 'VelmoraPlus' | 'OnlineLearning' | 'ExamSchool';

export const TAB_NAME: Record<TabName, string> = {
  Home: 'Trang chủ',
  DigitalClassroom: 'Lớp học số',
  SelfLearning: 'Tự học',
  VelmoraPlus: 'Velmora Plus',
  OnlineLearning: 'Học online',
  ExamSchool: 'Cuộc thi',
};

/**
 * OnlineLearning and ExamSchool share their pictures; the two navigators never show both in one
 * bar.
 */
const PICTURES: Record<TabName, [inactive: ImageKey, active: ImageKey]> = {
  Home: ['Icon_Home', 'Icon_Home_active'],
  DigitalClassroom: ['Icon_LopHoc', 'Icon_LopHoc_active'],
  SelfLearning: ['Icon_TuHoc', 'Icon_TuHoc_active'],
  VelmoraPlus: ['Icon_Velmora', 'Icon_Velmora_active'],
  OnlineLearning: ['Icon_Exam', 'Icon_Exam_active'],
  ExamSchool: ['Icon_Exam', 'Icon_Exam_active'],
};

const NOTCHED = [780, 812, 844, 852, 896, 926, 932];

/** The tab bar's own test: it knows more phones than the one of `theme/sizing`. */
export const isIphoneXAbove = (): boolean => {
  // Tablets and other platforms are ruled out before any size is compared.
  if (platformName !== 'ios' || isTablet()) return false;
  // Both sides are tested, so turning the phone changes nothing: 390 by 844 and 844 by 390 both
  // match on 844, while 375 by 667 matches on neither.
  const { width, height } = Dimensions.get('window');
  return NOTCHED.includes(width) || NOTCHED.includes(height);
};

/** The bar draws each of them twice at every change of the tab, and their pictures stay the same. */
const TabIcon = memo(({ picture, focused }: { picture: ImageKey; focused: boolean }) => (
  <View style={styles.cell}>
    <Image source={images[picture]} style={styles.picture} />
    {focused && <Image source={require('@/asserts/iconChanged/Select.png')} style={styles.flag} />}
  </View>
));

export const renderTabBarIcon = (picture: ImageKey, focused: boolean) => (
  <TabIcon picture={picture} focused={focused} />
);

export const renderTabBarLabel = (focused: boolean, label: string) => (
  <Text
    numberOfLines={1}
    style={[styles.label, { color: focused ? COLORS.WHITE : COLORS.TEXT_INACTIVE }]}
  >
    {` ${label}`}
  </Text>
);

export const tabBarScreenOption = ({
  route,
}: {
  route: { name: string };
}): BottomTabNavigationOptions => {
  // The cast is only a claim to the compiler, as the name is a plain string. That is why the next
  // two lines have fallbacks: an unknown route gets the Home pictures and its own name as label.
  const name = route.name as TabName;
  const [inactive, active] = PICTURES[name] ?? PICTURES.Home;
  const label = TAB_NAME[name] ?? name;
  return {
    headerShown: false,
    tabBarStyle: [styles.bar, { height: isIphoneXAbove() ? 85 : 55 }],
    tabBarLabelPosition: 'below-icon',
    tabBarAccessibilityLabel: label,
    // The pair is resolved once per call; focus only picks between the two and adds the flag.
    tabBarIcon: ({ focused }) => renderTabBarIcon(focused ? active : inactive, focused),
    tabBarLabel: ({ focused }) => renderTabBarLabel(focused, label),
  };
};

/** The standard bar, above what the system draws at the bottom of phones without a notch. */
export const HomeTabBar = (props: BottomTabBarProps) => {
  const { background } = useColors();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the first tab has settled.
  useEffect(() => {
    // It asks no server, so it can stand ready for the first tap.
    const timer = setTimeout(() => props.navigation.preload('SelfLearning'), 2000);
    // Drops the preload if the bar goes away within the two seconds.
    return () => clearTimeout(timer);
  }, []);
  const { bottom } = props.insets;
  // Here the insets pass through unchanged, and the height of 85 leaves room for them.
  if (isIphoneXAbove()) {
    return (
      <View style={{ backgroundColor: background }}>
        <BottomTabBar {...props} />
      </View>
    );
  }
  // The bar gets a bottom inset of 0, as its fixed height of 55 would otherwise have to hold the
  // inset too. A strip in the bar's colour fills that space: an inset of 24 gives 55 + 24 = 79 in
  // all, and one of 0 leaves the strip without height.
  return (
    <View style={{ backgroundColor: background }}>
      <BottomTabBar {...props} insets={{ ...props.insets, bottom: 0 }} />
      <View style={{ height: bottom, backgroundColor: COLORS.DARK_BLUE }} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    borderTopWidth: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.DARK_BLUE,
  },
  cell: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 24, height: 24, marginTop: 6, resizeMode: 'contain' },
  flag: { position: 'absolute', top: -10, left: 2, width: 18, height: 18 },
  label: {
    // Five tabs leave "Velmora Plus" no room for the button's padding.
    maxWidth: 90,
    marginHorizontal: -12,
    marginBottom: 3,
    ...textStyle('regular', RFFonsize(10)),
    textAlign: 'center',
  },
});
