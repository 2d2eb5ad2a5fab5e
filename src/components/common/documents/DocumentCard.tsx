/*
 * Draws one assigned document with its icon, facts and a button. The file type decides the icon
 * and the caption, but the action comes from outside through `onPress`. `assignTime` turns the
 * stored time into the two texts of the date line.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { convertDateAndYear, convertTimeDMY } from '@/shared/time';
import type { RowProps } from '@/shared/widgets/RowList';
import type { AssignedDocument } from '@/store/digital-classroom/types';
import { DocumentActionButton } from './DocumentActionButton';
import { getFileTypeIcon, isHideViewDocument } from './kinds';

/** When the paper was given out; empty texts where the record doesn't say. */
export const assignTime = ({ timeAssign }: AssignedDocument) => {
  // Keeps what stands before the first space; an empty text splits into one empty part, so `hour`
  // is then empty.
  const [hour = ''] = convertTimeDMY(timeAssign).split(' ');
  // An empty `hour` is passed on as `day` without converting anything. `timeAssign` is in seconds
  // and becomes milliseconds here: 1700000000 turns into 1700000000000.
  return { hour, day: hour && convertDateAndYear(timeAssign * 1000) };
};

/** One paper. `onPress` is what its button does: keep a picture, look at anything else. */
export const DocumentCard = ({ item, place, onPress }: RowProps<AssignedDocument>) => {
  const colors = useColors();
  // A type without an icon leaves the column empty but 40 wide, so the texts of all cards line up.
  const icon = getFileTypeIcon(item.typeFile);
  const { hour, day } = assignTime(item);
  const fact = [styles.fact, { color: colors.textDescription }];
  // Both captions call the same `onPress`, so whoever passes it must tell the file types apart
  // just as the caption does. Without an hour the date line shows its label alone.
  return (
    <View style={[styles.card, { backgroundColor: colors.colorItemProgress }]}>
      <View style={styles.icon}>{icon && <Image source={icon} />}</View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.name, { color: colors.text }]}>
          {item.name}
        </Text>
        <Text style={fact}>Ngày giao: {hour && `${hour}, ${day}`}</Text>
        <Text numberOfLines={1} style={fact}>
          Giáo viên: {item.userAssign}
        </Text>
        <DocumentActionButton
          title={isHideViewDocument(item.typeFile) ? 'Tải về' : 'Xem'}
          onPress={() => onPress(item, place)}
        />
      </View>
    </View>
  );
};

/**
 * `texts` takes the width beside the icon, so long names wrap there instead of running out of the
 * card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 10,
  },
  icon: { width: 40 },
  texts: { flex: 1, gap: 3 },
  name: textStyle('bold', RFFonsize(14)),
  fact: textStyle('regular', RFFonsize(12)),
});
