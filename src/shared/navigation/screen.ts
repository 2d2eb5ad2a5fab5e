import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** How screens reach any route of the root stack, by its name. */
export type ScreenNavigation = NativeStackNavigationProp<ParamListBase>;

/** Properties of a screen: `({ route }: ScreenProps<{ subjectId: string }>) => …`. */
export interface ScreenProps<Params extends object | undefined = undefined> {
  navigation: ScreenNavigation;
  route: RouteProp<{ Screen: Params }>;
}

/** For widgets: the navigation of the screen that holds them. */
export const useScreenNavigation = () => useNavigation<ScreenNavigation>();
