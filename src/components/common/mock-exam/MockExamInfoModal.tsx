/*
 * Shows a dialog on one mock exam test and leads from it to the player or to the answers. The info
 * comes from the caller or is asked for on opening, and its status picks the panel. Starting takes
 * two rounds: the server is first asked how the test stands now, and only if that holds no news is
 * an attempt created and the player opened. Each wait is followed by a check that its outcome is
 * still wanted, since the pupil may have closed the dialog or moved on.
 */
import { useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { alertErrApi, alertNetwork } from '@/shared/alerts';
import { isIpad } from '@/shared/constants/const';
import { useAskFirst } from '@/shared/hooks/useAskFirst';
import { useLatest } from '@/shared/hooks/useLatest';
import { useSteady } from '@/shared/hooks/useSteady';
import { isSameId } from '@/shared/ids';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { URLMOCKEXAM } from '@/shared/settings';
import { useColors } from '@/shared/theme/colorMode';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { useAppSelector } from '@/store/hooks';
import { address } from '@/store/http/address';
import { resumeAttempt } from '@/store/mock-exam/record';
import type { MockExamTestInfo } from '@/store/mock-exam/types';
import { getCreateMockExam } from '@/store/school-online/examCalls';
import { askMockExamInfo, isHandedIn, isInfo } from './askMockExamInfo';
import { MockExamCompletedPanel } from './MockExamCompletedPanel';
import { MockExamStartPanel } from './MockExamStartPanel';
import { PanelTitle } from './PanelTitle';
import { MockExamStatus } from './panel';

type Props = {
  testId: string;
  /** How the pupil stands with the test, where that has just been asked. */
  known?: MockExamTestInfo;
  onClose: () => void;
};

/**
 * Gives the info and its setter. It asks the server only while there is none, so a usable `known`
 * saves the request.
 */
const useInfo = ({ testId, known, onClose }: Props) => {
  // A `known` that `isInfo` turns down counts as missing and is asked for again.
  const [info, setInfo] = useState(isInfo(known) ? known : undefined);
  const ask = useLatest();
  // `fail` is a dependency of the effect, while `onClose` may be a new function on each render.
  // Without `useSteady` such a render could send the request again.
  const fail = useSteady(() => alertNetwork(onClose));
  // The effect depends on this boolean and not on `info`, so replacing one info by another asks
  // nothing.
  const isMissing = !info;
  useEffect(() => {
    if (!isMissing) return;
    // A later run of the effect outdates this one, and the reply to an earlier `testId` is then
    // ignored.
    const isWanted = ask();
    askMockExamInfo({ testId }).then(
      reply => isWanted() && setInfo(reply),
      () => isWanted() && fail(),
    );
  }, [ask, fail, testId, isMissing]);
  return [info, setInfo] as const;
};

/** Has the server start the test, or go on with it, and opens the player. */
const useStart = ({ testId, onClose }: Props) => {
  const navigation = useScreenNavigation();
  const userId = useAppSelector(state => state.user.userJwt?.userId) ?? '';
  const [isStarting, setStarting] = useState(false);
  const ask = useLatest();

  const start = async () => {
    // Whoever closes the dialog meanwhile doesn't want the player any more.
    const isNewest = ask();
    const isWanted = () => isNewest() && navigation.isFocused();
    setStarting(true);
    try {
      const { idFile, logId } = await getCreateMockExam({ testId });
      // Checked after each wait: the attempt exists on the server by now, but the player must not
      // open over something else.
      if (!isWanted()) return;
      if (!idFile || !logId) {
        alertErrApi();
        throw new Error('No attempt');
      }
      const attempt = { idFile, logId };
      // Fetches what the player needs to go on with this attempt: its record and the time it
      // began.
      const { record, timeBegin } = await resumeAttempt(userId, testId, attempt);
      if (!isWanted()) return;
      // The dialog goes first, as a `Modal` lies above the screens and would cover the player.
      onClose();
      navigation.navigate('ExamOnlinePlaying', {
        ...attempt,
        url: address`${URLMOCKEXAM}${testId}/config/${idFile}.json`,
        testId,
        dataCompetiton: record,
        timeBegin,
        statusbar: 'light-content',
      });
    } catch {
      // A failure nobody waits for any more stays silent.
      if (isWanted()) alertNetwork(onClose);
    }
  };
  return { start, isStarting };
};

/** A test of a mock exam: how the pupil stands with it, and the way to begin, to go on or to its answers. */
export const MockExamInfoModal = (props: Props) => {
  const { testId, onClose } = props;
  const colors = useColors();
  const navigation = useScreenNavigation();
  const [info, setInfo] = useInfo(props);
  const { start, isStarting } = useStart(props);
  const { askFirst, asked } = useAskFirst();

  const panelOf = (shown: MockExamTestInfo) => {
    /** Another device may have handed it in since: only what the pupil has seen is begun anew. */
    const startUnlessDone = (newest: MockExamTestInfo) => {
      // If the card shows attempt 7 as handed in and the server still says 7, a new attempt
      // starts. If the server says 8 is handed in, or the card showed the test as not yet in, the
      // card changes to the newest info instead.
      const isSeen = isHandedIn(shown) && isSameId(newest.logId, shown.logId);
      return isHandedIn(newest) && !isSeen ? setInfo(newest) : start();
    };
    // The button is busy through both rounds: `asked` covers the question, `isStarting` the
    // creation of the attempt.
    const panel = {
      info: shown,
      isStarting: isStarting || asked !== undefined,
      onStart: () =>
        void askFirst(
          testId,
          () => askMockExamInfo({ testId }),
          startUnlessDone,
          () => alertNetwork(onClose),
        ),
      onClose,
    };
    // Any status other than these two goes to the panel for finished tests.
    if (shown.status === MockExamStatus.toDo || shown.status === MockExamStatus.doing)
      return <MockExamStartPanel {...panel} />;
    const showResult = () => {
      onClose();
      navigation.navigate('ExamOnlineResult', {
        payload: { testId, logId: shown.logId },
        statusbar: 'light-content',
      });
    };
    // A new `logId` mounts the panel afresh, so the score of that attempt is shown before its
    // figures.
    return <MockExamCompletedPanel key={shown.logId} {...panel} onResult={showResult} />;
  };

  return (
    <Modal visible transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <View style={styles.shade}>
        {info ? (
          <BounceInView
            duration={700}
            style={[styles.card, { backgroundColor: colors.colorItemProgress }]}
          >
            {panelOf(info)}
          </BounceInView>
        ) : (
          <>
            <LoadingOverlay isLoading bgColor="transparent" />
            {/* A dead line takes a minute to say so. */}
            <View style={styles.corner}>
              <PanelTitle onClose={onClose} />
            </View>
          </>
        )}
      </View>
    </Modal>
  );
};

/**
 * The shade's padding and the card's `maxHeight` keep a long card off the screen's edges. The
 * `zIndex` of `corner` holds the closing button above the loading overlay, so the pupil can leave
 * while waiting.
 */
const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  card: { width: isIpad() ? '60%' : '95%', maxHeight: '100%', padding: 15, borderRadius: 10 },
  corner: { position: 'absolute', top: 56, right: 16, zIndex: 1000 },
});
