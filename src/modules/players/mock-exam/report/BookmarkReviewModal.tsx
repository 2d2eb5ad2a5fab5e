import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from '@/platform/web-view';
import { TypeApp } from '@/shared/constants/playerEnums';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { MOCK_EXAMS } from '@/shared/pages/formulas';
import { OLD_ICONS, renderWebReview } from '@/shared/pages/renderWebReview';
import { COLORS } from '@/shared/theme/colors';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed } from '@/shared/widgets/NoData';
import { useAppSelector } from '@/store/hooks';
import { getFlashCardDetailBm } from '@/store/practice/api';
import { PageHead } from '../../shared/PageHead';
import { ModalFrame } from './ModalFrame';

export type BookmarkReviewModalHandle = {
  /** Fetches the flashcard and shows it. */
  show(flashcardId: string): void;
  hide(): void;
};

const Card = ({ content }: { content: string }) => {
  const [isLoading, setLoading] = useState(true);
  const source = useMemo(
    () => ({
      html: renderWebReview(content, TypeApp.Velmora, MOCK_EXAMS, OLD_ICONS, true),
      baseUrl: BASE_URL_WEB,
    }),
    [content],
  );
  return (
    <>
      <WebView
        source={source}
        showsVerticalScrollIndicator={false}
        onLoadEnd={() => setLoading(false)}
        testID="theory-page"
      />
      <LoadingOverlay isLoading={isLoading} bgColor="transparent" />
    </>
  );
};

/** The concept behind a question of a mock exam, or behind a marked one. */
export const BookmarkReviewModal = ({ ref }: { ref?: Ref<BookmarkReviewModalHandle> }) => {
  const token = useAppSelector(state => state.auth.token);
  const insets = useSafeAreaInsets();
  const [visible, setVisible] = useState(false);
  const [flashcardId, setFlashcardId] = useState<string>();
  // Another question's card never stands here as the theory, not even for a moment.
  const { state, data, reload } = useLoaded(flashcardId, id => getFlashCardDetailBm(token, id));

  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    show: id => {
      if (id === flashcardId && state === 'failed') reload();
      setFlashcardId(id);
      setVisible(true);
    },
    hide,
  }));

  return (
    <ModalFrame visible={visible} hideModal={hide}>
      <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <PageHead
          title="Lý thuyết"
          closePicture={require('../../report/images/icon_close.png')}
          onClose={hide}
        />
        <View style={styles.page}>
          {state === 'waiting' && <LoadingOverlay isLoading bgColor="transparent" />}
          {state === 'failed' && <LoadFailed onReload={reload} />}
          {data?.content ? <Card key={flashcardId} content={data.content} /> : null}
        </View>
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.WHITE } });
