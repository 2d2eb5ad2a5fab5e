import { Image, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { getIconSubject } from '@/shared/subjects/icons';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertDateAndYear } from '@/shared/time';
import type { RowProps } from '@/shared/widgets/RowList';
import { SchoolCard } from '@/shared/widgets/SchoolCard';
import type { MissionRecord } from '@/store/missions/types';
import { asList } from '@/store/request/slice';

const Count = ({ label, tasks }: { label: string; tasks?: { isDone: boolean }[] }) => {
  const colors = useColors();
  const all = asList(tasks);
  return (
    <View style={styles.line}>
      <Text style={[styles.text, { color: colors.text }]}>{label}</Text>
      <Text style={styles.count}>
        {all.filter(({ isDone }) => isDone).length}/{all.length}
      </Text>
    </View>
  );
};

export const MissionCard = ({ item, place, onPress }: RowProps<MissionRecord>) => {
  const colors = useColors();
  const { title, endTime, subjectCode, subjectName, listProblem, listTest } = item;
  return (
    <SchoolCard title={title} place={place} onPress={() => onPress(item, place)}>
      <View style={styles.side}>
        <Image source={images.icon_missionHeaderV3} style={styles.picture} />
      </View>
      <View style={styles.column}>
        <View style={styles.line}>
          <Image source={images.iconDateEnd} style={[styles.date, { tintColor: colors.text }]} />
          <Text style={[styles.text, { color: colors.text }]}>
            {endTime ? convertDateAndYear(endTime * 1000).replaceAll('-', '/') : ''}
          </Text>
        </View>
        <View style={styles.line}>
          <Image
            source={getIconSubject(subjectCode)}
            style={[styles.subject, { borderColor: colors.borderColorWhite }]}
          />
          <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
            {subjectName}
          </Text>
        </View>
      </View>
      <View style={styles.column}>
        <Count label="Tự luyện:" tasks={listProblem} />
        <Count label="Kiểm tra:" tasks={listTest} />
      </View>
    </SchoolCard>
  );
};

const styles = StyleSheet.create({
  side: { flex: 1, alignItems: 'center' },
  picture: { width: 40, height: 40, resizeMode: 'contain' },
  column: { flex: 1.8, gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  date: { width: 18, height: 18, resizeMode: 'contain' },
  subject: { width: 18, height: 18, resizeMode: 'contain', borderWidth: 1 },
  text: textStyle('regular', 12),
  name: { ...textStyle('bold', 12), flexShrink: 1 },
  count: textStyle('bold', 12, COLORS.FLAME),
});
