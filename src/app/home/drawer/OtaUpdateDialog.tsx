/*
 * Shows a dialog saying that the installed version is the latest. The parent holds a handle and
 * calls show; from then on the dialog keeps its own visible state and closes itself.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Modal, StyleSheet, Text, View } from 'react-native';
import { appVersionName } from '@/platform/device-info';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { dialogStyles } from './dialogStyles';

export interface OtaUpdateHandle {
  /** Tells that the installed version is the latest. */
  show(): void;
}

/**
 * The box alone, without Modal or state, so closing is left to onClose.
 */
export const Uptodate = ({ onClose }: { onClose: () => void }) => {
  const colors = useColors();
  // Placed last in the style arrays, so it overrides the fixed colours of dialogStyles and follows
  // the colour mode.
  const color = { color: colors.text };
  return (
    <View style={[dialogStyles.box, { backgroundColor: colors.background }]}>
      <Image source={images.icon_app} />
      <View style={styles.titleRow}>
        <Image source={require('@/asserts/icon/icon_updated.png')} style={styles.tick} />
        <Text role="heading" style={[dialogStyles.title, color]}>
          Bạn đã cập nhật
        </Text>
      </View>
      <Text style={[dialogStyles.text, color]}>
        Phiên bản Ridavazed hiện tại <Text style={dialogStyles.bold}>{appVersionName}</Text> của bạn
        đã là bản mới nhất.
      </Text>
      <ButtonSquare title="Đóng" onPress={onClose} containerStyle={styles.close} />
    </View>
  );
};

export const OtaUpdateDialog = ({ ref }: { ref: Ref<OtaUpdateHandle> }) => {
  const [visible, setVisible] = useState(false);
  // Gives the parent show and nothing else; there is no way to hide the dialog from outside.
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }));
  // Shared by the button and by onRequestClose, which is Android's back button.
  const hide = () => setVisible(false);
  return (
    <Modal visible={visible} transparent animationType="fade" onRequestClose={hide}>
      <View style={dialogStyles.veil}>
        <Uptodate onClose={hide} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tick: { width: 24, height: 24 },
  close: { width: 80, marginBottom: 0 },
});
