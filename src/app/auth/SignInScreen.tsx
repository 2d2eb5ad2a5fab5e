import { useRef } from 'react';
import { Image, KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { uiTexts } from '@/shared/constants/uiTexts';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { DividerOr } from '@/shared/widgets/DividerOr';
import { Loading } from '@/shared/widgets/Loading';
import { useAppSelector } from '@/store/hooks';
import { DismissKeyboardView } from './DismissKeyboardView';
import { AuthHeader } from './sign-in/AuthHeader';
import { FooterLink } from './sign-in/FooterLink';
import { PasswordSignInForm } from './sign-in/PasswordSignInForm';
import { type MicrosoftLoginHandle, MicrosoftLoginModal } from './sign-on/MicrosoftLoginModal';
import { type SmsSyntaxHandle, SmsSyntaxModal } from './sms/SmsSyntaxModal';
import { SocialSignIn } from './social/SocialSignIn';

export const SignInScreen = ({ navigation, route }: ScreenProps<'SignIn'>) => {
  const insets = useSafeAreaInsets();
  const isLoading = useAppSelector(state => state.auth.loading);
  const smsGuide = useRef<SmsSyntaxHandle>(null);
  const microsoft = useRef<MicrosoftLoginHandle>(null);
  // Dark signs in the status bar need a light ground, which this screen doesn't have.
  const isBarDark = route.params?.statusbar === 'dark-content';

  return (
    <DismissKeyboardView>
      <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
        <View
          style={{ height: insets.top, backgroundColor: isBarDark ? COLORS.WHITE : undefined }}
        />
        <AuthHeader onBack={() => navigation.goBack()} />
        <KeyboardAvoidingView behavior="padding" style={styles.body}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            <Image source={require('@/asserts/images/sign_in.png')} style={styles.picture} />
            <Text role="heading" style={styles.title}>
              Đăng nhập
            </Text>
            <PasswordSignInForm navigation={navigation} />
            <View style={styles.divider}>
              <DividerOr />
            </View>
            <SocialSignIn
              navigation={navigation}
              onPressLoginMicrosoft={() => microsoft.current?.show()}
            />
            <FooterLink
              link={uiTexts.FOOTER_TITLE_SIGNIN}
              onPress={() => smsGuide.current?.show()}
            />
          </ScrollView>
          <Loading loading={isLoading} />
        </KeyboardAvoidingView>
        <SmsSyntaxModal
          ref={smsGuide}
          syntaxSMS="DK"
          txtDesc="Điều kiện sdt chưa được liên kết với tài khoản "
          navigation={navigation}
        />
        <MicrosoftLoginModal ref={microsoft} />
      </View>
    </DismissKeyboardView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1 },
  content: { width: '100%', maxWidth: 560, alignSelf: 'center' },
  picture: { alignSelf: 'center' },
  title: {
    marginVertical: 10,
    textAlign: 'center',
    ...textStyle('bold', RFFonsize(26), COLORS.WHITE),
  },
  divider: { marginVertical: 16 },
});
