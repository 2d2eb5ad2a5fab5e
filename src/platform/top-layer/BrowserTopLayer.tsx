import { Modal } from 'react-native';
import type { TopLayerComponent } from './types';

/** A browser's modals lie in the order in which they were made: this one is made when it opens. */
export const BrowserTopLayer: TopLayerComponent = ({ visible, onRequestClose, children }) =>
  visible ? (
    <Modal transparent visible animationType="fade" onRequestClose={onRequestClose}>
      {children}
    </Modal>
  ) : null;
