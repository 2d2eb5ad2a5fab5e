/*
 * Shows the running counts of right, wrong and skipped answers, the time spent, a pause button and
 * a progress bar. Counts and percentage come from the store, while loading and timeStatus come
 * from the player through props.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { Colors } from '@/shared/theme/editions';
import { PercentProgressBar } from '@/shared/widgets/PercentProgressBar';
import { useAppSelector } from '@/store/hooks';
import { HeaderButton } from '../../shared/HeaderButton';
import type { PracticeHeaderProps } from '../types';
import { AnswerCounter, ElapsedTimeView } from './counters';
import { Percentage } from './parts';

export const HeaderPracticePrimary = ({ goBack, loading, timeStatus }: PracticeHeaderProps) => {
  // Takes the whole slice, so any change in it renders this header again.
  const practice = useAppSelector(state => state.practicePlaying);
  // What an earlier practice left behind must not show.
  const shown = (count: number | undefined) => (loading ? 0 : (count ?? 0));
  // Each count goes through shown before display: with 4 in the store it gives 0 while loading and
  // 4 afterwards, and a count not yet set gives 0.
  const { totalCorrect, totalInCorrect, totalSkip } = practice.countAnswer;
  // Worked out once for both the bar and the figure beside it, so the two can't disagree.
  const percentComplete = shown(practice.percentComplete);
  return (
    <View style={[styles.header, { paddingTop: useSafeAreaInsets().top + 10 }]}>
      <View style={styles.row}>
        <AnswerCounter
          label="Đúng"
          value={shown(totalCorrect)}
          icon={require('@/modules/assets/icons/icon_question_true.png')}
        />
        <AnswerCounter
          label="Sai"
          value={shown(totalInCorrect)}
          icon={require('@/modules/assets/icons/icon_question_false.png')}
        />
        <AnswerCounter
          label="Bỏ qua"
          value={shown(totalSkip)}
          icon={require('@/modules/assets/icons/icon_question_skip.png')}
        />
        <View style={styles.gap} />
        <ElapsedTimeView timeStatus={timeStatus} />
        <HeaderButton
          label="Tạm dừng"
          picture={require('@/modules/assets/icons/pause_icon.png')}
          tintColor={COLORS.WHITE}
          onPress={goBack}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.gap}>
          <PercentProgressBar
            widthProps="100%"
            progress={percentComplete}
            color={Colors.velmora.colorSuccess}
          />
        </View>
        <Percentage value={percentComplete} color={COLORS.WHITE} />
      </View>
    </View>
  );
};

/**
 * The gap style has two uses: as an empty view it pushes the time and the pause button to the
 * right edge, and around the progress bar it gives the bar all the width the percentage leaves.
 */
const styles = StyleSheet.create({
  header: {
    gap: 8,
    paddingHorizontal: 14,
    paddingBottom: 8,
    backgroundColor: Colors.velmora.colorPrimary,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  gap: { flex: 1 },
});
