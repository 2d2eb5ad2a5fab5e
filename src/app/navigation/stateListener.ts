import type { NavigationState, PartialState } from '@react-navigation/native';
import { closeCamera } from '@/platform/photo-camera';
import { logScreenView } from '@/platform/screen-views';
import type { StatusBarLook } from '@/platform/status-bar/types';
import { dressStatusBar } from '@/shared/statusBar';
import { COLORS } from '@/shared/theme/colors';

type AnyState = NavigationState | PartialState<NavigationState>;
type Route = AnyState['routes'][number];

interface ShownScreen {
  name?: string;
  params?: { statusbar?: StatusBarLook['style']; screen?: string };
}

const INTRO: StatusBarLook = {
  style: 'light-content',
  background: 'rgba(206, 242, 253, 1)',
};
const WITHOUT_PARAMS: StatusBarLook = { style: 'dark-content', background: COLORS.WHITE };

const focused = ({ routes, index }: AnyState): Route | undefined =>
  routes[index ?? routes.length - 1];

/** A navigator that has not drawn yet has no state, only the screen it was opened with. */
const focusedChild = (route: Route | undefined): ShownScreen => {
  const params = route?.params as ShownScreen['params'];
  const child = route?.state && focused(route.state);
  return { name: child?.name ?? params?.screen, params };
};

const shownScreens = (state: AnyState): { current: ShownScreen; previous: ShownScreen } => {
  const { routes } = state;
  const top = focused(state);
  if (routes.length > 1) {
    const below = routes[(state.index ?? routes.length - 1) - 1];
    return { current: (top ?? {}) as ShownScreen, previous: (below ?? {}) as ShownScreen };
  }
  return {
    previous: focusedChild(top),
    current: top?.state ? focusedChild(focused(top.state)) : {},
  };
};

const barFor = ({ params }: ShownScreen): StatusBarLook => {
  if (!params) return WITHOUT_PARAMS;
  const light = params.statusbar === 'light-content';
  return {
    style: params.statusbar ?? 'dark-content',
    background: light ? COLORS.DARK_BLUE : '#FFF',
  };
};

/** Dresses the status bar for the screen that now shows, and reports the root stack's route. */
export const onNavigationStateChange = () => (state: AnyState | undefined) => {
  // It would cover what a message or the end of a test has opened.
  closeCamera();
  const top = state && focused(state);
  if (!state || !top) return;
  if (top.name === 'Intro') {
    dressStatusBar(INTRO);
    return;
  }
  const { current, previous } = shownScreens(state);
  if (current.name !== previous.name) dressStatusBar(barFor(current));
  logScreenView(top.name);
};
