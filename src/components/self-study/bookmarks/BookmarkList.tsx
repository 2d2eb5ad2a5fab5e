import type { ComponentProps } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WINDOW } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { CollapsingTitleScreen } from '../CollapsingTitleScreen';

const HEIGHT = WINDOW.width * 0.4;
/** On narrow phones the pictures would reach up to the title. */
const PICTURE = Math.min(120, HEIGHT - 44);

const BookmarkForeground = () => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Image source={images.icon_time_bookmark} style={styles.clock} />
      <Image source={images.icon_baby_girl} style={styles.girl} />
      <Text role="heading" style={styles.title}>
        Đánh dấu
      </Text>
    </View>
  );
};

type Props<Item> = Pick<
  ComponentProps<typeof CollapsingTitleScreen<Item>>,
  'data' | 'renderItem' | 'headerColor' | 'ListEmptyComponent'
>;

/** The frame of both lists that lead to a pupil's marked questions. */
export const BookmarkList = <Item,>(props: Props<Item>) => (
  <CollapsingTitleScreen
    {...props}
    title="Đánh Dấu"
    height={HEIGHT}
    foreground={<BookmarkForeground />}
    keyExtractor={(_, place) => String(place)}
    ListFooterComponent={<View style={styles.foot} />}
  />
);

type EmptyProps = { text: string; onReload: () => void };

export const NoBookmarks = ({ text, onReload }: EmptyProps) => {
  const colors = useColors();
  const style = [styles.emptyText, { color: colors.textDescription }];
  return (
    <View style={styles.empty}>
      <Image source={images.Image_List_Empty_School} />
      <Text style={style}>{text}</Text>
      <Pressable role="button" hitSlop={12} onPress={onReload}>
        <Text style={[style, styles.reload]}>Tải lại dữ liệu</Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flex: 1, alignItems: 'center', pointerEvents: 'none' },
  title: {
    height: 56,
    lineHeight: 56,
    ...textStyle('bold', RFFonsize(18), COLORS.WHITE),
  },
  clock: {
    position: 'absolute',
    bottom: 0,
    left: 64,
    width: PICTURE,
    height: PICTURE,
    resizeMode: 'contain',
  },
  girl: {
    position: 'absolute',
    right: 16,
    bottom: 0,
    width: PICTURE * 1.25,
    height: PICTURE,
    resizeMode: 'contain',
  },
  foot: { height: 50 },
  empty: { alignItems: 'center', gap: 16, paddingTop: 40, paddingHorizontal: 24 },
  emptyText: { ...textStyle('regular', RFFonsize(14)), textAlign: 'center' },
  reload: { textDecorationLine: 'underline' },
});
