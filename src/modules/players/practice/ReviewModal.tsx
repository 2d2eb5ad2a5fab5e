/*
 * Shows a flashcard's content as a full-screen web page over the practice. A parent calls show
 * through the ref; that opens the modal and dispatches a request, and the page is then built from
 * whatever content the store holds. Text thus travels through the store, not through the handle,
 * while visibility and the spinner are local state. Editions listed as having no review render
 * nothing.
 */
import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { ActivityIndicator, Image, Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from '@/platform/web-view';
import { TypeApp } from '@/shared/constants/playerEnums';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { renderWebReview } from '@/shared/pages/renderWebReview';
import { COLORS } from '@/shared/theme/colors';
import { getColorShema } from '@/shared/theme/editions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getFlashCardDetailRequest } from '@/store/practice-playing/slice';
import type { Id } from '../../question-page';
import { stay } from './modals/useExit';

/** Empty in editions without this modal. */
export type ReviewModalHandle = {
  /** Fetches the flashcard and shows it. */
  show(flashcardId: Id | undefined): void;
};

export type ReviewModalProps = {
  ref?: Ref<ReviewModalHandle>;
  typeApp: TypeApp;
  /** Of the question on screen. */
  stepId: Id | undefined;
};

/**
 * Checked in a wrapper, so in these editions the hooks of ReviewModalPrimary never run and the ref
 * gets no handle. A caller has to allow for an empty ref.
 */
const WITHOUT_REVIEW: TypeApp[] = [TypeApp.Corvane, TypeApp.Tarv, TypeApp.Kids];

/** The concept behind a question, as a page of its own. */
export const ReviewModal = (props: ReviewModalProps) =>
  WITHOUT_REVIEW.includes(props.typeApp) ? null : <ReviewModalPrimary {...props} />;

const ReviewModalPrimary = ({ ref, typeApp, stepId }: ReviewModalProps) => {
  const token = useAppSelector(state => state.auth.token);
  const content = useAppSelector(state => state.practicePlaying.flashCardDetail?.content);
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const [visible, setVisible] = useState(false);
  const [isLoading, setLoading] = useState(false);
  // Memoised because the load events below set state and so render again; without it each of those
  // renders would hand the WebView a new source object. It changes only with the content or the
  // edition.
  const source = useMemo(
    () => ({ html: renderWebReview(content, typeApp), baseUrl: BASE_URL_WEB }),
    [content, typeApp],
  );

  // No dependency list, so the handle is rebuilt on every render and show sends the current token
  // and stepId, not those of the first render.
  useImperativeHandle(ref, () => ({
    show: flashcardId => {
      // Opens at once, without waiting for the request.
      setVisible(true);
      dispatch(getFlashCardDetailRequest({ token, params: { stepId, flashcardId } }));
    },
  }));

  return (
    <Modal visible={visible} animationType="slide" onRequestClose={stay}>
      <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={styles.head}>
          <Pressable role="button" aria-label="Đóng" hitSlop={14} onPress={() => setVisible(false)}>
            <Image source={require('@/modules/assets/icons/icon_close.png')} style={styles.close} />
          </Pressable>
        </View>
        <View style={styles.page}>
          <WebView
            source={source}
            showsVerticalScrollIndicator={false}
            onLoadStart={() => setLoading(true)}
            onLoadEnd={() => setLoading(false)}
            testID="review-page"
          />
          {isLoading && (
            <View pointerEvents="none" style={styles.loading}>
              <ActivityIndicator color={getColorShema(typeApp).colorPrimary} />
            </View>
          )}
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  head: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
  },
  close: { tintColor: COLORS.TEXT },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
