/*
 * Asks in a fox card whether to stop the exercise, opened by the parent through the ref. It brings
 * its own modal and veil instead of using Card, but follows the same useExit state: staying closes
 * it, leaving closes it and goes back.
 */
import { type Ref, useImperativeHandle } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { FoxCard } from '../../shared/dialogCards';
import { type ExitModalHandle, stay, useExit } from './useExit';

export const FoxPopup = ({ ref }: { ref?: Ref<ExitModalHandle> }) => {
  const { visible, show, close, leave } = useExit();
  useImperativeHandle(ref, () => ({ show }));
  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={stay}>
      <View style={styles.veil}>
        <FoxCard
          question="Bạn có chắc chắn muốn dừng bài tập này?"
          onLeave={leave}
          onStay={close}
        />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
