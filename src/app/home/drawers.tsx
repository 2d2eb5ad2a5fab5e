/*
 * Builds the two home navigators, one for schools and one for other students: a drawer holding a
 * single screen, which is itself a set of bottom tabs. tabsOf and drawerAround are factories that
 * return components, and they are called once at load. Calling them during a render would create a
 * new component type each time and make React mount the whole tree again.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import type { ComponentType } from 'react';
import { AssignmentTabs, DigitalClassroom } from '@/components/classroom';
import { HomeScreen, SelfLearningTab } from '@/components/home';
import { OnlineScreen } from '@/components/live-classes';
import { PlusMyCoursesTab } from '@/components/plus';
import { ExamSuggestedScreen } from '@/components/school-exams';
import { isIpad } from '@/shared/constants/const';
import type { TabProps } from '@/shared/navigation/screen';
import { guardScreen } from '../navigation/ScreenGuard';
import { DrawerMenu } from './drawer/DrawerMenu';
import { HomeTabBar, type TabName, tabBarScreenOption } from './tabs';

/**
 * Hands the classroom block to the home screen as a property; being defined at module level, it
 * stays the same component between renders.
 */
const HomeTab = (props: TabProps) => <HomeScreen {...props} SchoolBlock={AssignmentTabs} />;

// biome-ignore lint/suspicious/noExplicitAny: each tab types its own properties.
const SCREENS: Record<TabName, ComponentType<any>> = {
  Home: HomeTab,
  DigitalClassroom,
  SelfLearning: SelfLearningTab,
  VelmoraPlus: PlusMyCoursesTab,
  OnlineLearning: OnlineScreen,
  ExamSchool: ExamSuggestedScreen,
};

const Tab = createBottomTabNavigator();
const Drawer = createDrawerNavigator();

/**
 * A share of the screen's width: on a phone 400 wide, 73% is 292.
 */
export const drawerWidth = isIpad() ? '50%' : '73%';

/**
 * The order of names is the order in the bar, and the first one is the tab opened at the start.
 */
const tabsOf = (names: TabName[]) => () => (
  <Tab.Navigator
    tabBar={props => <HomeTabBar {...props} />}
    screenOptions={tabBarScreenOption}
    screenLayout={guardScreen}
  >
    {names.map(name => (
      <Tab.Screen key={name} name={name} component={SCREENS[name]} />
    ))}
  </Tab.Navigator>
);

/**
 * The navigation given to DrawerMenu is the drawer's own, which is where closeDrawer comes from.
 */
const drawerAround = (name: string, component: ComponentType) => () => (
  <Drawer.Navigator
    drawerContent={({ navigation }) => <DrawerMenu navigation={navigation} />}
    screenOptions={{
      drawerType: 'front',
      headerShown: false,
      drawerStyle: { width: drawerWidth },
      swipeEnabled: true,
    }}
  >
    <Drawer.Screen name={name} component={component} />
  </Drawer.Navigator>
);

export const DrawerNavigatorSchool = drawerAround(
  'TabMainSchool',
  tabsOf(['Home', 'DigitalClassroom', 'SelfLearning', 'VelmoraPlus', 'ExamSchool']),
);
/**
 * Differs from the school's set in having OnlineLearning and neither DigitalClassroom nor
 * ExamSchool.
 */
export const DrawerNavigatorStudent = drawerAround(
  'TabMainStudent',
  tabsOf(['Home', 'SelfLearning', 'VelmoraPlus', 'OnlineLearning']),
);
