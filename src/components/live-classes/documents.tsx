import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PdfView } from '@/platform/pdf-view';
import { WebView } from '@/platform/web-view';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { webAddress } from '@/shared/webAddress';
import { HeaderOnline } from './HeaderOnline';

const Page = ({ title, children }: { title: string; children?: ReactNode }) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderOnline title={title} />
      <View style={[styles.body, { paddingBottom: bottom }]}>{children}</View>
    </View>
  );
};

/** The services also write addresses without their scheme. */
const documentAddress = (url: string) => webAddress(url.includes('http') ? url : `https:${url}`);

/** What belongs to a lesson of a live class: a PDF, or any other page. */
export const OnlineDocument = ({ route }: ScreenProps<'OnlineDocument'>) => {
  const uri = documentAddress(route.params.url);
  const source = useMemo(() => uri && { uri }, [uri]);
  return (
    <Page title="Tài liệu">
      {uri?.includes('.pdf') ? (
        <PdfView address={uri} fit="width" />
      ) : (
        source && <WebView source={source} />
      )}
    </Page>
  );
};

/** Has nothing to show yet, and nothing leads here. */
export const OnlineExercise = () => <Page title="Bài tập" />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#0082CC' },
  body: { flex: 1, backgroundColor: COLORS.WHITE },
});
