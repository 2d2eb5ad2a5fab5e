/*
 * Shows a mock exam that was handed in, in two steps within one dialog. First comes the score card
 * with a badge and the advice of the services, then, once that is closed, the figures with the
 * buttons for the answers and for another attempt. The step is kept in the panel's own state, so a
 * freshly mounted panel begins with the score again. Picture and wording both depend on the same
 * pass mark.
 */
import { useMemo, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, View } from 'react-native';
import { WebView } from '@/platform/web-view';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { images } from '@/shared/images';
import { renderAdvicePage } from '@/shared/pages/renderAdvicePage';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { ResultStatRow } from '@/shared/widgets/ResultStatRow';
import type { MockExamTestInfo } from '@/store/mock-exam/types';
import { scoreBadge, scoreText } from '../assignments/panels';
import { MockExamPromoBanner } from './MockExamPromoBanner';
import { PanelFrame } from './PanelFrame';
import { PanelTitle } from './PanelTitle';
import { floorOf, MockExamStatus, type PanelProps, panelStyles } from './panel';

/**
 * The score has to be above this: 5 gets the picture of failure and the plain sentence, 5.5 the
 * congratulation.
 */
const PASSED = 5;
/**
 * A missing score counts as 0 and so gets the picture of failure.
 */
const pictureOf = ({ score = 0 }: MockExamTestInfo) =>
  images[score > PASSED ? 'icon_complate_competition' : 'img_failure'];

/** What the services write to this score, or a word of praise. */
const Advice = ({ info: { htmlPopup, title, score = 0 } }: { info: MockExamTestInfo }) => {
  const colors = useColors();
  const [isLoaded, setLoaded] = useState(false);
  // The memo keeps the same object when `setLoaded` renders again; a new one could make the web
  // view load the page anew. The hooks stand before the early return because React needs them in
  // the same order on each render.
  const source = useMemo(
    () => ({ html: renderAdvicePage(htmlPopup ?? '', title ?? '', score), baseUrl: BASE_URL_WEB }),
    [htmlPopup, title, score],
  );
  // Without a text from the services there is no page to load, and a fixed sentence takes its
  // place.
  if (!htmlPopup) {
    return (
      <Text style={[styles.praise, { color: colors.text }]}>
        Chúc mừng bạn đã hoàn thành bài thi.
      </Text>
    );
  }
  return (
    <>
      <Text role="heading" style={[panelStyles.title, { color: colors.text }]}>
        Lời khuyên
      </Text>
      <View style={styles.advice}>
        <WebView source={source} onLoadEnd={() => setLoaded(true)} />
        {!isLoaded && <ActivityIndicator style={styles.wait} />}
      </View>
    </>
  );
};

/**
 * The score alone, without buttons. What closing it means is up to the caller: in
 * `MockExamCompletedPanel` it leads on to the figures instead of closing the dialog.
 */
export const MockExamScoreCard = ({ info, onClose }: Pick<PanelProps, 'info' | 'onClose'>) => {
  const colors = useColors();
  const { title, score = 0 } = info;
  return (
    <PanelFrame>
      <PanelTitle title={title} onClose={onClose} />
      <Text style={[panelStyles.text, { color: colors.text }]}>
        {score > PASSED ? 'Chúc mừng bạn đã hoàn thành bài thi' : 'Bạn đã hoàn thành bài thi'}
      </Text>
      <Image source={pictureOf(info)} style={panelStyles.picture} />
      <View style={styles.score}>
        <Text style={[panelStyles.title, { color: colors.text }]}>Điểm số bài thi </Text>
        <View style={styles.badge}>
          <Image source={images[scoreBadge(score)]} style={styles.badgePicture} />
          <Text style={styles.badgeText}>{scoreText(score)}</Text>
        </View>
      </View>
      <Advice info={info} />
    </PanelFrame>
  );
};

/**
 * `onStart` begins another attempt, `onResult` goes to the answers.
 */
type Props = PanelProps & { onResult: () => void };

/** A test that was handed in: first its score, then its figures and the ways on from it. */
export const MockExamCompletedPanel = ({ info, isStarting, onStart, onResult, onClose }: Props) => {
  const colors = useColors();
  // Lives as long as the panel is mounted. `MockExamInfoModal` keys the panel by `logId`, so
  // another attempt shows its score first.
  const [isScoreRead, setScoreRead] = useState(false);
  if (!isScoreRead) return <MockExamScoreCard info={info} onClose={() => setScoreRead(true)} />;

  // `durationDoing` is divided by 60 before it is shown, so 150 reaches `floorOf` as 2.5. The `&&`
  // passes a missing duration on as it is instead of making NaN of it.
  const { title, status, score, scoreByQuestion, durationDoing } = info;
  // The score, right and wrong rows appear only in the status `done`; the total and the time are
  // shown in any case. The score row also needs `scoreByQuestion` to be neither null nor
  // undefined, while a 0 there still shows it.
  const hasScores = status === MockExamStatus.done;
  return (
    <PanelFrame
      buttons={
        <>
          <ButtonSquare title="Xem đáp án" onPress={onResult} containerStyle={panelStyles.button} />
          <ButtonSquare
            title="Làm lại"
            isLoading={isStarting}
            onPress={onStart}
            containerStyle={[panelStyles.button, panelStyles.leave]}
          />
        </>
      }
    >
      <MockExamPromoBanner />
      <PanelTitle title={title} onClose={onClose} />
      <Text style={[panelStyles.text, { color: colors.text }]}>Bạn đã hoàn thành bài thi</Text>
      <Image source={pictureOf(info)} style={panelStyles.picture} />
      {hasScores && (scoreByQuestion ?? null) !== null && (
        <ResultStatRow type="Point" number={score} />
      )}
      <ResultStatRow type="Total" number={info.totalQuestion} />
      {hasScores && (
        <>
          <ResultStatRow type="True" number={info.totalCorrect} />
          <ResultStatRow type="False" number={info.totalIncorrect} />
        </>
      )}
      <ResultStatRow type="Time" number={floorOf(durationDoing && durationDoing / 60)} />
    </PanelFrame>
  );
};

/**
 * Box and picture share this size, so the number in the middle of the box is also in the middle of
 * the picture.
 */
const BADGE = 50;

/**
 * `badgePicture` is laid out absolutely, which takes it out of the flow and lets the score lie on
 * top of it. `wait` covers the advice in the same way until the page has loaded.
 */
const styles = StyleSheet.create({
  score: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginBottom: 8 },
  badge: { width: BADGE, height: BADGE, alignItems: 'center', justifyContent: 'center' },
  badgePicture: { ...StyleSheet.absoluteFill, width: BADGE, height: BADGE },
  badgeText: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  praise: {
    ...textStyle('regular', RFFonsize(14)),
    padding: 12,
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: 8,
    textAlign: 'center',
  },
  // The services write in black.
  advice: {
    height: 200,
    marginTop: 6,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  wait: StyleSheet.absoluteFill,
});
