import { Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { TopLayerComponent } from './types';

/** Android puts each new modal above the others; an iPhone leaves out the second. */
export const PhoneTopLayer: TopLayerComponent = ({ visible, onRequestClose, children }) => {
  if (Platform.OS !== 'ios') {
    return (
      <Modal
        transparent
        statusBarTranslucent
        visible={visible}
        animationType="fade"
        onRequestClose={onRequestClose}
      >
        {children}
      </Modal>
    );
  }
  if (!visible) return null;
  return (
    <FullWindowOverlay>
      <View accessibilityViewIsModal style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </FullWindowOverlay>
  );
};
