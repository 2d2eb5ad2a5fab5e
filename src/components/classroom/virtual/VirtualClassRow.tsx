import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { getIconSubject } from '@/shared/subjects/icons';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { trustedNow } from '@/shared/trustedNow';
import type { VirtualClassSchedule } from '@/store/classroom/types';
import { clockAndDay } from '../clockAndDay';

type Props = { item: VirtualClassSchedule; onPress: () => void };

export const VirtualClassRow = ({ item, onPress }: Props) => {
  const { indexLesson, startTime, endTime, subjectCode, className, gradeName } = item;
  const hasBegun = trustedNow() > startTime * 1000;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.time}>
        <Text numberOfLines={1} style={styles.period}>
          Tiết {indexLesson}
        </Text>
        <Text style={styles.clock}>
          {clockAndDay(startTime).clock}-{clockAndDay(endTime).clock}
        </Text>
      </View>
      <Image source={require('@/asserts/icon/classroom/icon_virtual_class.png')} />
      <View style={[styles.card, hasBegun && styles.begun]}>
        <Image source={getIconSubject(subjectCode)} style={styles.subject} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {className}
          </Text>
          <Text numberOfLines={1} style={styles.grade}>
            {gradeName}
          </Text>
        </View>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  pressed: { opacity: 0.7 },
  time: { width: 90 },
  period: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  clock: textStyle('regular', RFFonsize(11), COLORS.WHITE),
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  begun: { backgroundColor: COLORS.LINE },
  subject: { width: 32, height: 32, resizeMode: 'contain' },
  texts: { flex: 1 },
  name: textStyle('bold', RFFonsize(14), COLORS.DARK_BLUE),
  grade: textStyle('regular', RFFonsize(12), COLORS.TEXT_SOFT),
});
