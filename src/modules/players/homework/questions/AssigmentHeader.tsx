import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AssignmentType } from '@/shared/constants/enums';
import { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertCountdown } from '@/shared/time';
import { useAppSelector } from '@/store/hooks';
import { HeaderBand, headerColor } from '../../shared/HeaderBand';
import { useHomeworkCountdown } from '../shared/timeEnd';

type TimerProps = { endTime: number; color: string; onEndTime: () => void };

export const HomeworkHeaderTimer = ({ endTime, color, onEndTime }: TimerProps) => (
  <View style={styles.timer}>
    <Text role="timer" style={[styles.time, { color }]}>
      {convertCountdown(useHomeworkCountdown(endTime, onEndTime))}
    </Text>
  </View>
);

type TitleProps = { title: string; userName: string; color: string };

/** Of a homework and of its result. */
export const HeaderTitles = ({ title, userName, color }: TitleProps) => (
  <View style={styles.titles}>
    <Text role="heading" numberOfLines={1} style={[styles.title, { color }]}>
      {title}
    </Text>
    <Text numberOfLines={1} style={[styles.name, { color }]}>
      {userName}
    </Text>
  </View>
);

type Props = {
  typeApp: TypeApp;
  goBack: () => void;
  /** The first question isn't there yet: no countdown. */
  loading: boolean;
  title: string;
  userName: string;
  /** "Nộp bài" */
  confirmPress: () => void;
  onEndTime: () => void;
};

export const AssigmentHeader = (props: Props) => {
  const { typeApp, goBack, loading, title, userName, confirmPress, onEndTime } = props;
  const { assigmentType, endTime } = useAppSelector(state => state.assigmentPlaying);
  const isKids = typeApp === TypeApp.Kids;
  const color = headerColor(typeApp);
  return (
    <HeaderBand typeApp={typeApp} goBack={goBack}>
      {!loading && assigmentType === AssignmentType.exam && endTime !== null && (
        <HomeworkHeaderTimer endTime={endTime} color={color} onEndTime={onEndTime} />
      )}
      <HeaderTitles title={title} userName={userName} color={color} />
      <Pressable
        role="button"
        hitSlop={8}
        onPress={confirmPress}
        style={({ pressed }) => [styles.submit, isKids && styles.kids, pressed && styles.pressed]}
      >
        <Text style={[styles.label, isKids && styles.kidsLabel]}>Nộp bài</Text>
      </Pressable>
    </HeaderBand>
  );
};

const styles = StyleSheet.create({
  timer: {
    minWidth: 70,
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: 6,
  },
  time: { ...textStyle('bold', 15), fontVariant: ['tabular-nums'] },
  titles: { flex: 1 },
  title: textStyle('bold', 15),
  name: textStyle('regular', 12),
  submit: {
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 6,
    backgroundColor: COLORS.WHITE,
  },
  kids: { borderRadius: 18, backgroundColor: COLORS.PINK },
  pressed: { opacity: 0.6 },
  label: textStyle('bold', 14, COLORS.DARK_BLUE),
  kidsLabel: { color: COLORS.WHITE },
});
