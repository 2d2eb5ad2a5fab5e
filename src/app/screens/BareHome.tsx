import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tryReadClaims } from '@/shared/account/claims';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { logOutUser } from '../session/signOut';

/** Stands in for the home tabs until they exist. */
export const BareHome = () => {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const token = useAppSelector(state => state.auth.token);
  const claims = tryReadClaims(token);
  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      <Text style={styles.title}>Xin chào, {claims?.DisplayName ?? claims?.userName}!</Text>
      <Pressable role="button" style={styles.button} onPress={() => logOutUser(dispatch)}>
        <Text style={styles.buttonText}>Đăng xuất</Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  title: { fontSize: 22, fontWeight: '600', color: '#2B4182', textAlign: 'center' },
  button: {
    paddingVertical: 12,
    paddingHorizontal: 32,
    borderRadius: 24,
    backgroundColor: '#2B4182',
  },
  buttonText: { color: '#fff', fontSize: 16, fontWeight: '600' },
});
