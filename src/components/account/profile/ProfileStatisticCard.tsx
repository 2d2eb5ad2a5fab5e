/*
 * Shows four figures about the pupil's work as coloured cells. Mounting dispatches
 * statisticProfileAction, and the card draws whatever statisProfile holds in the store, so it
 * redraws when that changes. The CELLS table decides what appears: each entry turns the statistic
 * into its own finished text, and the component just lays the entries out.
 */
import { useEffect } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { statisticProfileAction } from '@/store/statistics/slice';
import type { AccountStatistic } from '@/store/statistics/types';

/**
 * One cell of the card. A new figure needs just another entry in CELLS.
 */
type Cell = {
  label: string;
  icon: ImageSourcePropType;
  /**
   * Used for both the border and the figure.
   */
  color: string;
  /**
   * Takes a partial statistic, so each version has to cope with a field that is absent.
   */
  figureOf: (statistic: Partial<AccountStatistic>) => string;
};

/**
 * Turns a loose value into a whole number: "12.6" gives 13, while undefined or unreadable text
 * becomes NaN and then 0, so NaN never reaches the screen. Passing turn replaces the rounding.
 */
const whole = (value: unknown, turn = Math.round) => turn(Number(value) || 0);

/**
 * Labels double as React keys, so they must differ from one another.
 */
const CELLS: Cell[] = [
  {
    label: 'Câu đã làm',
    icon: require('@/asserts/icon/icon_questionPro.png'),
    color: '#55B619',
    // Printed as it comes, without rounding; null and undefined show as 0.
    figureOf: ({ totalQuestion }) => `${totalQuestion ?? 0}`,
  },
  {
    label: 'Luyện tập',
    icon: require('@/asserts/icon/time.png'),
    color: '#56CCF2',
    // Counts full hours from seconds: 7,199 gives 1 and 7,200 gives 2. Rounding down keeps an
    // unfinished hour from being counted.
    figureOf: ({ timePractice }) =>
      `${whole(timePractice, seconds => Math.floor(seconds / 3_600))} giờ`,
  },
  {
    label: 'Tốc độ',
    icon: require('@/asserts/icon/icon_speedPro.png'),
    color: '#7E96EC',
    figureOf: ({ speed }) => `${whole(speed)} câu/giờ`,
  },
  {
    label: 'Độ chính xác',
    icon: require('@/asserts/icon/icon_sicuryPro.png'),
    color: '#FF6213',
    // The value is already on a scale of 100, so it is rounded and not multiplied: 87.5 shows as
    // 88%.
    figureOf: ({ accuracy }) => `${whole(accuracy)}%`,
  },
];

export const ProfileStatisticCard = () => {
  const colors = useColors();
  const dispatch = useAppDispatch();
  const statistic = useAppSelector(state => state.statisticReducer.statisProfile);
  // dispatch stays the same between renders, so this asks once per mount and not on each redraw.
  useEffect(() => {
    dispatch(statisticProfileAction({}));
  }, [dispatch]);

  return (
    <View style={styles.card}>
      {CELLS.map(({ label, icon, color, figureOf }) => (
        <View
          key={label}
          style={[styles.cell, { borderColor: color, backgroundColor: colors.background }]}
        >
          <Image source={icon} style={styles.icon} />
          <View style={styles.texts}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.figure, { color }]}>
              {figureOf(statistic)}
            </Text>
            <Text style={[styles.label, { color: colors.textStatisPack }]}>{label}</Text>
          </View>
        </View>
      ))}
    </View>
  );
};

/**
 * A basis of 45% puts two cells on a line, since a third would need 135%. flexGrow then shares out
 * the width that is left.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 24 },
  cell: {
    flexBasis: '45%',
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderRadius: 5,
    boxShadow: '0 1px 4px rgba(16, 24, 48, 0.12)',
  },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  texts: { flexShrink: 1, alignItems: 'flex-end' },
  figure: textStyle('bold', RFFonsize(17), COLORS.DARK_BLUE),
  label: textStyle('regular', RFFonsize(12)),
});
