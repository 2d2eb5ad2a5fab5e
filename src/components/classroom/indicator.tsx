/*
 * Maps a status number to a Vietnamese label with its two colours and draws it as a pill.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { sectionFontSize } from '@/shared/theme/sectionSizing';
import { textStyle } from '@/shared/theme/text';

/**
 * Taken out of the enum so that they can serve as computed keys in the table below.
 */
const { ToDo, Doing, Submit, Done, NotOpen, TimeOut } = AssigmentInfoStatus;

/** How the pupil stands with a homework or a mission. Other statuses have no words here. */
export const enumIndicator: Record<
  number,
  { label: string; background: string; color: string } | undefined
> = {
  [ToDo]: { label: 'Chưa làm', background: '#FFE7E7', color: '#F53031' },
  [Doing]: { label: 'Đang làm', background: '#FFEDDF', color: '#FE6E02' },
  [Submit]: { label: 'Đã gửi', background: '#DFFFE2', color: '#00BE2A' },
  [Done]: { label: 'Đã làm', background: '#E4F1FF', color: '#0085FF' },
  [NotOpen]: { label: 'Chưa mở', background: '#FFE7E7', color: '#F53031' },
  [TimeOut]: { label: 'Hết hạn', background: '#F2F2F2', color: '#909090' },
};

export const Indicator = ({ status }: { status: number }) => {
  // The empty object keeps a status without an entry from throwing: the pill then keeps its 90 by
  // 30 space, but has neither text nor background.
  const { label, background, color } = enumIndicator[status] ?? {};
  return (
    <View style={[styles.pill, { backgroundColor: background }]}>
      <Text style={[styles.label, { color }]}>{label}</Text>
    </View>
  );
};

/**
 * The fixed width gives pills the same size whatever their label, and a radius of 15, half the
 * height, rounds the ends fully.
 */
const styles = StyleSheet.create({
  pill: { width: 90, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
  label: textStyle('bold', sectionFontSize(12)),
});
