import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import type { AuthScreenProps } from './routes';
import { HcmSsoWebView } from './sign-on/HcmSsoWebView';

export const SignInHcmScreen = ({ navigation }: AuthScreenProps<'SignInTpHCM'>) => {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <View style={styles.header}>
        <Pressable
          role="button"
          aria-label="Quay lại"
          hitSlop={6}
          onPress={() => navigation.goBack()}
          style={styles.back}
        >
          <Image source={images.arrow_left} style={{ tintColor: COLORS.DARK_BLUE }} />
        </Pressable>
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
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { color: COLORS.DARK_BLUE, fontFamily: 'Nunito-Bold', fontSize: RFFonsize(16) },
});
