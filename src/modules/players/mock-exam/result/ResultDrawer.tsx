import { useEffect, useState } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertSeconds } from '@/shared/time';
import { useNativeDriver } from '@/shared/widgets/motion';
import type { MockExamDoneFile } from '@/store/mock-exam/types';
import type { AnswerSummary } from './summaries';

const BLUE = '#56CCF2';
const RED = '#F25656';
const GREEN = '#90EA59';
const YELLOW = '#FDC214';

type CellProps = { summary: AnswerSummary; place: number; onPress: () => void };

const ResultAnswerCell = ({ summary: { rightAnswer, letter }, place, onPress }: CellProps) => (
  <Pressable
    role="button"
    aria-label={`Câu ${place}: ${rightAnswer ? 'đúng' : 'sai'}`}
    onPress={onPress}
    style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
  >
    <View style={[styles.badge, { backgroundColor: rightAnswer ? BLUE : RED }]}>
      <Text style={styles.place}>{place}</Text>
    </View>
    <View style={styles.bar}>
      <Text style={styles.letter}>{letter}</Text>
    </View>
  </Pressable>
);

const Figure = ({ name, value, color }: { name: string; value: string; color: string }) => (
  <Text style={styles.figure}>
    {name} <Text style={{ color }}>{value}</Text>
  </Text>
);

const Dot = ({ name, color }: { name: string; color: string }) => (
  <View style={styles.legend}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text style={styles.figure}>{name}</Text>
  </View>
);

type Props = {
  visible: boolean;
  file: MockExamDoneFile | undefined;
  summaries: AnswerSummary[];
  onChoose: (summary: AnswerSummary) => void;
  onClose: () => void;
};

/** The answers at a glance. A tap on one finds its question; the drawer stays open. */
export const ResultDrawer = ({ visible, file, summaries, onChoose, onClose }: Props) => {
  const insets = useSafeAreaInsets();
  const [place] = useState(() => new Animated.Value(1));
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);

  useEffect(() => {
    Animated.timing(place, {
      toValue: visible ? 0 : 1,
      duration: 500,
      useNativeDriver,
    }).start(({ finished }) => finished && !visible && setDrawn(false));
  }, [place, visible]);

  if (!isDrawn) return null;
  const { totalCorrect = 0, totalQuestion = 0, duration = 0, score } = file ?? {};
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, WIDTH + 10] });
  return (
    <View collapsable={false} style={StyleSheet.absoluteFill}>
      <Pressable
        role="button"
        aria-label="Đóng đáp án"
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        style={[
          styles.panel,
          { paddingTop: insets.top + 10, paddingBottom: insets.bottom + 10 },
          { transform: [{ translateX }] },
        ]}
      >
        <Text role="heading" style={styles.title}>
          Đáp án
        </Text>
        <Figure name="Số câu đúng :" value={`${totalCorrect}/${totalQuestion}`} color={BLUE} />
        <Figure name="Thời gian :" value={convertSeconds(duration)} color={GREEN} />
        <Figure name="Điểm số :" value={String(score ?? '')} color={YELLOW} />
        <ScrollView style={styles.list} contentContainerStyle={styles.grid}>
          {summaries.map((summary, index) => (
            <ResultAnswerCell
              // biome-ignore lint/suspicious/noArrayIndexKey: their place is what they are known by
              key={index}
              summary={summary}
              place={index + 1}
              onPress={() => onChoose(summary)}
            />
          ))}
        </ScrollView>
        <View style={styles.legends}>
          <Dot name="Đúng" color={BLUE} />
          <Dot name="Sai" color={RED} />
        </View>
      </Animated.View>
    </View>
  );
};

const WIDTH = WINDOW.width / 3;

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    right: 5,
    bottom: 0,
    width: WIDTH,
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: '#0E4E72',
  },
  title: { marginBottom: 6, ...textStyle('bold', 16, COLORS.WHITE), textAlign: 'center' },
  figure: textStyle('regular', 12, COLORS.WHITE),
  list: { flex: 1, marginVertical: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: '50%',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 2,
  },
  pressed: { opacity: 0.6 },
  badge: {
    zIndex: 1,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
  },
  place: textStyle('bold', 12, COLORS.WHITE),
  bar: {
    flex: 1,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: -6,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: '#E0E0E0',
  },
  letter: textStyle('bold', 12, COLORS.TEXT),
  legends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
