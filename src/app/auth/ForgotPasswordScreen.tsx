import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { PageHeader } from '@/shared/widgets/PageHeader';
import { DismissKeyboardView } from './DismissKeyboardView';
import { BackToSignInFooter } from './forgot/BackToSignInFooter';
import { ForgotPasswordForm } from './forgot/ForgotPasswordForm';

export const ForgotPasswordScreen = ({ navigation }: ScreenProps<'Forgot'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  return (
    <DismissKeyboardView>
      <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
        <View style={styles.header}>
          <PageHeader name="Quên mật khẩu" color={colors.text} />
        </View>
        <ForgotPasswordForm navigation={navigation} />
        <BackToSignInFooter navigation={navigation} />
      </View>
    </DismissKeyboardView>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 }, header: { paddingHorizontal: 16 } });
