/*
 * Shows ready-made questions in one web page and answers what that page says. Commands go in
 * through `tell`, encoded as messages; events come back as text, are decoded and find their
 * handler by key. By default they open the bookmark review or the error report, which lie beside
 * the page, and the caller can add handlers or replace these. The page counts as shown after it
 * has said so for the current `html`.
 */
import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { PAGE_SHOWN } from '@/shared/pages/shown';
import { COLORS } from '@/shared/theme/colors';
import { QuestionSkeleton } from '@/shared/widgets/QuestionSkeleton';
import {
  decodeExamEvent,
  type ExamPageCommands,
  type ExamPageEvents,
  encodeExamCommand,
} from '../../question-page';
import { BookmarkReviewModal, type BookmarkReviewModalHandle } from './report/BookmarkReviewModal';
import { QuestionReportModal, type QuestionReportModalHandle } from './report/QuestionReportModal';

export type QuestionListHandle = {
  /**
   * Sends at once and keeps nothing: before the web view is mounted the command is dropped. The
   * key fixes the type of the value.
   */
  tell<K extends keyof ExamPageCommands>(key: K, value: ExamPageCommands[K]): void;
};

type Handlers = { [K in keyof ExamPageEvents]?: (value: ExamPageEvents[K]) => void };

type Props = {
  ref?: Ref<QuestionListHandle>;
  /** Of a graded test, or of bookmarks. None yet: placeholders stand there. */
  html: string | undefined;
  /**
   * Needed by the error report alone; the page doesn't get it.
   */
  subjectId: string;
  /** What the page says beside what every list answers: theory, and an error to report. */
  on?: Handlers;
  /** The phone had ended the page: it shows `html` again, without what came later. */
  onRestart?: () => void;
};

/** Questions to read again, on one page. */
export const QuestionList = ({ ref, html, subjectId, on, onRestart }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const view = useRef<WebViewHandle>(null);
  const review = useRef<BookmarkReviewModalHandle>(null);
  const report = useRef<QuestionReportModalHandle>(null);
  // The `html` that has reported itself shown, not a mere flag. When other questions arrive the
  // two differ at once, so the state needs no reset.
  const [shown, setShown] = useState<string>();
  // Keeps the same object from one drawing to the next. A new one each time could make the web
  // view load the page again, for instance when `shown` changes.
  const source = useMemo(() => ({ html: html ?? '', baseUrl: BASE_URL_WEB }), [html]);

  useImperativeHandle(
    ref,
    () => ({ tell: (key, value) => view.current?.postMessage(encodeExamCommand(key, value)) }),
    [],
  );

  // The caller's handlers are spread last and win: an `on` with `warningWeb` replaces the report
  // opened here, while the other two stay.
  const handlers: Handlers = {
    rv: flashcardId => review.current?.show(flashcardId),
    // Carries an object where `rv` carries the bare id; both open the same review.
    reviewResult: ({ flashcardId }) => review.current?.show(flashcardId),
    warningWeb: number => report.current?.show(number),
    ...on,
  };
  const receive = (frame: string) => {
    // This message is a plain mark and no encoded event, so it has to be caught before the
    // decoding.
    if (frame === PAGE_SHOWN) return setShown(html);
    const { key, value } = decodeExamEvent(frame);
    // The key comes from the page and may have no handler here; such an event is ignored. The cast
    // is needed because the type of the value depends on a key known only at run time.
    const handler = handlers[key as keyof Handlers] as ((value: unknown) => void) | undefined;
    handler?.(value);
  };

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      {html !== undefined && (
        <WebView
          ref={view}
          source={source}
          onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
          onRestart={onRestart}
          showsVerticalScrollIndicator={false}
          testID="question-list"
        />
      )}
      <QuestionSkeleton visible={html !== undefined && shown === html} />
      <BookmarkReviewModal ref={review} />
      <QuestionReportModal ref={report} subjectId={subjectId} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE, overflow: 'hidden' },
});
