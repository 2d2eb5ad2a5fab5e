import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { isIpad, WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { ShimmerBar, startSweeping } from '@/shared/widgets/ShimmerBar';

const ROWS = Array.from({ length: 7 }, (_, row) => row);
const LINE = WINDOW.width - (isIpad() ? 250 : 150);

/** The place of a contest's rounds until they are there. */
export const ExamListSkeleton = () => {
  const [sweep] = useState(() => new Animated.Value(-1));
  useEffect(() => startSweeping(sweep), [sweep]);
  return (
    <View role="progressbar" aria-label="Đang tải" style={styles.list}>
      {ROWS.map(row => (
        <View key={row} style={styles.row}>
          <ShimmerBar sweep={sweep} width={60} height={60} style={styles.circle} />
          <View style={styles.lines}>
            <View style={styles.first}>
              <ShimmerBar sweep={sweep} width={20} height={20} />
              <ShimmerBar sweep={sweep} width={LINE - 30} height={10} />
            </View>
            <ShimmerBar sweep={sweep} width={LINE} height={10} />
            <ShimmerBar sweep={sweep} width={LINE} height={10} />
          </View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, gap: 12, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: isIpad() ? 50 : 10,
    padding: 12,
    borderWidth: 1.5,
    borderColor: COLORS._C4C4C4,
    borderRadius: 5,
  },
  circle: { borderRadius: 30 },
  lines: { flex: 1, gap: 8, overflow: 'hidden' },
  first: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
