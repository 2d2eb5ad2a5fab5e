import { Fragment } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { textStyle } from '@/shared/theme/text';

interface Entry {
  /** Its number, from 0. */
  indexTitle: number;
  partNumber?: number;
  isAnswer?: boolean;
  resultCheck?: boolean;
}

type Props<Item> = {
  dataQs: readonly Item[];
  onChangeQs: (item: Item) => void;
  /** Number of the question that is open, from 0. */
  currentIndexQs?: number;
  /** Colours tell right from wrong. */
  isResult?: boolean;
};

const colorOf = (item: Entry, current: number | undefined, isResult: boolean) => {
  if (isResult) return item.resultCheck ? '#28a745' : '#dc3545';
  return item.indexTitle === current ? '#4baff7' : '#2B4182';
};

/** The numbers of the questions; those of a section stand behind their part. */
export const IeltsQuestionBar = <Item extends Entry>({
  dataQs,
  onChangeQs,
  currentIndexQs,
  isResult = false,
}: Props<Item>) => (
  <View style={styles.bar}>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {dataQs.map((item, place) => (
        <Fragment key={item.indexTitle}>
          {item.partNumber !== undefined && item.partNumber !== dataQs[place - 1]?.partNumber && (
            <Text style={styles.part}>{`Part ${item.partNumber}`}</Text>
          )}
          <Pressable
            role="button"
            aria-label={`Question ${item.indexTitle + 1}`}
            aria-selected={item.indexTitle === currentIndexQs}
            hitSlop={{ top: 5, bottom: 5, left: 5, right: 5 }}
            onPress={() => onChangeQs(item)}
            style={[styles.cell, { backgroundColor: colorOf(item, currentIndexQs, isResult) }]}
          >
            <Text style={styles.number}>{item.indexTitle + 1}</Text>
            {item.isAnswer && <View style={styles.dot} />}
          </Pressable>
        </Fragment>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 44, backgroundColor: '#e7f5fc' },
  row: { alignItems: 'center', gap: 10, paddingHorizontal: 20 },
  part: textStyle('bold', 13, '#2B4182'),
  cell: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  number: textStyle('bold', 14, '#fff'),
  dot: {
    position: 'absolute',
    bottom: 1,
    width: 5,
    height: 5,
    borderRadius: 3,
    backgroundColor: '#8BE05A',
  },
});
