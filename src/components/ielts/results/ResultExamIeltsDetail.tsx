/*
 * Shows one part of a section's marked material, with a question bar below that moves about in it.
 * A press in the bar gives a question index and a part number; open scrolls at once if that part
 * is on screen, and otherwise changes the part and scrolls later. The page ref and the pending
 * timer are shared between presses.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import type { IeltsQuestionPageHandle } from '../pages/IeltsQuestionPage';
import { IeltsQuestionBar } from '../player/IeltsQuestionBar';
import { ResultHeader } from './ResultHeader';
import { MaterialResultView } from './ResultViews';

/** The questions of a listening or reading section with their marks, part by part. */
export const ResultExamIeltsDetail = ({ route }: IeltsScreenProps<'ResultExamIeltsDetail'>) => {
  const { title, data } = route.params;
  const { bottom } = useSafeAreaInsets();
  const page = useRef<IeltsQuestionPageHandle>(null);
  // The scroll still to come after a change of part. Each new press clears it, so of two quick
  // presses the last one decides where the page ends up.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [part, setPart] = useState(0);
  // A missing link in this chain gives undefined, and the page is then left out while the header
  // and bar stay.
  const material = data.data?.[part]?.data?.[0]?.dataMaterial;

  const open = (indexTitle: number, partOfQuestion: number) => {
    // Reads the ref when it runs, not when it is made, so the delayed call reaches the page that
    // is mounted by then.
    const scroll = () => page.current?.scrollToIndex(indexTitle);
    clearTimeout(timer.current);
    if (partOfQuestion === part) return scroll();
    setPart(partOfQuestion);
    // What is said to the page before it changes would be lost with it.
    timer.current = setTimeout(scroll, 500);
  };

  return (
    <View style={styles.screen}>
      <ResultHeader title={title} />
      <View style={styles.view}>
        {material && <MaterialResultView ref={page} data={material} />}
      </View>
      <View style={{ paddingBottom: bottom }}>
        <IeltsQuestionBar
          dataQs={data.questions ?? []}
          isResult
          onChangeQs={({ indexTitle, partNumber }) => open(indexTitle, partNumber - 1)}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#E0E5EF' },
  view: { flex: 1, paddingHorizontal: 10 },
});
