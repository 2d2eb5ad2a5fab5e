import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showAlert } from '@/platform/alert';
import { useCountdown } from '@/shared/hooks/useEverySecond';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useSteady } from '@/shared/hooks/useSteady';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { noteServerTime, trustedNow } from '@/shared/trustedNow';
import { Loading } from '@/shared/widgets/Loading';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed } from '@/shared/widgets/NoData';
import { hasReallyCome } from '@/store/answers/worldTime';
import { useAppDispatch } from '@/store/hooks';
import { ieltsApi } from '@/store/ielts/api';
import { getConfigIeltsAction } from '@/store/ielts/slice';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import { isUnfinished, sectionsOf } from '../exam/status';
import { AudioPlayerCustomize } from './AudioPlayerCustomize';
import { ClockText, IeltsPlayerHeader } from './IeltsPlayerHeader';
import { IeltsQuestionBar } from './IeltsQuestionBar';
import { SectionView } from './SectionView';
import { type IeltsQuestionItem, isAnswered, workOfSection } from './section';
import { usePlayer } from './usePlayer';

const GOOD = 1;

const askSection = async (ieltsId: string, type: number) => {
  const reply = await ieltsPracticeApi.getSectionDetailExam({ id: ieltsId, type });
  if (reply?.status !== GOOD) throw new Error(reply?.message);
  const { duration, timeServer, startTimeSection, urlMedia } = reply.data;
  noteServerTime(timeServer);
  const passed = timeServer ? timeServer - startTimeSection : 0;
  const start = Math.floor(trustedNow() / 1000) - passed;
  return {
    work: workOfSection(ieltsId, type, reply.data),
    // Once the time is over, nothing is heard.
    urlMedia: passed < duration * 60 ? urlMedia : undefined,
    /** Unix seconds. */
    start,
    end: start + duration * 60,
  };
};

/** The same again. To ask for a section begins it, also one that is in: its answers would be gone. */
const askAgain = async (ieltsId: string, type: number) => {
  const { data } = await ieltsApi.getConfigIelts({ ieltsId });
  const section = sectionsOf(data).find(one => one.type === type);
  if (!section || !isUnfinished(section)) throw new Error('Handed in');
  return askSection(ieltsId, type);
};

/** Milliseconds that a part's pictures may keep its question away. */
const LONGEST_LOAD = 2_000;

/** Runs on since the section's start, wherever the pupil is. */
const Recording = ({ source, start }: { source: string; start: number }) => {
  const [passed] = useState(() => Math.floor(trustedNow() / 1000) - start);
  return <AudioPlayerCustomize source={source} isRepeated autoPlay hideAudio startFrom={passed} />;
};

type ClockProps = { end: number; onEnd: () => void; onTimeLeft: () => void };

/**
 * The time left. `onEnd` also hears of an end that had come before, `onTimeLeft` also that there is time
 * again: somebody had set the phone's clock.
 */
const Clock = ({ end, onEnd, onTimeLeft }: ClockProps) => {
  const seconds = useCountdown(end, onEnd);
  const isOver = seconds === 0;
  const go = useSteady(onTimeLeft);
  useEffect(() => {
    if (!isOver) go();
  }, [isOver, go]);
  return <ClockText seconds={seconds} />;
};

/** One section of a mock test, against its clock. */
export const ExamIeltsPlaying = ({ navigation, route }: IeltsScreenProps<'ExamIeltsPlaying'>) => {
  const { ieltsId, type } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { state, data, reload } = useLoaded(`${ieltsId}/${type}`, () => askSection(ieltsId, type));
  const [part, setPart] = useState(1);
  const [current, setCurrent] = useState<IeltsQuestionItem>();
  const [isOver, setOver] = useState(false);
  const begin = useLatest();
  const beginEnd = useLatest();
  /** To be shown once its part is there. */
  const awaited = useRef<IeltsQuestionItem>(undefined);

  const player = usePlayer({
    navigation,
    work: data?.work,
    listsAll: false,
    renew: async () => {
      // It could land after the hand-in, which takes the answers along by itself.
      if (player.isBusy) throw new Error('Being handed in');
      return (await askAgain(ieltsId, type)).work;
    },
    submit: (list, token) =>
      ieltsPracticeApi.putSubmitSectionExam({ token, ieltsId, typeSection: type, data: list }),
    onAccepted: () => {
      dispatch(getConfigIeltsAction({ ieltsId }));
      player.close();
    },
  });
  const { answers } = player;

  const tellEnd = async (end: number) => {
    // Everything goes on meanwhile: a dialog that isn't true couldn't be taken back.
    const isNewest = beginEnd();
    if (!(await hasReallyCome(end)) || !isNewest()) return;
    setOver(true);
    showAlert("Time's Up", 'The submission period has ended. Please submit your work now.', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Submit', onPress: () => void player.handIn() },
    ]);
  };
  const finish = () =>
    showAlert(
      'Confirm Submission',
      'Are you sure you want to submit your work? Once submitted, you will not be able to make any changes.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Submit', onPress: () => void player.handIn() },
      ],
    );

  const open = async (question: IeltsQuestionItem) => {
    const isNewest = begin();
    setCurrent(question);
    awaited.current = undefined;
    if (question.partNumber === part) return player.view.current?.open(question);
    // The last words belong to the part that they were typed in.
    await player.view.current?.flush();
    if (!isNewest()) return;
    awaited.current = question;
    setPart(question.partNumber ?? 1);
    setTimeout(() => isNewest() && showAwaited(), LONGEST_LOAD);
    answers.refresh();
  };
  const showAwaited = () => {
    const question = awaited.current;
    awaited.current = undefined;
    if (question) player.view.current?.open(question);
  };

  const content = data?.work.parts[part - 1];
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // Pages make room for a keyboard by themselves, essays don't.
      enabled={content?.dataStandard !== undefined}
      style={[styles.screen, { paddingTop: top }]}
    >
      {state !== 'waiting' && (
        <IeltsPlayerHeader
          clock={
            data ? (
              <Clock
                end={data.end}
                onEnd={() => void tellEnd(data.end)}
                onTimeLeft={() => {
                  beginEnd();
                  setOver(false);
                }}
              />
            ) : (
              <ClockText seconds={0} />
            )
          }
          action={data && 'Finish section'}
          isBusy={player.isBusy}
          onAction={finish}
          goBack={player.leave}
        />
      )}
      {data?.urlMedia && !isOver && <Recording source={data.urlMedia} start={data.start} />}
      <View style={styles.body}>
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {content && !answers.answers && <Loading loading />}
        {content && answers.answers && (
          <SectionView
            key={`${part}.${answers.round}`}
            ref={player.view}
            skill={String(type)}
            content={content}
            answers={answers}
            onLoadEnd={showAwaited}
          />
        )}
        <Loading loading={player.isBusy} />
      </View>
      {data && (
        <IeltsQuestionBar
          dataQs={data.work.questions.map(question => ({
            ...question,
            isAnswer: isAnswered(question, answers.of(question.stepId)),
          }))}
          currentIndexQs={current?.indexTitle ?? 0}
          onChangeQs={question => !player.isBusy && open(question)}
        />
      )}
      <View style={{ height: bottom, backgroundColor: '#E0E5EF' }} />
      <LoadingOverlay isLoading={state === 'waiting'} bgColor="transparent" />
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1, paddingHorizontal: 10, backgroundColor: '#E0E5EF' },
});
