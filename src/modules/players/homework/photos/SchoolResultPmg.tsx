/*
 * Shows what became of photographed homework: the marks with the teacher's note and the marked
 * pages, or a notice that marking is still going on. The result is loaded by assignId, and the
 * marks appear only when its status equals MARKED. Until there is data the notice stands as well,
 * with a reload link after a failure and an overlay while loading is busy. The marked pages are
 * built as HTML and drawn in a web view.
 */
import { useEffect, useMemo, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { WebView } from '@/platform/web-view';
import { alertErrApi } from '@/shared/alerts';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { roundNumberOne } from '@/shared/numbers';
import { FabricSchoolPmg } from '@/shared/pages/markedPages';
import type { MarkedPage } from '@/shared/pages/marks';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { formatSecond } from '@/shared/time';
import { HomeworkHeader } from '@/shared/widgets/HomeworkHeader';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { loadMarkedResult, MARKED, type MarkedResult } from './markedResult';

/**
 * One sign with its value. Counts come in as numbers, the time taken as text that is already
 * formatted.
 */
const Figure = ({ picture, text }: { picture: ImageSourcePropType; text: string | number }) => (
  <View style={styles.figure}>
    <Image source={picture} style={styles.sign} />
    <Text style={styles.figureText}>{text}</Text>
  </View>
);

const MarkedPages = ({ pages }: { pages: MarkedPage[] }) => {
  // Nothing sets this back to false, so the spinner belongs to the first load alone.
  const [isLoaded, setLoaded] = useState(false);
  // setLoaded draws this component again. The memo keeps the same source object then, where a new
  // one could make the web view load the page a second time. Relative addresses in the HTML are
  // resolved against baseUrl.
  const source = useMemo(() => ({ html: FabricSchoolPmg(pages), baseUrl: BASE_URL_WEB }), [pages]);
  // With empty HTML there is neither web view nor spinner, since no load would ever end to take
  // the spinner away. The outer view stays and keeps its space.
  return (
    <View style={styles.pages}>
      {source.html !== '' && (
        <>
          <WebView source={source} style={styles.web} onLoadEnd={() => setLoaded(true)} />
          {!isLoaded && (
            <ActivityIndicator aria-label="Đang tải" size="large" style={styles.wait} />
          )}
        </>
      )}
    </View>
  );
};

/**
 * The score takes 30% of the row and the teacher's note the other 70%. A note of more than five
 * lines is cut off.
 */
const Marks = ({ result }: { result: MarkedResult }) => (
  <>
    <View style={[styles.panel, styles.figures]}>
      <Figure picture={images.r_correct} text={result.right} />
      <Figure picture={images.r_false} text={result.wrong} />
      <Figure picture={images.icon_Time_exa} text={formatSecond(result.duration)} />
    </View>
    <View style={[styles.panel, styles.verdict]}>
      <View style={styles.score}>
        <Text style={styles.label}>Điểm số</Text>
        <Text style={styles.points}>{roundNumberOne(result.totalScore)}</Text>
      </View>
      <View style={styles.note}>
        <Text style={styles.label}>Nhận xét của giáo viên:</Text>
        <Text numberOfLines={5} style={styles.comment}>
          {result.noteTeacher}
        </Text>
      </View>
    </View>
    <MarkedPages pages={result.pages} />
  </>
);

/** What the teacher made of photographed homework, or that it is being marked. */
export const SchoolResultPmg = ({ navigation, route }: ScreenProps<'SchoolResultPmg'>) => {
  const { state, data, isBusy, reload } = useLoaded(route.params.assignId, loadMarkedResult);
  const isFailed = state === 'failed';
  // Depends on the flag and not on the whole state, so drawing again while still failed brings no
  // second alert. A reload that leaves the failed state and fails again does bring one.
  useEffect(() => {
    if (isFailed) alertErrApi(undefined, 'Không tải được dữ liệu');
  }, [isFailed]);

  // Before the data is there, data?.status is undefined and can't equal MARKED, which leads to the
  // notice.
  return (
    <View style={styles.screen}>
      <HomeworkHeader navigation={navigation} title={data?.name} />
      {data?.status === MARKED ? (
        <Marks result={data} />
      ) : (
        <View style={styles.waiting}>
          <Image source={images.end_mock_exam} />
          <Text style={styles.waitingText}>Bài làm đang được chấm điểm</Text>
          {isFailed && (
            <Pressable role="button" hitSlop={12} onPress={reload}>
              <Text style={styles.reload}>Tải lại dữ liệu</Text>
            </Pressable>
          )}
        </View>
      )}
      <LoadingOverlay isLoading={isBusy} />
    </View>
  );
};

/**
 * wait lies over the whole web view, so the pages don't move when the spinner goes. web is
 * transparent and lets the white of the screen show through.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  panel: {
    flexDirection: 'row',
    marginTop: 10,
    marginHorizontal: 10,
    padding: 10,
    borderRadius: 5,
    backgroundColor: COLORS.F9,
  },
  figures: { justifyContent: 'space-evenly' },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  sign: { width: 20, height: 20, resizeMode: 'contain' },
  figureText: textStyle('bold', RFFonsize(14), COLORS.TEXT),
  verdict: { marginBottom: 10 },
  score: { width: '30%', alignItems: 'center' },
  note: { width: '70%', gap: 4 },
  label: textStyle('regular', RFFonsize(13), COLORS.TEXT_SOFT),
  points: textStyle('bold', RFFonsize(30), COLORS.FLAME),
  comment: { ...textStyle('regular', RFFonsize(14), COLORS.DARK_BLUE), lineHeight: RFFonsize(20) },
  pages: { flex: 1 },
  web: { backgroundColor: COLORS.TRANSPARENT },
  wait: { ...StyleSheet.absoluteFill },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
  waitingText: { ...textStyle('regular', RFFonsize(16), COLORS.GRAY), textAlign: 'center' },
  reload: {
    ...textStyle('bold', RFFonsize(14), COLORS.DARK_BLUE),
    textDecorationLine: 'underline',
  },
});
