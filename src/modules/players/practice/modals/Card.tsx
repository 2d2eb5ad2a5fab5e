/*
 * Puts a titled card in the middle of a darkened, see-through modal. Visibility belongs to the
 * caller, and the back key is ignored, so the children must bring a button that closes it.
 */
import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { TitleCard } from '../../shared/dialogCards';
import { stay } from './useExit';

/**
 * veil is the opacity of the black behind the card, from 0 to 1.
 */
type Props = { visible: boolean; veil: number; title: string; children: ReactNode };

/** A small white card over the player. */
export const Card = ({ visible, veil, title, children }: Props) => (
  <Modal transparent visible={visible} animationType="fade" onRequestClose={stay}>
    <View style={[styles.veil, { backgroundColor: `rgba(0, 0, 0, ${veil})` }]}>
      <TitleCard title={title}>{children}</TitleCard>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
