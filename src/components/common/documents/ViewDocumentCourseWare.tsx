import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { usePause } from '@/shared/hooks/usePause';
import type { ScreenProps } from '@/shared/navigation/screen';
import { DOCUMENT_VIEWER, MATERIAL_STORAGE_HOST } from '@/shared/settings';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed } from '@/shared/widgets/NoData';
import { PageHeader } from '@/shared/widgets/PageHeader';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { AssignedDocument } from '@/store/digital-classroom/types';
import { useDocuments } from './useDocuments';

const LONGEST_PAUSE = 30_000;

/** The online viewer's page. It sometimes stays blank, until it is asked again. */
const Page = ({ address, onRestart }: { address: string; onRestart: () => void }) => {
  const view = useRef<WebViewHandle>(null);
  const blanks = useRef(0);
  const pause = usePause();
  const [isShown, setShown] = useState(false);
  const [source] = useState(() => ({
    uri: `${DOCUMENT_VIEWER}?url=${encodeURIComponent(address)}&embedded=true`,
  }));

  const judge = async (title?: string) => {
    // A browser can't tell the title of another's page.
    setShown(title !== '');
    if (title !== '') return;
    blanks.current += 1;
    if (blanks.current > 1) await pause(Math.min(LONGEST_PAUSE, 500 * 2 ** blanks.current));
    view.current?.reload();
  };
  return (
    <>
      <WebView
        ref={view}
        source={source}
        scalesPageToFit
        onLoadEnd={title => void judge(title)}
        onRestart={onRestart}
        style={styles.page}
      />
      <Loading overPage loading={!isShown} />
    </>
  );
};

/** A paper of the teacher's, to be read within the app. */
export const ViewDocumentCourseWare = ({ route }: ScreenProps<'ViewDocumentCourseWare'>) => {
  // Opened by its name alone it has nothing to show.
  const item: AssignedDocument | undefined = route.params?.item;
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const { sign, downloadDocument } = useDocuments();
  // Signed addresses soon lapse: a page that the phone has ended begins again with another one.
  const [round, setRound] = useState(0);
  const { state, data, reload } = useLoaded(item && `${item._id} ${round}`, () =>
    sign(item?._id ?? ''),
  );
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <View style={styles.header}>
        <PageHeader
          name={item ? item.name : 'Tài liệu đã giao'}
          color={colors.text}
          rightButton={
            <RippleTouchable
              aria-label="Tải về"
              hitSlop={6}
              radius={10}
              onPress={() => item && void downloadDocument(item, MATERIAL_STORAGE_HOST)}
              style={styles.download}
            >
              <Image source={require('@/asserts/icon/classroom/icon_download.png')} />
            </RippleTouchable>
          }
        />
      </View>
      <View style={[styles.page, { marginBottom: bottom }]}>
        {data && (
          <Page
            key={data.preSignedUrl}
            address={data.preSignedUrl}
            onRestart={() => setRound(round + 1)}
          />
        )}
        {state === 'failed' && <LoadFailed onReload={reload} />}
        <Loading loading={Boolean(item) && state === 'waiting'} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingHorizontal: 15 },
  download: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.DARK_BLUE,
  },
  page: { flex: 1 },
});
