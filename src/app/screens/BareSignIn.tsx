import { useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  Switch,
  Text,
  TextInput,
  View,
} from 'react-native';
import { changeRememberMe, signInForm } from '@/store/auth/slice';
import { LOGIN_TYPE } from '@/store/auth/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The plainest form that signs somebody in. */
export const BareSignIn = () => {
  const dispatch = useAppDispatch();
  const auth = useAppSelector(state => state.auth);
  const [userName, setUserName] = useState(auth.userName);
  const [password, setPassword] = useState(auth.password);

  const signIn = () =>
    dispatch(
      signInForm({
        userName,
        loginType: LOGIN_TYPE.USERNAME,
        phoneNumber: userName,
        password,
        rememberMe: true,
        openApp: 'VELMORA',
      }),
    );

  return (
    <View style={styles.page}>
      <View style={styles.form}>
        <Text style={styles.title}>Velmora</Text>
        <TextInput
          accessibilityLabel="Tên đăng nhập"
          placeholder="Tên đăng nhập"
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.input}
          value={userName}
          onChangeText={setUserName}
        />
        <TextInput
          accessibilityLabel="Mật khẩu"
          placeholder="Mật khẩu"
          secureTextEntry
          style={styles.input}
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={signIn}
        />
        <View style={styles.remember}>
          <Text>Ghi nhớ</Text>
          <Switch
            accessibilityLabel="Ghi nhớ"
            value={auth.rememberMe}
            onValueChange={() => {
              dispatch(changeRememberMe());
            }}
          />
        </View>
        <Pressable role="button" style={styles.button} disabled={auth.loading} onPress={signIn}>
          {auth.loading ? (
            <ActivityIndicator color="#fff" />
          ) : (
            <Text style={styles.buttonText}>Đăng nhập</Text>
          )}
        </Pressable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  form: { width: '100%', maxWidth: 360, gap: 16 },
  title: { fontSize: 32, fontWeight: '700', color: '#2B4182', textAlign: 'center' },
  input: {
    height: 48,
    borderWidth: 1,
    borderColor: '#C9D2E8',
    borderRadius: 12,
    paddingHorizontal: 16,
  },
  remember: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: {
    height: 48,
    borderRadius: 24,
    backgroundColor: '#2B4182',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { color: '#fff', fontSize: 16, fontWeight: '600' },
});
