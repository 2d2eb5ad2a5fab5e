/*
 * Shows the outcome of one assignment as a spinner, a waiting message or a scrollable report with
 * score and figures. The report comes from the parent, while this tab holds only the pending state
 * of a regrade request. Pressing the button goes through askForRegrade to retry, which sends the
 * request, shows a toast with the outcome and, if it was granted, asks the parent to reload.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLatest } from '@/shared/hooks/useLatest';
import { images } from '@/shared/images';
import { roundNumber } from '@/shared/numbers';
import { getResultColor } from '@/shared/statistics';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { showToast } from '@/shared/widgets/Toast';
import type { AssignmentResult } from '@/store/school-online/types';
import { countsOf, type Figure, paceOf } from './figures';
import { askForRegrade, useRegrade } from './useResult';

const Row = ({ title, icon, value, unit = '', kind = '' }: Figure) => {
  // The defaults above let a figure leave out its unit or kind. A value of 8 without a unit
  // becomes "8 " and is trimmed to "8", so no stray space shifts the right edge.
  const colors = useColors();
  return (
    <View style={[styles.row, { backgroundColor: colors.background }]}>
      <Image source={images[icon]} style={styles.icon} />
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      <Text style={[styles.value, { color: getResultColor(kind) }]}>
        {`${value} ${unit}`.trim()}
      </Text>
    </View>
  );
};

type Props = {
  assignId: string;
  report: AssignmentResult | undefined;
  isLoading: boolean;
  /** The server's own word on why there is no result. */
  message?: string;
  /**
   * Called only after a granted regrade, since a refusal leaves nothing new to fetch.
   */
  onReload: () => void;
};

/**
 * The hooks stay above the early returns, because React needs them to run in the same order on
 * each render.
 */
export const ResultTab = ({ assignId, report, isLoading, message, onReload }: Props) => {
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  const regrade = useRegrade(assignId);
  const [isPending, setPending] = useState(false);
  const ask = useLatest();

  // Success is read from the boolean that regrade resolves to, and pending is cleared before
  // either toast appears.
  const retry = async () => {
    // Taken before the await, so that the check afterwards can tell whether this call still
    // counts.
    const isHere = ask();
    // Disables the button and swaps its label for a spinner, so a second press cannot send another
    // request meanwhile.
    setPending(true);
    const isGranted = await regrade(report);
    // A stale call ends here without touching state, showing a toast or reloading.
    if (!isHere()) return;
    setPending(false);
    if (!isGranted) {
      showToast('error', 'Thông báo', 'Yêu cầu chấm lại thất bại! ❌');
      return;
    }
    showToast('success', 'Thông báo', 'Yêu cầu chấm lại thành công! ✅');
    onReload();
  };

  const background = { backgroundColor: colors.colorItemProgress };
  // Loading is tested before the report, so a reload hides the old result behind the spinner even
  // if the parent still passes it.
  if (isLoading) {
    return (
      <View style={[styles.middle, background]}>
        <ActivityIndicator aria-label="Đang tải" size={35} color="#9C9C9C" />
      </View>
    );
  }
  // The fallback uses || rather than ??, so an empty message also gives the waiting text instead
  // of a blank screen.
  if (!report) {
    return (
      <View style={[styles.screen, background]}>
        <Text style={styles.message}>{message || 'Bài tập đang chờ được chấm điểm'}</Text>
      </View>
    );
  }
  // The bottom padding adds the safe area inset, so an inset of 34 gives 64 and the button scrolls
  // clear of it. The counts drop their unit before reaching Row, while the pace figures keep
  // theirs. Titles serve as keys and must be unique within each list.
  return (
    <ScrollView
      style={[styles.screen, background]}
      contentContainerStyle={{ paddingBottom: 30 + bottom }}
    >
      <View style={styles.score}>
        <Text style={[styles.title, { color: colors.text }]}>Điểm số</Text>
        <View style={styles.badge}>
          <Image source={images.score_9} style={styles.badgePicture} />
          <Text style={styles.points}>{roundNumber(report.totalScore)}</Text>
        </View>
        <Text style={[styles.value, { color: colors.text }]}>điểm</Text>
      </View>
      {countsOf(report).map(({ unit: _, ...figure }) => (
        <Row key={figure.title} {...figure} />
      ))}
      <View style={styles.gap} />
      {paceOf(report).map(figure => (
        <Row key={figure.title} {...figure} />
      ))}
      <RippleTouchable
        radius={5}
        disabled={isPending}
        aria-label="Yêu cầu chấm lại"
        aria-busy={isPending}
        onPress={() => askForRegrade(() => void retry())}
        style={styles.button}
      >
        {isPending ? (
          <ActivityIndicator color={COLORS.WHITE} />
        ) : (
          <Text style={styles.buttonText}>Yêu cầu chấm lại</Text>
        )}
      </RippleTouchable>
    </ScrollView>
  );
};

/**
 * The flex on title pushes whatever follows it to the right edge, in the figure rows and the score
 * row alike. badgePicture is taken out of the layout, which lets the points sit centred on top of
 * it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: {
    ...textStyle('regular', 14, COLORS.TEXT_OFF),
    marginTop: 200,
    paddingHorizontal: 20,
    textAlign: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  icon: { width: 30, height: 30, resizeMode: 'contain' },
  title: { ...textStyle('regular', 15), flex: 1 },
  value: textStyle('bold', 15),
  gap: { height: 24 },
  score: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14 },
  badge: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  badgePicture: { ...StyleSheet.absoluteFill, width: 50, height: 50 },
  points: textStyle('bold', 16, COLORS.WHITE),
  button: {
    height: RFSquare(42),
    marginTop: 24,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 200,
    paddingHorizontal: 20,
    borderRadius: 5,
    backgroundColor: COLORS.DARK_BLUE,
  },
  buttonText: textStyle('bold', 16, COLORS.WHITE),
});
