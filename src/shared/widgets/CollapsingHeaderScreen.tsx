import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type FlatList,
  type FlatListProps,
  Image,
  type ImageSourcePropType,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { useNativeDriver } from './motion';

type List<Item> = Pick<
  FlatListProps<Item>,
  'data' | 'renderItem' | 'keyExtractor' | 'ListEmptyComponent' | 'ListFooterComponent'
>;

export type CollapsingHeaderHandle = {
  /** Brings a row of `data` under the closed header; the first one with all that stands above it. */
  scrollToRow(index: number): void;
};

type Props<Item> = Partial<List<Item>> & {
  ref?: Ref<CollapsingHeaderHandle>;
  /** Height of the open header, and of what stays of it. */
  height: number;
  stickyHeight: number;
  headerColor?: string;
  picture?: ImageSourcePropType;
  /** Fades while the header closes. */
  foreground?: ReactNode;
  /** Stands in the closed header. */
  sticky?: ReactNode;
  /** Lies over both, mostly a `StickyBackHeader`. */
  fixed?: ReactNode;
  /** The screen's content, above the rows of `data` if there are any. */
  children?: ReactNode;
};

/** As in `RowList`: an old phone must draw new rows between two frames. */
const SMOOTH = { windowSize: 7, maxToRenderPerBatch: 3, updateCellsBatchingPeriod: 16 };

/** A screen whose large header shrinks to a title bar while its content scrolls up. */
export const CollapsingHeaderScreen = <Item,>({
  ref,
  height,
  stickyHeight,
  headerColor = COLORS.DARK_BLUE,
  picture,
  foreground,
  sticky,
  fixed,
  children,
  data = [],
  renderItem = () => null,
  ...list
}: Props<Item>) => {
  const colors = useColors();
  const [offset] = useState(() => new Animated.Value(0));
  const rows = useRef<FlatList>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollToRow(index) {
        if (index > 0) rows.current?.scrollToIndex({ index, viewOffset: stickyHeight });
        else rows.current?.scrollToOffset({ offset: 0 });
      },
    }),
    [stickyHeight],
  );
  const way = Math.max(1, height - stickyHeight);
  const [moveHeader] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver }),
  );
  // A script moves it in browsers. Once it is closed, each frame belongs to the list.
  const moved = useRef(0);
  const moveByScript = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const y = Math.min(nativeEvent.contentOffset.y, way);
    if (y === moved.current) return;
    moved.current = y;
    offset.setValue(y);
  };
  const follow = (outputRange: number[], from = 0) =>
    offset.interpolate({ inputRange: [from, way], outputRange, extrapolate: 'clamp' });

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <Animated.FlatList
        ref={rows}
        data={data as never}
        renderItem={renderItem as never}
        ListHeaderComponent={<View>{children}</View>}
        contentContainerStyle={{ paddingTop: height }}
        showsVerticalScrollIndicator={false}
        {...SMOOTH}
        onScrollToIndexFailed={({ index, averageItemLength }) =>
          rows.current?.scrollToOffset({
            offset: height - stickyHeight + index * averageItemLength,
          })
        }
        scrollEventThrottle={16}
        onScroll={useNativeDriver ? moveHeader : moveByScript}
        {...list}
      />
      <Animated.View
        style={[
          styles.header,
          {
            height,
            backgroundColor: headerColor,
            transform: [{ translateY: follow([0, -way]) }],
          },
        ]}
      >
        <Animated.View style={[styles.foreground, { opacity: follow([1, 0]) }]}>
          {picture && (
            <View style={styles.backdrop}>
              <Image source={picture} style={styles.picture} />
            </View>
          )}
          {foreground}
        </Animated.View>
        <Animated.View
          style={[styles.sticky, { height: stickyHeight, opacity: follow([0, 1], way * 0.7) }]}
        >
          {sticky}
        </Animated.View>
      </Animated.View>
      <View style={styles.fixed}>{fixed}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Only its buttons take touches: the list below must feel a finger that pulls at the header.
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  foreground: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%', resizeMode: 'cover' },
  sticky: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  fixed: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
