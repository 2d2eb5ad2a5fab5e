/*
 * Opens a practice on the server, loads its parts and lists them as cards. A card leads either to
 * the questions or to the result of its part, and both screens get the same shape of parameters.
 * The list of answered questions in the store helps to choose where playing goes on.
 */
import { useEffect, useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useSteady } from '@/shared/hooks/useSteady';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import {
  actionForceUpdateListSkill,
  fetchDetailPraceticeIeltsSpeakingAI,
} from '@/store/ielts-practice/slice';
import type { SpeakingAIPart } from '@/store/ielts-practice/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { nextQuestion, partsOf } from './rules';
import { SpeakingPartCard } from './SpeakingPartCard';
import { SpeakingScreen } from './SpeakingScreen';

/** The parts of one practice. Their states are those of its opening. */
export const PraceticeIeltsSpeakingIeltParts = ({
  navigation,
  route,
}: IeltsScreenProps<'PraceticeIeltsSpeakingIeltParts'>) => {
  const practiceId = route.params.idPracetice;
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);
  const answered = useAppSelector(state => state.newIeltsReducer.answeredSpeakingAI);

  // Not out of the store: that may still hold the parts of the last practice.
  const { state, data, reload } = useLoaded(practiceId, async idPracetice => {
    // The practice is started before its parts are asked for, and again on every reload, since
    // both calls are in the one loader.
    const started = await ieltsPracticeApi.startPracticeIeltsSpeakingAI({ token, idPracetice });
    // Without this a refused start would go on to fetch the parts as if the practice were open.
    if (started?.status !== 1) throw new Error('Not started');
    return awaitRequest(dispatch, fetchDetailPraceticeIeltsSpeakingAI, { token, idPracetice });
  });
  // Before the data is there partsOf gets an empty object. The "no data" note therefore waits for
  // the state 'shown' and does not go by the empty list alone.
  const parts = useMemo(() => partsOf(data ?? {}), [data]);

  // The list of practices shows how far each has come.
  useEffect(() => () => void dispatch(actionForceUpdateListSkill()), [dispatch]);

  // The default also takes effect when undefined is passed, so a part without a next question
  // opens at its first, place 0.
  const paramsOf = ({ partIndex, questionData }: SpeakingAIPart, stepIndex = 0) => ({
    stepIndex,
    partIndex,
    questionData,
    practiceId,
  });
  // The focus is checked at the press itself: after the first tap has opened the player this
  // screen has lost it, and a later tap returns here.
  const play = useSteady((part: SpeakingAIPart, stepIndex?: number) => {
    // The second of two quick taps would put its questions under the part of the first.
    if (!navigation.isFocused()) return;
    // A place that the card names wins, even 0, because ?? passes over null and undefined alone.
    // Otherwise nextQuestion chooses with the help of the answered list, and if it finds nothing
    // the index stays undefined.
    const index = stepIndex ?? nextQuestion(part, answered)?.index;
    navigation.navigate('PraceticeIeltsSpeakingAIPlaying', paramsOf(part, index));
  });
  // Gives no place, so the result opens on the first question.
  const showResult = useSteady((part: SpeakingAIPart) =>
    navigation.navigate('ResultIeltsSpeakingAI', paramsOf(part)),
  );

  return (
    <SpeakingScreen>
      <Loading loading={state === 'waiting'} />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}>
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {state === 'shown' && parts.length === 0 && <NoData />}
        {parts.map(part => (
          <SpeakingPartCard key={part.partIndex} data={part} onPlay={play} onResult={showResult} />
        ))}
      </ScrollView>
    </SpeakingScreen>
  );
};

const styles = StyleSheet.create({ list: { padding: 12 } });
