import { FlatList, Image, StyleSheet, Text, View } from 'react-native';
import { type ScreenNavigation, useScreenNavigation } from '@/shared/navigation/screen';
import { getSubjectCardImage } from '@/shared/subjects/icons';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { trustedNow } from '@/shared/trustedNow';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import { showToast } from '@/shared/widgets/Toast';
import type { LectureCourse } from '@/store/digital-classroom/types';
import { Fact, pictureOf, Teacher } from './CourseFacts';
import { pictures } from './pictures';

const openCourse = (navigation: ScreenNavigation, item: LectureCourse) => {
  // Some never end.
  if (item.timeEnd && item.timeEnd * 1000 < trustedNow()) {
    showToast('error', 'Thông báo', 'Bài giảng đã hết hạn ❌');
  } else navigation.navigate('DetailLesson', { item, statusbar: 'dark-content' });
};

export const CardPlaceholders = () => (
  <View style={styles.placeholders}>
    {[1, 2, 3, 4].map(place => (
      <ShimmerBar key={place} autoRun width={WIDTH} height={147} style={styles.card} />
    ))}
  </View>
);

type Props = {
  data: readonly LectureCourse[];
  loading?: boolean;
  /** Of the text that stands for an empty list. */
  color?: string;
  /** There when the list didn't come. */
  onReload?: () => void;
};

/** A row of courses to choose from. */
export const LectureCardList = ({ data, loading, color, onReload }: Props) => {
  const navigation = useScreenNavigation();
  if (loading) return <CardPlaceholders />;
  if (onReload) return <LoadFailed onReload={onReload} />;
  if (data.length === 0) return <NoData color={color} />;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={data}
      keyExtractor={({ id }, place) => id ?? String(place)}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <RippleTouchable
          aria-label={item.name}
          radius={10}
          onPress={() => openCourse(navigation, item)}
          style={styles.card}
        >
          <Image source={pictureOf(item.thumbnail, pictures.course)} style={styles.picture} />
          <View style={styles.body}>
            <View style={styles.facts}>
              <Fact
                isSmall
                picture={getSubjectCardImage(item.subjectCode)}
                text={item.subjectName}
              />
              <Fact isSmall isWhole picture={pictures.grade} text={item.gradeName} />
              <Fact isSmall isWhole picture={pictures.pupils} text={item.studentCount} />
            </View>
            <Text numberOfLines={1} style={styles.name}>
              {item.name}
            </Text>
            <Teacher {...item} />
          </View>
        </RippleTouchable>
      )}
    />
  );
};

const WIDTH = 161;

const styles = StyleSheet.create({
  placeholders: { flexDirection: 'row', gap: 12, paddingHorizontal: 15, overflow: 'hidden' },
  list: { gap: 12, paddingHorizontal: 15, paddingBottom: 4 },
  card: { width: WIDTH, borderRadius: 10, overflow: 'hidden', backgroundColor: COLORS.WHITE },
  picture: { width: WIDTH, height: 91 },
  body: { gap: 4, padding: 8 },
  facts: { flexDirection: 'row', gap: 6 },
  name: textStyle('bold', 13, COLORS.DARK_BLUE),
});
