/*
 * Loads a finished practice by its id and shows it with a bar of its questions. The reply holds
 * either material with many answers or a written task; questionsOf turns both into entries for the
 * bar, and the practice type decides which view is drawn. A press in the bar scrolls the material
 * page through the shared ref.
 */
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed } from '@/shared/widgets/NoData';
import { useAppSelector } from '@/store/hooks';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import type { IeltsResultContent } from '@/store/ielts-practice/types';
import type { IeltsQuestionPageHandle } from '../pages/IeltsQuestionPage';
import { IeltsQuestionBar } from '../player/IeltsQuestionBar';
import { ESectionPraceticeIelts } from '../practice/skills';
import { ResultHeader } from './ResultHeader';
import { MaterialResultView, WrittenResultView } from './ResultViews';

const { WRITING, SPEAKING, SPEAKING_AI } = ESectionPraceticeIelts;

/** One entry for each answer. An essay has no right and wrong. */
const questionsOf = ({ dataMaterial, dataStandard }: IeltsResultContent) =>
  dataMaterial
    ? (dataMaterial.data ?? [])
        .flatMap(({ dataAnswer }) => dataAnswer ?? [])
        .map(({ resultCheck }, indexTitle) => ({ indexTitle, resultCheck }))
    : dataStandard
      ? [{ indexTitle: 0, resultCheck: true }]
      : [];

/** A finished practice with its marks. */
export const ResultPracticeIetls = ({ route }: IeltsScreenProps<'ResultPracticeIetls'>) => {
  const { idType, idPracetice } = route.params;
  const { bottom } = useSafeAreaInsets();
  // Filled by the material view alone. With a written result it stays null, and a press in the bar
  // does nothing.
  const page = useRef<IeltsQuestionPageHandle>(null);
  const token = useAppSelector(state => state.auth.token);
  const { state, data, reload } = useLoaded(
    idPracetice,
    async idPractice => {
      const reply = await ieltsPracticeApi.getDonePracticeIetls({ idPractice });
      // A status other than 1 is treated like an empty reply: both leave content undefined and end
      // in the error below.
      const content = reply?.status === 1 ? reply.data?.data?.[0]?.data?.[0] : undefined;
      // Past this line at least one of the two kinds of content is there. The throw is what keeps
      // an empty reply from passing as a loaded result.
      if (!content?.dataMaterial && !content?.dataStandard) throw new Error('No result');
      return content;
    },
    token,
  );
  // Empty until data arrives. The answers are flattened before they are numbered, so the index
  // runs on through the whole material: groups of 3 and 2 answers give 0 to 4, not 0 to 2 and 0 to
  // 1.
  const questions = useMemo(() => (data ? questionsOf(data) : []), [data]);
  const { dataMaterial, dataStandard } = data ?? {};
  // Type and content must agree for a view to appear: these two types need dataStandard, the
  // others dataMaterial. SPEAKING_AI gets neither view.
  const isWritten = idType === WRITING || idType === SPEAKING;

  return (
    <View style={styles.screen}>
      <ResultHeader title={(dataMaterial ?? dataStandard)?.title} />
      <View style={[styles.body, { paddingBottom: bottom }]}>
        <View style={styles.view}>
          {state === 'waiting' && <Loading loading />}
          {state === 'failed' && <LoadFailed onReload={reload} />}
          {isWritten && dataStandard && <WrittenResultView data={dataStandard} />}
          {!isWritten && idType !== SPEAKING_AI && dataMaterial && (
            <MaterialResultView ref={page} data={dataMaterial} />
          )}
        </View>
        <IeltsQuestionBar
          dataQs={questions}
          isResult
          onChangeQs={({ indexTitle }) => page.current?.scrollToIndex(indexTitle)}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#E0E5EF' },
  body: { flex: 1 },
  view: { flex: 1, paddingHorizontal: 10 },
});
