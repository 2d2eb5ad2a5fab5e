import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import type { IeltsResultMaterial, IeltsWrittenResult } from '@/store/ielts-practice/types';
import { IeltsQuestionPage, type IeltsQuestionPageHandle } from '../pages/IeltsQuestionPage';

type Props<Data> = { ref?: Ref<IeltsQuestionPageHandle>; data: Data };

/** A recording, a passage or a set of words with the marks of all its questions. */
export const MaterialResultView = ({ ref, data }: Props<IeltsResultMaterial>) => (
  <IeltsQuestionPage ref={ref} kind="marked" data={data} />
);

/** A task above, what the pupil wrote below. */
export const WrittenResultView = ({ data }: Props<IeltsWrittenResult>) => (
  <View style={styles.halves}>
    <IeltsQuestionPage kind="writing" data={data} />
    <ZoomAnim delay={500} style={styles.lower}>
      <IeltsQuestionPage kind="essay" data={data} testID="ielts-essay" />
    </ZoomAnim>
  </View>
);

const styles = StyleSheet.create({
  halves: { flex: 1 },
  lower: {
    flex: 1,
    overflow: 'hidden',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: '#fff',
  },
});
