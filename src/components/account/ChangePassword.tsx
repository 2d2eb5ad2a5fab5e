import { type ComponentRef, useRef, useState } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  type TextInput,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useForm } from '@/shared/hooks/useForm';
import type { ScreenProps } from '@/shared/navigation/screen';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { shadowStyle } from '@/shared/theme/styles';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { showToast } from '@/shared/widgets/Toast';
import { VariantButton } from '@/shared/widgets/VariantButton';
import { forgetPassword } from '@/store/auth/slice';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { changePasswordAction } from '@/store/user/slice';
import { LabelledInput } from './LabelledInput';
import { InfoChangePassword } from './rules';

const FIELDS = [
  ['passwordOld', 'Mật khẩu hiện tại', 'current-password'],
  ['passwordNew', 'Mật khẩu mới', 'new-password'],
  ['passwordNewAgain', 'Nhập lại mật khẩu mới', 'new-password'],
] as const;

export const ChangePassword = ({ navigation }: ScreenProps<'ChangePassword'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [state, setState] = useState<'open' | 'busy' | 'done'>('open');
  const inputs = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);

  const { field, submit } = useForm({
    rules: InfoChangePassword,
    initial: { passwordOld: '', passwordNew: '', passwordNewAgain: '' },
    onSubmit: async ({ passwordOld, passwordNew, passwordNewAgain }) => {
      Keyboard.dismiss();
      setState('busy');
      try {
        const { message = '' } = await awaitRequest(dispatch, changePasswordAction, {
          oldPassword: passwordOld,
          newPassword: passwordNew,
          confirmPassword: passwordNewAgain,
        });
        // The sign-in form would go on offering the old one.
        dispatch(forgetPassword());
        void deviceStorage.saveUserPass('');
        void deviceStorage.saveUserPost('');
        setState('done');
        showToast('success', 'Thành công', message, {
          time: 3_000,
          picture: require('@/asserts/icon/Exclude.png'),
          onGone: () => navigation.isFocused() && navigation.goBack(),
        });
      } catch (error) {
        showToast('error', 'Lỗi!', error instanceof Error ? error.message : String(error));
        setState('open');
      }
    },
  });

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <MainHeader title="Đổi mật khẩu" back navigation={navigation} />
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={{ backgroundColor: colors.background }}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        >
          {FIELDS.map(([name, label, autoComplete], place) => (
            <LabelledInput
              key={name}
              ref={input => {
                inputs.current[place] = input;
              }}
              label={label}
              placeholder={label}
              isFramed
              secureTextEntry
              autoComplete={autoComplete}
              returnKeyType={place < 2 ? 'next' : 'done'}
              submitBehavior={place < 2 ? 'submit' : 'blurAndSubmit'}
              onSubmitEditing={() => inputs.current[place + 1]?.focus()}
              {...field(name)}
            />
          ))}
          <VariantButton
            title="Lưu thay đổi"
            center
            width="96%"
            vertical={24}
            disabled={state !== 'open'}
            style={[shadowStyle.shadowBtn, styles.button, state === 'done' && styles.off]}
            onPress={submit}
          />
        </ScrollView>
      </KeyboardAvoidingView>
      <LoadingOverlay isLoading={state === 'busy'} bgColor="transparent" />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { width: '88%', maxWidth: 560, alignSelf: 'center', paddingTop: 24, gap: 12 },
  button: { height: 46, borderWidth: 0, borderRadius: 23, backgroundColor: COLORS.DARK_BLUE },
  off: { opacity: 0.5 },
});
