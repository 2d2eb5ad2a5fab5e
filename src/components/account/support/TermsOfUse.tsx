/*
 * Shows the TERMS_PAGE address in a web view under a header with a back button, kept clear of the
 * screen's insets.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from '@/platform/web-view';
import type { ScreenProps } from '@/shared/navigation/screen';
import { TERMS_PAGE } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { MainHeader } from '@/shared/widgets/MainHeader';

/**
 * Made once outside the component, so that a new render hands the web view the same object and not
 * a changed source.
 */
const source = { uri: TERMS_PAGE };

export const TermsOfUse = ({ navigation }: ScreenProps<'TermsOfUse'>) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <MainHeader title="Chính sách và Điều khoản" back navigation={navigation} />
      <WebView source={source} style={styles.page} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  page: { flex: 1, backgroundColor: COLORS.WHITE },
});
