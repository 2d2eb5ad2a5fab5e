/*
 * Leads through deleting an account in two steps inside one dialog. A parent opens it through the
 * ref's show, which starts at the warning; agreeing there swaps in DeleteAccountForm. The dialog
 * owns both the step and the busy flag, and its ways of closing run through hide, which does
 * nothing while a deletion is under way.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { DialogShade } from '@/shared/widgets/DialogShade';
import { Icon } from '@/shared/widgets/Icon';
import { DeleteAccountForm } from './DeleteAccountForm';
import { PanelButtons } from './PanelButtons';

/**
 * Each text is also its React key, so no two may be the same.
 */
const CONSEQUENCES = [
  'Tên, ảnh đại diện, số điện thoại và tất cả nội dung khác mà bạn đã thêm đều bị xóa vĩnh viễn',
  'Bạn sẽ không thể kích hoạt lại tài khoản',
];

type WarningProps = { onAgree: () => void; onCancel: () => void };

/**
 * Passes its props on to PanelButtons whole. No disabled is among them, so both buttons work
 * throughout this step.
 */
const Warning = (buttons: WarningProps) => {
  const color = { color: useColors().text };
  return (
    <View style={styles.warning}>
      <Text style={styles.heading}>Cảnh báo</Text>
      {CONSEQUENCES.map(text => (
        <View key={text} style={styles.line}>
          <Icon name="check-square" size={20} color={COLORS._C4C4C4} />
          <Text style={[styles.text, color]}>{text}</Text>
        </View>
      ))}
      <PanelButtons {...buttons} />
    </View>
  );
};

/**
 * What a parent can do with the ref. It can open the dialog but not close it.
 */
export interface DeleteAccountModalRef {
  show(): void;
}

/** Warns first, then asks for the password. */
export const DeleteAccountModal = ({ ref }: { ref?: Ref<DeleteAccountModalRef> }) => {
  const colors = useColors();
  // One value instead of two flags, so the warning and the form can't both be showing. Leaving
  // "form" unmounts the form, and the typed password goes with it.
  const [step, setStep] = useState<'hidden' | 'warning' | 'form'>('hidden');
  // Kept here and not in the form because hide has to read it.
  const [isBusy, setBusy] = useState(false);
  // Who could close it now would take the account for kept.
  const hide = () => {
    // The shade, the area behind the panel and both cancel buttons end up here.
    if (!isBusy) setStep('hidden');
  };
  // The empty list is enough, as setStep never changes. Since show sets "warning", reopening never
  // lands directly on the password.
  useImperativeHandle(ref, () => ({ show: () => setStep('warning') }), []);

  // The full-size Pressable comes before the panel so that it lies beneath it: taps beside the
  // panel close the dialog, taps on the panel don't.
  return (
    <DialogShade visible={step !== 'hidden'} onClose={hide}>
      <Pressable aria-label="Đóng" style={StyleSheet.absoluteFill} onPress={hide} />
      <View role="dialog" style={[styles.panel, { backgroundColor: colors.background }]}>
        <Image source={images.icon_warning_remove} style={styles.picture} />
        <Text role="heading" style={[styles.title, { color: colors.error }]}>
          Xóa tài khoản
        </Text>
        {step === 'form' ? (
          <DeleteAccountForm isBusy={isBusy} onBusy={setBusy} onClose={hide} />
        ) : (
          <Warning onAgree={() => setStep('form')} onCancel={hide} />
        )}
      </View>
    </DialogShade>
  );
};

const styles = StyleSheet.create({
  panel: { width: '100%', maxWidth: 440, minHeight: 250, padding: 20, borderRadius: 16 },
  picture: { width: 56, height: 56, alignSelf: 'center', resizeMode: 'contain' },
  title: { marginVertical: 8, textAlign: 'center', ...textStyle('bold', RFFonsize(18)) },
  warning: { gap: 14 },
  heading: textStyle('bold', RFFonsize(16), '#E59553'),
  line: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, lineHeight: RFFonsize(21), ...textStyle('regular', RFFonsize(14)) },
});
