import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertMessage } from '@/shared/alerts';
import { useEverySecond } from '@/shared/hooks/useEverySecond';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { noteServerTime, trustedNow } from '@/shared/trustedNow';
import { Loading } from '@/shared/widgets/Loading';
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
import { usePlayer } from './usePlayer';

const GOOD = 1;

const askDetail = async (idPracetice: string) => {
  const reply = await ieltsPracticeApi.getDetailPraceticeIelts({ idPracetice });
  if (reply?.status !== GOOD) throw new Error(reply?.message);
  const { timeServer, startTime } = reply.data;
  noteServerTime(timeServer);
  return {
    detail: reply.data,
    work: workOfPractice(reply.data),
    /** By this phone's clock, which may be a minute off. */
    since: Math.floor(trustedNow() / 1000) - (timeServer - startTime),
  };
};

/** How long the pupil has been at it, however often the phone slept. */
const Clock = ({ since }: { since: number | undefined }) => {
  const now = useEverySecond();
  const [opened] = useState(() => Math.floor(trustedNow() / 1000));
  return <ClockText seconds={Math.max(0, now - (since || opened))} />;
};

/** Raises the veil while the practice loads. A part of its own: the veil draws its users anew. */
const Veil = ({ isBusy }: { isBusy: boolean }) => {
  const { show, hide } = useLoadingScreenIelts().loadingScreenIelts;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the veil's own changes don't count.
  useEffect(() => {
    if (isBusy) return show();
    const timer = setTimeout(hide, 1_000);
    return () => clearTimeout(timer);
  }, [isBusy]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the player goes.
  useEffect(() => hide, []);
  return null;
};

/** One practice of any skill but speaking to the AI. */
export const PraceticeIeltsPlaying = ({
  navigation,
  route,
}: IeltsScreenProps<'PraceticeIeltsPlaying'>) => {
  const { idType, idPracetice } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();

  const { state, data, isBusy, reload } = useLoaded(idPracetice, async id => {
    const started = await ieltsPracticeApi.postStartPraceticeIelts({ idPracetice: id });
    if (started?.status !== GOOD) throw new Error(started?.message);
    return askDetail(id);
  });
  useEffect(
    () => () => {
      dispatch(actionForceUpdateListSkill());
    },
    [dispatch],
  );

  const isSpeaking = idType === ESectionPraceticeIelts.SPEAKING;
  const player = usePlayer({
    navigation,
    // What is noted before speaking stays on the screen.
    work: isSpeaking ? undefined : data?.work,
    listsAll: true,
    renew: async () => (await askDetail(idPracetice)).work,
    submit: (list, token) =>
      ieltsPracticeApi.putSubmitPracticeIelts({
        token,
        idPractice: data?.detail.idPractice ?? '',
        typeSection: data?.detail.typePractice ?? '',
        data: list,
      }),
    onAccepted: () => {
      alertMessage('Success', 'Submit Successfully');
      setTimeout(player.close, 1_000);
    },
  });
  const { answers } = player;

  const [content] = data?.work.parts ?? [];
  const urlMedia = content?.dataMaterial?.urlMedia;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // Pages make room for a keyboard by themselves, essays don't.
      enabled={content?.dataStandard !== undefined}
      style={[styles.screen, { paddingTop: top }]}
    >
      <IeltsPlayerHeader
        clock={<Clock since={data?.since} />}
        action={data && 'Submit'}
        isBusy={player.isBusy}
        onAction={() => void player.handIn()}
        goBack={player.leave}
      />
      {urlMedia && <AudioPlayerCustomize source={urlMedia} isRepeated autoPlay />}
      <View style={styles.body}>
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {content && !isSpeaking && !answers.answers && <Loading loading />}
        {content && (isSpeaking || answers.answers) && (
          <SectionView
            key={answers.round}
            ref={player.view}
            skill={idType}
            content={content}
            answers={answers}
            redraws
          />
        )}
        <Loading loading={player.isBusy} />
      </View>
      <IeltsQuestionBar
        dataQs={(data?.work.questions ?? []).map(question => ({
          ...question,
          isAnswer: isAnswered(question, answers.of(question.stepId)),
        }))}
        onChangeQs={question => !player.isBusy && player.view.current?.open(question)}
      />
      <View style={{ height: bottom, backgroundColor: '#E0E5EF' }} />
      <Veil isBusy={isBusy} />
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1, paddingHorizontal: 10, backgroundColor: '#E0E5EF' },
});
