import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { getIconReport } from '@/shared/statistics';
import { getIconSubject } from '@/shared/subjects/icons';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import type { ProcessActivity } from '@/store/progress/types';
import { dateHelpers } from '../dateHelpers';

type Problem = NonNullable<ProcessActivity['dataProblem']>;
type Test = NonNullable<ProcessActivity['dataTest']>;

export const PracticeActivityCard = ({ problem }: { problem: Problem }) => {
  const colors = useColors();
  const color = { color: colors.text };
  const { problemName, percentComplete, totalCorrect, totalInCorrect, totalQuestion } = problem;
  const figures: [icon: ImageSourcePropType | undefined, value: string, caption: string][] = [
    [getIconReport('percent_completed'), `${Math.trunc(percentComplete || 0)}%`, 'Hoàn thành'],
    [require('@/asserts/appIcon/ic_true.png'), `${totalCorrect ?? 0} câu`, 'Số câu đúng'],
    [require('@/asserts/appIcon/ic_false.png'), `${totalInCorrect ?? 0} câu`, 'Số câu sai'],
    [images.totalQuestion, `${totalQuestion ?? 0} câu`, 'Tổng số câu'],
  ];
  return (
    <View style={[styles.card, { backgroundColor: colors.colorItemProgress }]}>
      <Text numberOfLines={1} style={[styles.name, styles.ruled, color]}>
        {problemName}
      </Text>
      <View style={styles.row}>
        {figures.map(([icon, value, caption]) => (
          <View key={caption} style={styles.figure}>
            <Image source={icon} style={styles.icon} />
            <Text style={[styles.value, color]}>{value}</Text>
            <Text style={styles.caption}>{caption}</Text>
          </View>
        ))}
      </View>
    </View>
  );
};

export const TestActivityCard = ({ test }: { test: Test }) => {
  const colors = useColors();
  const color = { color: colors.text };
  const { startTime, testName, duration, totalQuestion, subjectId, subjectName } = test;
  const figures: [icon: ImageSourcePropType, text: string][] = [
    [require('@/asserts/icon/icon_time_exa.png'), `${duration ?? 0} phút`],
    [images.totalQuestion, `${totalQuestion ?? 0} câu hỏi`],
    [getIconSubject(subjectId), subjectName ?? ''],
  ];
  return (
    <View style={[styles.card, { backgroundColor: colors.colorItemProgress }]}>
      <View style={styles.head}>
        <View style={styles.badge}>
          <Image source={images.ic_calendar} style={styles.calendar} />
          <Text style={styles.month}>{`T${dateHelpers.getMonth(startTime)}`}</Text>
          <Text style={styles.day}>{dateHelpers.getDay(startTime)}</Text>
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.name, color]}>
            {testName}
          </Text>
          <Text style={styles.date}>
            {`Ngày bắt đầu :${dateHelpers.formatDateYMD(startTime, '-')}`}
          </Text>
        </View>
      </View>
      <View style={styles.row}>
        {figures.map(([icon, text]) => (
          // Only the subject's name may be cut.
          <View key={text} style={[styles.item, text === subjectName && styles.subject]}>
            <Image source={icon} style={styles.small} />
            <Text numberOfLines={1} style={[styles.itemText, color]}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 12, marginTop: 12, marginHorizontal: 15, padding: 12, borderRadius: 4 },
  name: textStyle('bold', RFFonsize(15)),
  ruled: { paddingBottom: 8, borderBottomWidth: 1, borderColor: 'rgba(130,130,130,0.25)' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  figure: { flex: 1, alignItems: 'center', gap: 3 },
  icon: { width: 22, height: 22, resizeMode: 'contain' },
  value: textStyle('bold', RFFonsize(13)),
  caption: { ...textStyle('regular', RFFonsize(11), COLORS._828282), textAlign: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { width: 40, height: 40, alignItems: 'center' },
  calendar: { ...StyleSheet.absoluteFill, width: 40, height: 40, resizeMode: 'contain' },
  month: { marginTop: 5, lineHeight: 11, ...textStyle('bold', 9, COLORS.WHITE) },
  day: { marginTop: 3, lineHeight: 16, ...textStyle('bold', 14, COLORS.DARK_BLUE) },
  texts: { flex: 1, gap: 2 },
  date: textStyle('regular', RFFonsize(12), COLORS._828282),
  item: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  subject: { flexShrink: 1 },
  small: { width: 18, height: 18, resizeMode: 'contain' },
  itemText: { flexShrink: 1, ...textStyle('regular', RFFonsize(12)) },
});
