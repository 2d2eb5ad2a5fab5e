import { Image, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { getBackroundSubject } from '@/shared/subjects/display';
import { getIconSubject } from '@/shared/subjects/icons';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

type Props = {
  subjectId: string;
  subjectName: string;
  /** A knowledge item of the subject, and how many questions are marked in it. */
  knowledgeName?: string;
  count?: number;
  onPress: () => void;
};

/** A subject, or one of its knowledge items, in the subject's colour. */
export const BookmarkRow = ({ subjectId, subjectName, knowledgeName, count, onPress }: Props) => {
  const colors = useColors();
  const color = getBackroundSubject(subjectId);
  return (
    <RippleTouchable
      aria-label={knowledgeName ?? subjectName}
      onPress={onPress}
      style={[styles.row, { borderColor: color, backgroundColor: colors.colorItemProgress }]}
    >
      <Image source={getIconSubject(subjectId)} style={styles.icon} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.subject, { color }]}>
          {subjectName}
        </Text>
        {knowledgeName !== undefined && (
          <Text numberOfLines={2} style={[styles.knowledge, { color: colors.textDescription }]}>
            {knowledgeName}
          </Text>
        )}
      </View>
      <View style={styles.note}>
        <Image source={images.icon_note_active} tintColor={color} />
        {count !== undefined && <Text style={styles.count}>{count}</Text>}
      </View>
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 14,
    marginHorizontal: 16,
    padding: 10,
    borderWidth: 1,
    borderRadius: 14,
    overflow: 'hidden',
  },
  icon: { width: 46, height: 46, resizeMode: 'contain' },
  texts: { flex: 1, gap: 4 },
  subject: { ...textStyle('bold', RFFonsize(15)), textTransform: 'capitalize' },
  knowledge: textStyle('regular', RFFonsize(12)),
  note: { alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute', ...textStyle('bold', RFFonsize(10), COLORS.WHITE) },
});
