/*
 * Takes the password, calls deleteAccount with it and shows the text that comes back as the error.
 * The password, its visibility and the error live here, while the busy flag belongs to the parent,
 * which needs it to refuse closing during the request.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { ErrorText } from '@/shared/widgets/ErrorText';
import { FormTextInput } from '@/shared/widgets/FormTextInput';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { useAppStore } from '@/store/hooks';
import { deleteAccount } from './deleteAccount';
import { PanelButtons } from './PanelButtons';

/**
 * isBusy comes back down after onBusy reports it, so the parent must store the value for the
 * buttons and overlay to react.
 */
type Props = { isBusy: boolean; onBusy: (isBusy: boolean) => void; onClose: () => void };

/** Asks for the password, and deletes the account with it. */
export const DeleteAccountForm = ({ isBusy, onBusy, onClose }: Props) => {
  const colors = useColors();
  const store = useAppStore();
  const [password, setPassword] = useState('');
  // Switched by the lock icon in the input.
  const [isHidden, setHidden] = useState(true);
  const [error, setError] = useState('');

  // Tapping the agree button is the one way to start this: submitting from the keyboard just hides
  // the keyboard.
  const confirm = async () => {
    // Stops before onBusy, so an empty password neither blocks the dialog nor reaches
    // deleteAccount.
    if (!password) return setError('Mật khẩu không được để trống');
    // Removes the message of an earlier attempt, so it doesn't stay up while the new one runs.
    setError('');
    onBusy(true);
    // The form stays busy until deleteAccount settles; its text goes straight into the error line.
    setError(await deleteAccount(store, password));
    onBusy(false);
  };

  return (
    <View style={[styles.panel, { backgroundColor: colors.backgroundOutstanding }]}>
      <ErrorText error={error} marginVertical={15} />
      <FormTextInput
        label="Xác thực mật khẩu"
        placeholder="Mật khẩu"
        value={password}
        onChangeText={text => {
          // An old error speaks of the previous text, so the first edit clears it.
          setError('');
          setPassword(text);
        }}
        secureTextEntry={isHidden}
        autoComplete="current-password"
        onSubmitEditing={() => Keyboard.dismiss()}
        suffixIcon={images.icon_lock_changepass}
        suffixIconAction={() => setHidden(!isHidden)}
        isShowPassword
      />
      <PanelButtons disabled={isBusy} onAgree={confirm} onCancel={onClose} />
      <LoadingOverlay isLoading={isBusy} bgColor="transparent" style={styles.busy} />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { minHeight: 200, padding: 15, borderRadius: 10 },
  busy: { top: 0 },
});
