import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useAfterModal } from '@/shared/hooks/useAfterModal';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { DialogShade } from '@/shared/widgets/DialogShade';

type Props = {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** Runs once the modal has gone, so that it may raise an alert. */
  handleSubmit: () => void;
};

export const SubmitConfirmModal = ({ visible, setVisible, handleSubmit }: Props) => {
  const { afterModal, onDismiss } = useAfterModal();
  const close = () => setVisible(false);
  const confirm = () => {
    close();
    afterModal(handleSubmit);
  };
  return (
    <DialogShade
      visible={visible}
      onClose={close}
      onDismiss={onDismiss}
      color={COLORS.OPACITY_BACKGROUND}
    >
      <BounceInView style={styles.card}>
        <Text style={styles.text}>Bạn có đồng ý nộp bài không?</Text>
        <View style={styles.buttons}>
          <Pressable role="button" onPress={confirm} style={[styles.button, styles.confirm]}>
            <Text style={styles.label}>Xác nhận</Text>
          </Pressable>
          <Pressable role="button" onPress={close} style={[styles.button, styles.cancel]}>
            <Text style={styles.label}>Huỷ bỏ</Text>
          </Pressable>
        </View>
      </BounceInView>
    </DialogShade>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 360,
    gap: 20,
    padding: 20,
    borderRadius: 12,
    backgroundColor: COLORS.WHITE,
  },
  text: { ...textStyle('bold', 16, COLORS.TEXT), textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  confirm: { backgroundColor: '#026FC5' },
  cancel: { backgroundColor: '#6c757d' },
  label: textStyle('bold', 15, COLORS.WHITE),
});
