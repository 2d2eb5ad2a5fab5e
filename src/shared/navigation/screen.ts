import type { NavigationAction, ParamListBase } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { IeltsStackRoutes, RouteName, Routes, TabRoutes } from './routes';

/** The params of each route of a list, as arguments: they may be left out where none are needed. */
export type ParamsOf<List> = {
  [Name in keyof List]: undefined extends List[Name] ? [params?: List[Name]] : [params: List[Name]];
};

/** Opens a route by its name. Written so that `tsc` names a misspelt route or a wrong parameter. */
type Open<List> = <Name extends keyof List>(name: Name, ...params: ParamsOf<List>[Name]) => void;

type Stack = NativeStackNavigationProp<ParamListBase>;

/** How screens reach any route of the root stack, by its name. */
export interface ScreenNavigation
  extends Pick<Stack, 'goBack' | 'isFocused' | 'addListener' | 'getState' | 'setOptions'> {
  dispatch(action: NavigationAction): void;
  navigate: Open<Routes>;
  /** Opens the route in this screen's place. */
  replace: Open<Routes>;
  /** Goes back to the route if it is open, else opens it in this screen's place. */
  popTo: Open<Routes>;
}

interface Props<List, Name extends keyof List, Navigation> {
  navigation: Navigation;
  route: { key: string; name: Name; params: List[Name] };
}

/** Properties of a screen: `({ navigation, route }: ScreenProps<'PracticeChapter'>) => …`. */
export type ScreenProps<Name extends RouteName = RouteName> = Props<Routes, Name, ScreenNavigation>;

/** What the screen of a tab gets. It reaches the other tabs too. */
export type TabNavigation = ScreenNavigation & { navigate: Open<TabRoutes> };
export type TabProps = { navigation: TabNavigation };

/** For the screens inside `IeltsRoutes`, which also reach each other. */
export type IeltsNavigation = ScreenNavigation & { navigate: Open<IeltsStackRoutes> };
export type IeltsScreenProps<Name extends keyof IeltsStackRoutes> = Props<
  IeltsStackRoutes,
  Name,
  IeltsNavigation
>;

/** For widgets: the navigation of the screen that holds them. */
export const useScreenNavigation = () => useNavigation<ScreenNavigation>();
export const useTabNavigation = () => useNavigation<TabNavigation>();
