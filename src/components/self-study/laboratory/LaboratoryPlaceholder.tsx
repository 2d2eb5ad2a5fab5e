import { StyleSheet, View } from 'react-native';
import { WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import { Repeated } from '../Repeated';

const { width, height } = WINDOW;

const Card = () => (
  <View style={styles.card}>
    <ShimmerBar autoRun width={width * 0.35} height={height * 0.12} style={styles.picture} />
    <ShimmerBar autoRun width={90} height={10} />
  </View>
);

const Row = () => (
  <View style={styles.row}>
    <Repeated Row={Card} count={2} />
  </View>
);

/** Holds the place of the simulations. */
export const LaboratoryPlaceholder = () => (
  <View style={styles.list}>
    <ShimmerBar autoRun width={width * 0.9} height={height * 0.15} style={styles.picture} />
    <Repeated Row={Row} count={4} />
  </View>
);

const styles = StyleSheet.create({
  list: { alignItems: 'center', gap: 14 },
  row: { width: width * 0.9, flexDirection: 'row', justifyContent: 'space-between' },
  card: { gap: 10, padding: width * 0.03, borderRadius: 10, backgroundColor: COLORS.WHITE },
  picture: { borderRadius: 8 },
});
