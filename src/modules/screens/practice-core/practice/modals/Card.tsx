/*
 * Lays a titled card over a darkened screen. It keeps no state: the caller opens and closes it
 * through `visible`, and a system request to close goes to `stay`.
 */
import type { ReactNode } from 'react';
import { Modal, StyleSheet, Text, View } from 'react-native';
import { stay } from './useExit';

/**
 * `veil` is the opacity of the black, from 0 to 1.
 */
type Props = { visible: boolean; veil: number; title: string; children: ReactNode };

/** A small white card over the player. */
export const Card = ({ visible, veil, title, children }: Props) => (
  <Modal transparent visible={visible} animationType="fade" onRequestClose={stay}>
    <View style={[styles.veil, { backgroundColor: `rgba(0, 0, 0, ${veil})` }]}>
      <View style={styles.card}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
    </View>
  </Modal>
);

/**
 * The width limit of 420 takes effect on screens wider than 468, as the veil pads 24 on both
 * sides.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: {
    width: '100%',
    maxWidth: 420,
    gap: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  title: { fontFamily: 'Nunito-Bold', fontSize: 18, textAlign: 'center', color: '#383838' },
});
