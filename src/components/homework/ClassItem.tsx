import { Image, StyleSheet, Text, View } from 'react-native';
import { getBackroundSubject } from '@/shared/subjects/display';
import { getIconSubject } from '@/shared/subjects/icons';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { RowProps } from '@/shared/widgets/RowList';
import type { SchoolClass } from '@/store/school-online/types';

export const ClassItem = ({ item, place, onPress }: RowProps<SchoolClass>) => {
  const colors = useColors();
  const { name, subCode, subjectCode, listTeacher } = item;
  return (
    <RippleTouchable
      color={getBackroundSubject(subjectCode)}
      radius={10}
      onPress={() => onPress(item, place)}
      style={[styles.card, { backgroundColor: colors.colorItemProgress }]}
    >
      <Image source={getIconSubject(subjectCode)} style={styles.icon} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {subCode ? `${name} "${subCode}"` : name}
        </Text>
        <Text numberOfLines={1} style={[styles.teacher, { color: colors.text }]}>
          Giáo Viên: {listTeacher?.[0]?.name}
        </Text>
      </View>
    </RippleTouchable>
  );
};

const ICON = RFSquare(50);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 10,
  },
  icon: { width: ICON, height: ICON, resizeMode: 'contain' },
  texts: { flex: 1, gap: 4 },
  name: textStyle('bold', RFFonsize(15)),
  teacher: textStyle('regular', RFFonsize(13)),
});
