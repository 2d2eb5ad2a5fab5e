import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from '@/platform/web-view';
import { useStatusBar } from '@/shared/hooks/useStatusBar';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { linkAddress } from '@/shared/webAddress';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { NoData } from '@/shared/widgets/NoData';

/** A page of somebody else's, such as a video with all that its service has round it. */
export const LessonDetailIframe = ({ navigation, route }: ScreenProps<'LessonDetailIframe'>) => {
  const { top, bottom } = useSafeAreaInsets();
  useStatusBar('light-content', COLORS.MEDIA_NAVY);
  const uri = linkAddress(route.params.link);
  const source = useMemo(() => uri && { uri }, [uri]);
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <MainHeader
        back
        navigation={navigation}
        title="Velmora"
        titleColor={COLORS.LINE_LIGHT}
        bgColor={COLORS.MEDIA_NAVY}
      />
      {source ? <WebView outside source={source} style={styles.page} /> : <NoData />}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.MEDIA_NAVY },
  page: { flex: 1 },
});
