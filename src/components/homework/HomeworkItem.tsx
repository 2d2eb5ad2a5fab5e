import { Image, StyleSheet, Text, View } from 'react-native';
import {
  assigmentStatusColor,
  getAssigmentStatus,
} from '@/components/common/assignments/assignmentStatus';
import { AssignmentType } from '@/shared/constants/enums';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { convertTimeDMYHM } from '@/shared/time';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowEntrance } from '@/shared/widgets/RowEntrance';
import type { RowProps } from '@/shared/widgets/RowList';
import type { AssignmentItem } from '@/store/school-online/types';

const Time = ({ time, color }: { time: number; color: string }) => {
  const colors = useColors();
  return (
    <View style={styles.time}>
      <Image source={images.iconDateEnd} style={{ tintColor: color }} />
      <Text style={[styles.small, { color: colors.text }]}>{convertTimeDMYHM(time)}</Text>
    </View>
  );
};

export const HomeworkItem = ({ item, place, onPress }: RowProps<AssignmentItem>) => {
  const colors = useColors();
  const { name, status, assignmentType, timeStart, timeEnd } = item;
  const isExam = assignmentType === AssignmentType.exam;
  const color = assigmentStatusColor(status) ?? colors.textDescription;
  return (
    <RowEntrance place={place}>
      <RippleTouchable aria-label={name} onPress={() => onPress(item, place)} radius={10}>
        <View style={styles.strip}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
        <View style={[styles.body, { backgroundColor: colors.colorItemProgress }]}>
          <View style={styles.row}>
            <View style={styles.kind}>
              <Image source={isExam ? images.icon_baikiemtraV3 : images.icon_baituluyenV3} />
              <Text style={[styles.text, { color: colors.text }]}>
                {isExam ? ' Bài kiểm tra' : ' Bài tự luyện'}
              </Text>
            </View>
            <Text style={[styles.badge, { color, borderColor: color }]}>
              {getAssigmentStatus(status)}
            </Text>
          </View>
          <View style={styles.row}>
            <Time time={timeStart} color={COLORS.EMERALD} />
            <Time time={timeEnd} color="#EB5757" />
          </View>
        </View>
      </RippleTouchable>
    </RowEntrance>
  );
};

const styles = StyleSheet.create({
  strip: {
    zIndex: 1,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: COLORS.DARK_BLUE,
  },
  name: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  body: {
    minHeight: 90,
    justifyContent: 'space-evenly',
    paddingHorizontal: 12,
    // Android dashes only a border with four sides: the strip hides the upper one.
    marginTop: -1,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  kind: { flexDirection: 'row', alignItems: 'center' },
  text: textStyle('regular', RFFonsize(13)),
  badge: {
    ...textStyle('regular', RFFonsize(12)),
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderWidth: 0.5,
    borderRadius: 5,
  },
  time: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  small: textStyle('regular', RFFonsize(11)),
});
