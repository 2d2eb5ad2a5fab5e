/*
 * Shows the courses of one category as a strip that is swiped sideways page by page, with dots
 * below. The courses are cut into pages, and the list draws each page as wide as the window. What
 * the list reports as visible sets the current page, and the dots follow it. When the set of
 * courses changes, strip and dots both return to the first page.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { CourseCard } from '@/components/common/courses/CourseCard';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { PageDots } from '@/shared/widgets/PageDots';
import { useAppSelector } from '@/store/hooks';
import type { PlusCourse, PlusCourseCategory } from '@/store/plus/types';
import { asList } from '@/store/request/slice';
import { courseTarget } from './courseTarget';

/**
 * Sets the number of pages, the slices and the width of a card. The 14 taken off that width fits
 * two a page only.
 */
const PER_PAGE = 2;
/** A list refuses another one later. */
const VIEWABILITY = { itemVisiblePercentThreshold: 60 };

const PlusCourseCard = ({ item }: { item: PlusCourse }) => {
  const navigation = useScreenNavigation();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);
  // Padding of 10 on both sides and a gap of 8 make 28, or 14 for each card. At 390 a card is 195
  // - 14 = 181 wide, and 2 × 181 + 28 fills the page exactly.
  const { width } = useWindowDimensions();
  const [name, params] = courseTarget(item, gradeId);
  return (
    <CourseCard
      item={item}
      width={width / PER_PAGE - 14}
      lines={3}
      onPress={() => navigation.navigate(name, params)}
    />
  );
};

/** The courses of a category, two a page. */
export const PlusCategorySection = ({ categoryData }: { categoryData: PlusCourseCategory }) => {
  const colors = useColors();
  const { width } = useWindowDimensions();
  const strip = useRef<FlatList<PlusCourse[]>>(null);
  const [current, setCurrent] = useState(0);
  const { data, categoryName } = categoryData;
  // Five courses give ceil(2.5) = 3 pages, the last with one course; none give no pages and the
  // empty text.
  const pages = useMemo(() => {
    const courses = asList(data);
    return Array.from({ length: Math.ceil(courses.length / PER_PAGE) }, (_, page) =>
      courses.slice(page * PER_PAGE, (page + 1) * PER_PAGE),
    );
  }, [data]);

  /** A renewed sign-in brings the same courses again. */
  const courseIds = pages
    .flat()
    .map(({ id }) => id)
    .join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: other courses begin at the first page.
  useEffect(() => {
    // Both are reset together, or the dots would name a page that isn't seen. The strip has no ref
    // while the category is empty, hence the optional call.
    setCurrent(0);
    strip.current?.scrollToOffset({ offset: 0, animated: false });
  }, [courseIds]);

  // FlatList throws when this handler changes after mounting, so it must keep its identity. The
  // empty dependencies are enough, as it uses only a state setter, which is stable.
  const follow = useCallback(
    ({ viewableItems }: { viewableItems: { index?: number | null }[] }) => {
      const [first] = viewableItems;
      // Halfway through a swipe neither page reaches 60 percent and the list of visible ones is
      // empty; the dots then stay as they were.
      if (first) setCurrent(first.index ?? 0);
    },
    [],
  );

  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {categoryName}
      </Text>
      {pages.length === 0 ? (
        <Text style={[styles.empty, { color: colors.textDescription }]}>Không có dữ liệu</Text>
      ) : (
        <FlatList
          ref={strip}
          horizontal
          pagingEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
          data={pages}
          keyExtractor={(_, page) => String(page)}
          getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
          initialNumToRender={1}
          viewabilityConfig={VIEWABILITY}
          onViewableItemsChanged={follow}
          renderItem={({ item }) => (
            <View style={[styles.page, { width }]}>
              {item.map((course, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a course may stand there twice.
                <PlusCourseCard key={place} item={course} />
              ))}
            </View>
          )}
        />
      )}
      <PageDots length={pages.length} currentIndex={current} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 10, paddingVertical: 10 },
  title: { paddingHorizontal: 10, ...textStyle('bold', RFFonsize(16)) },
  empty: { paddingVertical: 20, textAlign: 'center', ...textStyle('regular', RFFonsize(14)) },
  // The shadows of the cards need room: the strip cuts off what stands out.
  page: { flexDirection: 'row', gap: 8, paddingHorizontal: 10, paddingVertical: 3 },
});
