import { Image, StyleSheet, Text, View } from 'react-native';
import { getSubjectCardImage } from '@/shared/subjects/icons';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { Fact, type KnownCourse, pictureOf } from './CourseFacts';
import { pictures } from './pictures';

type Props = {
  item: KnownCourse;
  /** The pupil hasn't joined yet. */
  isNew: boolean;
  onPress: () => void;
};

export const CourseCard = ({ item, isNew, onPress }: Props) => (
  <View style={styles.card}>
    <Image source={pictureOf(item.thumbnail, pictures.course)} style={styles.picture} />
    {item.name && <Text style={styles.name}>{item.name}</Text>}
    <View style={styles.facts}>
      <Fact picture={getSubjectCardImage(item.subjectCode)} text={item.subjectName} />
      <Fact picture={pictures.grade} text={item.gradeName} />
      <Fact picture={pictures.pupils} text={`${item.studentCount ?? ''} học sinh `} />
    </View>
    <Text numberOfLines={1} style={styles.teacher}>
      Thầy/Cô: {item.authorName}
    </Text>
    <RippleTouchable
      radius={8}
      onPress={onPress}
      style={[styles.button, isNew ? styles.join : styles.start]}
    >
      <Text style={[styles.label, isNew && styles.joinLabel]}>
        {isNew ? 'Tham gia' : 'Bắt đầu học'}
      </Text>
    </RippleTouchable>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderRadius: 10, backgroundColor: COLORS.WHITE },
  picture: { width: '100%', height: 160, borderRadius: 8 },
  name: textStyle('bold', 17, COLORS.DARK_BLUE),
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 4 },
  teacher: textStyle('regular', 13, COLORS.TEXT_DESCRIPTION),
  button: { height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  join: { backgroundColor: '#D7E1FF' },
  start: { backgroundColor: '#74e35d' },
  label: textStyle('bold', 15, COLORS.WHITE),
  joinLabel: { color: COLORS.DARK_BLUE },
});
