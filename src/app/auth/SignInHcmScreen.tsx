import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { BackArrow } from './BackArrow';
import type { AuthScreenProps } from './routes';
import { HcmSsoWebView } from './sign-on/HcmSsoWebView';

export const SignInHcmScreen = ({ navigation }: AuthScreenProps<'SignInTpHCM'>) => {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <View style={styles.header}>
        <BackArrow color={COLORS.DARK_BLUE} onPress={() => navigation.goBack()} />
        <Text role="heading" style={styles.title}>
          Đăng nhập HCMEDU
        </Text>
      </View>
      <HcmSsoWebView />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  header: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  title: { color: COLORS.DARK_BLUE, fontFamily: 'Nunito-Bold', fontSize: RFFonsize(16) },
});
