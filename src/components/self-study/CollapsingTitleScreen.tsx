/*
 * Fits a collapsing screen with a back button and a title, and takes the status bar into account.
 * The caller's other props pass through unchanged, while the heights and both header layers are
 * set here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { CollapsingHeaderScreen } from '@/shared/widgets/CollapsingHeaderScreen';
import { STICKY_HEIGHT, StickyBackHeader } from '@/shared/widgets/StickyBackHeader';

/**
 * The omitted props are filled in below, so a caller can't set them.
 */
type Props<Item> = Omit<
  ComponentProps<typeof CollapsingHeaderScreen<Item>>,
  'stickyHeight' | 'sticky' | 'fixed'
> & { title?: string };

/** A `CollapsingHeaderScreen` with a way back; its title stays in sight. `height` is below the status bar. */
export const CollapsingTitleScreen = <Item,>({ title, height, ...screen }: Props<Item>) => {
  // Added to both heights: with an inset of 24, a `height` of 200 becomes 224. The layers get the
  // same inset, which keeps them below the status bar.
  const { top } = useSafeAreaInsets();
  const navigation = useScreenNavigation();
  return (
    <CollapsingHeaderScreen
      {...screen}
      height={top + height}
      stickyHeight={top + STICKY_HEIGHT}
      sticky={
        <Text numberOfLines={1} style={[styles.title, { marginTop: top }]}>
          {title}
        </Text>
      }
      fixed={
        <View style={[styles.fixed, { paddingTop: top }]}>
          <StickyBackHeader onPress={() => navigation.goBack()} />
        </View>
      }
    />
  );
};

/**
 * With `box-none` the layer itself takes no touches, so only its back button does.
 */
const styles = StyleSheet.create({
  fixed: { pointerEvents: 'box-none' },
  title: {
    paddingHorizontal: 60,
    ...textStyle('bold', RFFonsize(18), COLORS.WHITE),
    textAlign: 'center',
  },
});
