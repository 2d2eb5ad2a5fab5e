/*
 * Draws a course as a card that can be tapped, and a shimmering placeholder for the time before
 * the course is known. Both get their outer size and picture size from `sizesOf`, so the layout
 * doesn't jump when one replaces the other. The height follows from the width and the number of
 * name lines alone, never from the content, which keeps cards in a row equally tall.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { sectionFontSize } from '@/shared/theme/sectionSizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import type { PlusCourse } from '@/store/plus/types';
import { asList } from '@/store/request/slice';

/**
 * Both values are needed before any course has loaded, since the placeholder is sized by them too.
 */
type Size = {
  width: number;
  /** Of the name. */
  lines: number;
};
type Props = Size & { item: PlusCourse; onPress: () => void };

/**
 * The 20 is the card's padding of 10 on either side. A width of 180 gives a picture of 160 by
 * about 73.8. With two lines the texts ask for 23 + 34 = 57, so the card is about 219 high where
 * `sectionFontSize` leaves numbers as they are.
 */
const sizesOf = ({ width, lines }: Size) => {
  const picture = { width: width - 20, height: ((width - 20) * 360) / 780 };
  // Room for all lines of the name: only the texts shrink on a small phone.
  return {
    picture,
    card: { width, height: picture.height + 88 + sectionFontSize(23 + 17 * lines) },
  };
};

/** A Plus course: half as wide as the screen, wherever it stands. */
export const CourseCard = ({ item, onPress, ...size }: Props) => {
  const colors = useColors();
  const color = { color: colors.text };
  // `size` is what remains of the props: `width` and `lines`.
  const { card, picture } = sizesOf(size);
  // The name's box takes the height left over, so a short name still leaves the rows below it at
  // the bottom edge. Tags are keyed by their own text and must therefore differ within a course.
  // The 5.0 and its five stars are fixed and don't depend on `item`.
  return (
    <RippleTouchable
      aria-label={item.name}
      onPress={onPress}
      style={[
        styles.card,
        card,
        shadowStyle.shadowBtn,
        { backgroundColor: colors.backgroundItemResult },
      ]}
    >
      <Image source={{ uri: item.urlThumbnail }} style={[styles.picture, picture]} />
      <ScrollView
        horizontal
        // Else Android's row of cards moves in their place.
        nestedScrollEnabled
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        style={styles.tags}
      >
        {asList(item.hashtags).map(tag => (
          <Text key={tag} style={styles.tag}>
            {tag}
          </Text>
        ))}
      </ScrollView>
      {/* In a browser, a text that fills more room than its lines shows the ones it cuts off. */}
      <View style={styles.names}>
        <Text numberOfLines={size.lines} style={[styles.name, color]}>
          {item.name}
        </Text>
      </View>
      <View style={styles.row}>
        <Image source={require('@/asserts/icon/icon_subject.png')} />
        <Text style={[styles.text, color]}>{item.totalLesson} bài học</Text>
      </View>
      <View style={styles.row}>
        <Text style={[styles.text, color]}>5.0</Text>
        {[1, 2, 3, 4, 5].map(star => (
          <Icon key={star} name="star" size={12} color={colors.text} />
        ))}
        <View style={styles.open}>
          <Image
            source={require('@/asserts/images/self-learning/button_status.png')}
            style={styles.arrow}
          />
        </View>
      </View>
    </RippleTouchable>
  );
};

export const CourseCardShimmer = (size: Size) => {
  const { card, picture } = sizesOf(size);
  // The bars are narrower than the card so that they look like texts: 120 and 90 for a width of
  // 180. `useColors` is called within the markup, but on each render, as hooks require.
  return (
    <View style={[styles.card, card, { backgroundColor: useColors().backgroundItemResult }]}>
      <ShimmerBar autoRun {...picture} style={styles.picture} />
      <ShimmerBar autoRun width={size.width - 60} height={14} style={styles.bar} />
      <ShimmerBar autoRun width={size.width / 2} height={12} style={styles.bar} />
    </View>
  );
};

/**
 * `tags` must not grow: a ScrollView does so by default and would share the free height with
 * `names`. `overflow` is there because iOS doesn't clip a Text to its rounded corners otherwise.
 * The automatic left margin pushes the round button to the far end of its row.
 */
const styles = StyleSheet.create({
  card: { gap: 6, padding: 10, borderRadius: 12 },
  picture: { resizeMode: 'cover', borderRadius: 8 },
  tags: { flexGrow: 0 },
  tag: {
    marginRight: 5,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.LIGHT_BLUE,
    ...textStyle('regular', 10, COLORS.DARK_BLUE),
  },
  names: { flex: 1 },
  name: textStyle('bold', sectionFontSize(12)),
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  text: textStyle('regular', sectionFontSize(10)),
  open: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 'auto',
    borderRadius: 13,
    backgroundColor: COLORS.DARK_BLUE,
  },
  arrow: { width: 14, height: 14 },
  bar: { borderRadius: 6 },
});
