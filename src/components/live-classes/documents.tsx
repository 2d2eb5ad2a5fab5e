import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from '@/platform/web-view';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { pageAddress, webAddress, withScheme } from '@/shared/webAddress';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed } from '@/shared/widgets/NoData';
import { PdfDocument } from '@/shared/widgets/PdfDocument';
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

const WebDocument = ({ address }: { address: string }) => {
  const [isLoading, setLoading] = useState(true);
  const [isFailed, setFailed] = useState(false);
  const [source] = useState(() => ({ uri: pageAddress(address) }));
  if (isFailed) return <LoadFailed onReload={() => setFailed(false)} />;
  return (
    <>
      <WebView
        outside
        source={source}
        scalesPageToFit
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        onError={() => setFailed(true)}
      />
      <Loading overPage loading={isLoading} />
    </>
  );
};

/** What belongs to a lesson of a live class: a PDF, or any other page. */
export const OnlineDocument = ({ route }: ScreenProps<'OnlineDocument'>) => {
  const address = webAddress(withScheme(route.params.url));
  return (
    <Page title="Tài liệu">
      {address?.includes('.pdf') ? (
        <PdfDocument address={address} fit="width" />
      ) : (
        address && <WebDocument address={address} />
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
