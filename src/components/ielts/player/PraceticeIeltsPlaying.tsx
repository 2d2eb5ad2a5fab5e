import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertMessage } from '@/shared/alerts';
import { useEverySecond } from '@/shared/hooks/useEverySecond';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { noteServerTime } from '@/shared/trustedNow';
import { LoadFailed } from '@/shared/widgets/NoData';
import { useAppDispatch } from '@/store/hooks';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import { actionForceUpdateListSkill } from '@/store/ielts-practice/slice';
import { useLoadingScreenIelts } from '../LoadingScreenIelts';
import { ESectionPraceticeIelts } from '../practice/skills';
import { AudioPlayerCustomize } from './AudioPlayerCustomize';
import { ClockText, IeltsPlayerHeader } from './IeltsPlayerHeader';
import { IeltsQuestionBar } from './IeltsQuestionBar';
import { SectionView } from './SectionView';
import { isAnswered, workOfPractice } from './section';
import { useIeltsAnswers } from './useIeltsAnswers';
import { usePlayer } from './usePlayer';

const GOOD = 1;

const askDetail = async (idPracetice: string) => {
  const reply = await ieltsPracticeApi.getDetailPraceticeIelts({ idPracetice });
  if (reply?.status !== GOOD) throw new Error(reply?.message);
  noteServerTime(reply.data.timeServer);
  return { detail: reply.data, work: workOfPractice(reply.data) };
};

/** How long the pupil has been at it, however often the phone slept. */
const Clock = ({ since }: { since: number | undefined }) => {
  const now = useEverySecond();
  return <ClockText seconds={since ? Math.max(0, now - since) : 0} />;
};

/** One practice of any skill but speaking to the AI. */
export const PraceticeIeltsPlaying = ({
  navigation,
  route,
}: IeltsScreenProps<'PraceticeIeltsPlaying'>) => {
  const { idType, idPracetice } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { loadingScreenIelts } = useLoadingScreenIelts();
  const { show, hide } = loadingScreenIelts;

  const { state, data, isBusy, reload } = useLoaded(idPracetice, async id => {
    const started = await ieltsPracticeApi.postStartPraceticeIelts({ idPracetice: id });
    if (started?.status !== GOOD) throw new Error(started?.message);
    return askDetail(id);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the veil's own changes don't count.
  useEffect(() => {
    if (isBusy) return show();
    const timer = setTimeout(hide, 1_000);
    return () => clearTimeout(timer);
  }, [isBusy]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the player goes.
  useEffect(
    () => () => {
      hide();
      dispatch(actionForceUpdateListSkill());
    },
    [],
  );

  const answers = useIeltsAnswers(data?.work, {
    listsAll: true,
    renew: async () => (await askDetail(idPracetice)).work,
  });
  const isSpeaking = idType === ESectionPraceticeIelts.SPEAKING;
  const player = usePlayer({
    navigation,
    answers,
    submit: (list, token) =>
      ieltsPracticeApi.putSubmitPracticeIelts({
        token,
        idPractice: data?.detail.idPractice ?? '',
        typeSection: data?.detail.typePractice ?? '',
        data: isSpeaking ? [] : list,
      }),
    onAccepted: () => {
      alertMessage('Success', 'Submit Successfully');
      setTimeout(() => navigation.isFocused() && navigation.goBack(), 1_000);
    },
  });

  const [content] = data?.work.parts ?? [];
  const urlMedia = content?.dataMaterial?.urlMedia;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <IeltsPlayerHeader
        clock={<Clock since={data?.detail.startTime} />}
        action={data && 'Submit'}
        isBusy={player.isBusy}
        onAction={player.handIn}
        goBack={player.leave}
      />
      {urlMedia && <AudioPlayerCustomize source={urlMedia} isRepeated autoPlay />}
      <View style={styles.body}>
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {content && answers.answers && (
          <SectionView
            ref={player.view}
            skill={idType}
            content={content}
            answers={answers}
            redraws
          />
        )}
      </View>
      <IeltsQuestionBar
        dataQs={(data?.work.questions ?? []).map(question => ({
          ...question,
          isAnswer: !isSpeaking && isAnswered(question, answers.of(question.stepId)),
        }))}
        onChangeQs={question => player.view.current?.open(question)}
      />
      <View style={{ height: bottom, backgroundColor: '#E0E5EF' }} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1, paddingHorizontal: 10, backgroundColor: '#E0E5EF' },
});
