import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrowser } from '@/platform/device-info';
import { WebView } from '@/platform/web-view';
import { TypeApp } from '@/shared/constants/playerEnums';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { LESSONS } from '@/shared/pages/formulas';
import { OLD_ICONS, renderWebReview } from '@/shared/pages/renderWebReview';
import { PAGE_SHOWN } from '@/shared/pages/shown';
import { FRAMING_PAGES, URL_APP } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';

/** Embedded players want a web address around them. iPhones ask `mayLoad` about it, too. */
const FRAMING_BASE = isBrowser ? BASE_URL_WEB : FRAMING_PAGES;

/** The web app has its own way to show what the app is showing already. */
const mayLoad = (url: string) => !url.includes(URL_APP);

/** A lesson to read. Its links open in its place. */
export const TheoryPageView = ({ content = '' }: { content?: string }) => {
  const source = useMemo(
    () => ({
      html: renderWebReview(content, TypeApp.Velmora, LESSONS, OLD_ICONS),
      baseUrl: content.includes('<iframe') ? FRAMING_BASE : BASE_URL_WEB,
    }),
    [content],
  );
  const [shown, setShown] = useState<typeof source>();
  return (
    <View style={styles.page}>
      <WebView
        source={source}
        showsVerticalScrollIndicator={false}
        shouldStartLoad={mayLoad}
        onMessage={({ nativeEvent }) => nativeEvent.data === PAGE_SHOWN && setShown(source)}
        style={styles.page}
      />
      <LoadingOverlay isLoading={shown !== source} style={styles.wait} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  wait: { top: 0 },
});
