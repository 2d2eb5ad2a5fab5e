import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { useAppSelector } from '@/store/hooks';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import { useLoadingScreenIelts } from '../LoadingScreenIelts';
import { BandScoreModal } from './BandScoreModal';
import { ResultHeader } from './ResultHeader';
import { SectionResultCard } from './SectionResultCard';

const SECTIONS = [
  { key: 'sectionListening', title: 'LISTENING', icon: 'headphones' },
  { key: 'sectionReading', title: 'READING', icon: 'book' },
  { key: 'sectionWriting', title: 'WRITING', icon: 'pencil-square', isWriting: true },
] as const;

/** The bands of a mock test, section by section. */
export const ResultExamIeltsDashboard = ({
  navigation,
  route,
}: IeltsScreenProps<'ResultExamIeltsDashboard'>) => {
  const { loadingScreenIelts } = useLoadingScreenIelts();
  const { show, hide } = loadingScreenIelts;
  const token = useAppSelector(state => state.auth.token);
  const { state, data, isBusy, reload } = useLoaded(
    route.params.ieltsId,
    async ieltsId => {
      const reply = await ieltsPracticeApi.getDoneExamIelts({ ieltsId });
      if (reply?.status !== 1 || !reply.data) throw new Error('No result');
      return reply.data;
    },
    token,
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the veil's own changes don't count.
  useEffect(() => {
    if (!isBusy) return undefined;
    show();
    return hide;
  }, [isBusy]);

  return (
    <View style={styles.screen}>
      <ResultHeader title={data?.name}>
        <BandScoreModal />
      </ResultHeader>
      <ScrollView contentContainerStyle={styles.list}>
        {!data && <Text style={styles.empty}>Không có dữ liệu</Text>}
        {state === 'failed' && (
          <Text role="button" onPress={reload} style={[styles.empty, styles.reload]}>
            Tải lại dữ liệu
          </Text>
        )}
        {data &&
          SECTIONS.map(({ key, ...section }) => {
            const result = data[key];
            return (
              result && (
                <SectionResultCard
                  key={key}
                  {...section}
                  section={result}
                  onDetail={() =>
                    navigation.navigate('ResultExamIeltsDetail', {
                      data: result,
                      title: section.title,
                    })
                  }
                />
              )
            );
          })}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#E0E5EF' },
  list: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 720,
    paddingHorizontal: 10,
    paddingBottom: 80,
  },
  empty: { marginTop: 20, textAlign: 'center', ...textStyle('bold', RFFonsize(14), COLORS.TEXT) },
  reload: { color: COLORS.DARK_BLUE, textDecorationLine: 'underline' },
});
