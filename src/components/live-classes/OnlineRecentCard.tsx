import { Image, StyleSheet, Text, View } from 'react-native';
import { isIpad } from '@/shared/constants/const';
import { ONLINE_TEACHER_PICTURE_URL } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { formatTime } from '@/shared/time';
import type { OnlineClassSchedule } from '@/store/classroom/types';
import { JoinButton } from './JoinButton';

type Props = { item: OnlineClassSchedule; onJoin: () => void };

/** A lesson of these days. Its button never rests: the check behind it tells when to come back. */
export const OnlineRecentCard = ({ item, onJoin }: Props) => (
  <View style={styles.card}>
    <View style={styles.teacher}>
      <Image source={{ uri: ONLINE_TEACHER_PICTURE_URL }} style={styles.picture} />
      <Text numberOfLines={1} style={styles.text}>
        {item.teacherName}
      </Text>
    </View>
    <View style={styles.lesson}>
      <Text numberOfLines={2} style={styles.name}>
        {item.scheduleName}
      </Text>
      <Text style={styles.text}>{formatTime(item.start_time, 'DD/MM/YYYY, HH:mm ')}</Text>
      <JoinButton onPress={onJoin} />
    </View>
  </View>
);

const PICTURE = isIpad() ? 100 : RFSquare(60);

const styles = StyleSheet.create({
  card: {
    width: isIpad() ? 400 : 300,
    height: isIpad() ? 180 : 150,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  teacher: { width: '36%', alignItems: 'center', gap: 6 },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderWidth: 2,
    borderColor: COLORS._C4C4C4,
    borderRadius: PICTURE / 2,
  },
  lesson: { flex: 1, alignItems: 'flex-start', gap: 8 },
  name: textStyle('bold', RFFonsize(13), COLORS.WHITE),
  text: textStyle('regular', RFFonsize(12), COLORS.WHITE),
});
