import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/shared/navigation/screen';
import { renderHtmlExamOnlineResult } from '../../../question-page';
import { QuestionList, type QuestionListHandle } from '../QuestionList';
import { ExamResultHeader } from './ExamResultHeader';
import { mayAskForRating, RateAppModal } from './RateAppModal';
import { ResultDrawer } from './ResultDrawer';
import { summariesOf } from './summaries';
import { useDoneFile } from './useDoneFile';

/** A mock exam's test once it is graded: its score, and every question with its answers. */
export const ExamOnlineResult = ({ navigation, route }: ScreenProps<'ExamOnlineResult'>) => {
  const { testId, logId } = route.params.payload;
  const file = useDoneFile(testId, logId);
  const list = useRef<QuestionListHandle>(null);
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  const [isRating, setRating] = useState(false);
  const html = useMemo(() => file && renderHtmlExamOnlineResult(file.data), [file]);
  const summaries = useMemo(() => summariesOf(file?.data), [file]);

  const leave = async () => {
    const isAsked = await mayAskForRating(file?.score);
    // It may have been left by the phone's own button.
    if (!navigation.isFocused()) return;
    if (isAsked) setRating(true);
    else navigation.goBack();
  };

  return (
    <View style={styles.screen}>
      <ExamResultHeader file={file} onBack={leave} onMenu={() => setDrawerOpen(true)} />
      <QuestionList ref={list} html={html} subjectId="TOAN" />
      <ResultDrawer
        visible={isDrawerOpen}
        file={file}
        summaries={summaries}
        onChoose={({ numberQuestion = '' }) => list.current?.tell('scrollTo', numberQuestion)}
        onClose={() => setDrawerOpen(false)}
      />
      <RateAppModal visible={isRating} onClose={() => setRating(false)} />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
