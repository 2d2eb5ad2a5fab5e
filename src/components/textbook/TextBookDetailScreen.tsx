import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from '@/platform/device-info';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import type { ScreenProps } from '@/shared/navigation/screen';
import { TEXTBOOK_SITE } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { LoadingAnimation } from '@/shared/widgets/LoadingAnimation';

/** The textbook's own site, with a way back through its pages. */
export const TextBookDetailScreen = ({ navigation, route }: ScreenProps<'TextBookDetail'>) => {
  const { item, token } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const page = useRef<WebViewHandle>(null);
  const [isLoading, setLoading] = useState(true);
  const [canGoBack, setCanGoBack] = useState(false);
  // The site knows the pupil by this query alone.
  const [source] = useState(() => {
    const [grade, subject, key] = [item.gradeCode, item.subjectCode, token].map(encodeURIComponent);
    return { uri: `${TEXTBOOK_SITE}khoi-mon/${grade}/${subject}?token=${key}` };
  });

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBack
        title={item.subjectName}
        backgroundColor={COLORS.WHITE}
        viewDark
        goBack={() => (canGoBack ? page.current?.goBack() : navigation.goBack())}
      />
      <WebView
        ref={page}
        source={source}
        // An iPhone would keep the site's sign-in for the next pupil.
        incognito={platformName === 'ios'}
        showsVerticalScrollIndicator={false}
        onLoadEnd={() => setLoading(false)}
        onError={() => setLoading(false)}
        onHistory={setCanGoBack}
        style={styles.page}
      />
      {isLoading && (
        <View style={styles.loading}>
          <LoadingAnimation />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  page: { flex: 1 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.92,
    pointerEvents: 'none',
  },
});
