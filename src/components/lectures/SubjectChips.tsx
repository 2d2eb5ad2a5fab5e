import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { getSubjectCardImage } from '@/shared/subjects/icons';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import type { Subject } from '@/store/digital-classroom/types';

const ALL: Subject = { id: '', text: 'Tất cả' };

type Props = {
  subjects: readonly Subject[] | null;
  /** Code of the highlighted one; empty for all. */
  chosen: string;
  onChoose: (code: string) => void;
};

export const SubjectChips = ({ subjects, chosen, onChoose }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.chips}
  >
    {[ALL, ...(subjects ?? [])].map(({ id, text }) => (
      <Pressable
        key={id}
        role="tab"
        aria-selected={id === chosen}
        hitSlop={6}
        onPress={() => onChoose(id)}
        style={[styles.chip, id === chosen && styles.chosen]}
      >
        <Image source={getSubjectCardImage(id)} style={styles.picture} />
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
      </Pressable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: 15, paddingVertical: 6 },
  chip: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
  },
  chosen: { backgroundColor: '#e3e9ff' },
  picture: { width: 18, height: 18, resizeMode: 'contain' },
  text: textStyle('bold', 13, COLORS.DARK_BLUE),
});
