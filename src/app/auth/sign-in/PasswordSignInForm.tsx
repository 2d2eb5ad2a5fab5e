/*
 * Lets a user sign in with a name and a password. The form starts from the values in the auth
 * state, checks them against the sign-in rules and dispatches the request; the same state then
 * tells the button whether to show progress. The remember box is kept in the store too, apart from
 * the form's values.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { isBrowser } from '@/platform/device-info';
import { useForm } from '@/shared/hooks/useForm';
import { images } from '@/shared/images';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { FormTextInput } from '@/shared/widgets/FormTextInput';
import { LoadingButton } from '@/shared/widgets/LoadingButton';
import { Row } from '@/shared/widgets/Row';
import { SizeBox } from '@/shared/widgets/SizeBox';
import { TextLink } from '@/shared/widgets/TextLink';
import { changeRememberMe, signInForm } from '@/store/auth/slice';
import { LOGIN_TYPE } from '@/store/auth/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SignInSchema } from '../rules';
import { RememberCheckbox } from './RememberCheckbox';

// It has letters, digits and "@". A browser's e-mail field would drop blanks, though.
const KEYBOARD = isBrowser ? 'default' : 'email-address';

export const PasswordSignInForm = ({ navigation }: { navigation: ScreenNavigation }) => {
  const dispatch = useAppDispatch();
  // The name and password here only give the form its starting values; what the user types goes
  // through `field`.
  const { loading, rememberMe, userName, password } = useAppSelector(state => state.auth);
  // The password starts out hidden, and the icon in its field toggles this.
  const [isHidden, setHidden] = useState(true);
  // Lets the name field hand the focus on when the user presses "next" on the keyboard.
  const passwordInput = useRef<ComponentRef<typeof TextInput>>(null);

  const { field, submit } = useForm({
    rules: SignInSchema,
    initial: { userName, password },
    // One field takes either an e-mail address or a phone number, so its text is sent under both
    // `userName` and `phoneNumber`.
    onSubmit: values =>
      dispatch(
        signInForm({
          userName: values.userName,
          loginType: LOGIN_TYPE.USERNAME,
          phoneNumber: values.userName,
          password: values.password,
          // Not the box: that one only tells this device what to keep.
          rememberMe: true,
          openApp: 'VELMORA',
        }),
      ),
  });

  // With `submitBehavior="submit"` the name field does not blur on "next", so the keyboard stays
  // up while the focus moves to the password. "Done" in the password field just closes the
  // keyboard; signing in takes a press on the button. `field(...)` is spread last, so whatever it
  // returns overrides the props above it.
  return (
    <View style={styles.form}>
      <FormTextInput
        changed
        label="Tên đăng nhập"
        placeholder="Email hoặc số điện thoại"
        keyboardType={KEYBOARD}
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
        {...field('userName')}
      />
      <FormTextInput
        changed
        ref={passwordInput}
        label="Mật khẩu"
        placeholder="Mật khẩu"
        secureTextEntry={isHidden}
        autoComplete="current-password"
        returnKeyType="done"
        onSubmitEditing={() => Keyboard.dismiss()}
        suffixIcon={images.icon_lock_changepass}
        suffixIconAction={() => setHidden(!isHidden)}
        isShowPassword
        {...field('password')}
      />
      <Row style={styles.row}>
        <RememberCheckbox
          label="Ghi nhớ"
          color={COLORS.WHITE}
          checked={rememberMe}
          onPress={() => dispatch(changeRememberMe())}
        />
        <TextLink
          title="Quên mật khẩu?"
          onPress={() => navigation.navigate('Forgot', { statusbar: 'dark-content' })}
        />
      </Row>
      <SizeBox height={20} />
      <LoadingButton title="Đăng nhập" width="100%" loading={loading} onPress={submit} />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: 20 },
  row: { alignItems: 'center', justifyContent: 'space-between' },
});
