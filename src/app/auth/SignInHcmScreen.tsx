import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BackArrow } from './BackArrow';
import { HcmSsoWebView } from './sign-on/HcmSsoWebView';

export const SignInHcmScreen = ({ navigation }: ScreenProps<'SignInTpHCM'>) => {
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
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  header: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  title: textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE),
});
