import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { useOnLeave } from '@/shared/hooks/useOnLeave';

type Props = { visible: boolean; hideModal: () => void; children: ReactNode };

/** A page of its own over the whole screen. Only its close picture and the back button close it. */
export const ModalFrame = ({ visible, hideModal, children }: Props) => {
  useOnLeave(hideModal);
  return (
    <Modal visible={visible} animationType="fade" onRequestClose={hideModal}>
      {children}
    </Modal>
  );
};
