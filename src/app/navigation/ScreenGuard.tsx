/*
 * Catches errors thrown while drawing the children and reports them under the screen's name. A
 * screen is then replaced by a message with a retry button and, where possible, a way back. An
 * overlay vanishes instead and is tried again after a pause. Both ways of recovery set `hasFailed`
 * back to false, which mounts the children anew with fresh state.
 */
import { Component, type ReactElement, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { recordError } from '@/platform/crash-reporting';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';

interface Props {
  name: string;
  /**
   * Left out where there is nothing to go back to; the button is then not drawn.
   */
  goBack?: () => void;
  /** Lies over the screens: it goes without a word and begins anew. */
  isOverlay?: boolean;
  children: ReactNode;
}

/**
 * In milliseconds. An overlay that fails again is caught again, so the pause keeps a lasting error
 * from becoming a tight loop of drawing and reporting.
 */
const PAUSE = 1_000;

/** An error while drawing ends at the screen that has it; without this the whole app turns white. */
export class ScreenGuard extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * React calls this while rendering, where side effects don't belong; reporting and the timer
   * wait for `componentDidCatch`.
   */
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    recordError(error, `Screen ${this.props.name}`);
    if (this.props.isOverlay) setTimeout(() => this.setState({ hasFailed: false }), PAUSE);
  }

  override render() {
    const { goBack, isOverlay, children } = this.props;
    if (!this.state.hasFailed) return children;
    if (isOverlay) return null;
    return (
      <View style={styles.screen}>
        <Image source={require('@/asserts/icon/icon_empty.png')} style={styles.picture} />
        <Text role="alert" style={styles.text}>
          Có lỗi khi mở màn hình này. Bạn thử lại giúp mình nhé!
        </Text>
        <ButtonSquare title="Thử lại" onPress={() => this.setState({ hasFailed: false })} />
        {goBack && <ButtonSquare title="Quay lại" onPress={goBack} containerStyle={styles.back} />}
      </View>
    );
  }
}

/**
 * The part of React Navigation's layout arguments that the guard uses.
 */
type Layout = {
  route: { name: string };
  navigation: { canGoBack(): boolean; goBack(): void };
  children: ReactElement;
};

/** For a navigator's `screenLayout`. */
export const guardScreen = ({ route, navigation, children }: Layout) => (
  <ScreenGuard
    name={route.name}
    goBack={navigation.canGoBack() ? () => navigation.goBack() : undefined}
  >
    {children}
  </ScreenGuard>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 30,
    backgroundColor: COLORS.WHITE,
  },
  picture: { tintColor: COLORS.TEXT_OFF },
  text: { ...textStyle('regular', RFFonsize(15), COLORS.TEXT), textAlign: 'center' },
  back: { backgroundColor: COLORS.ORANGE },
});
