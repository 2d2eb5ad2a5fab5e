/*
 * Stacks ShimmerBar blocks of fixed sizes, with the same three-part row twice and two wide bars
 * below; it takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';

const Row = () => (
  <View style={styles.row}>
    <ShimmerBar width={24} height={24} />
    <ShimmerBar width={150} />
    <ShimmerBar width={24} height={24} />
  </View>
);

/** Holds the place of the card's content. */
export const SchoolPauseShimmer = () => (
  <View aria-label="Đang tải" style={styles.box}>
    <ShimmerBar width={180} height={20} />
    <ShimmerBar width={200} height={146} />
    <ShimmerBar width={240} />
    <ShimmerBar width={200} />
    <Row />
    <Row />
    <View style={styles.row}>
      <ShimmerBar width={120} height={40} />
      <ShimmerBar width={120} height={40} />
    </View>
  </View>
);

/**
 * A row needs the full width because the box centres its children: without it there would be no
 * spare room for space-evenly to share out.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 14, paddingVertical: 6 },
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
});
