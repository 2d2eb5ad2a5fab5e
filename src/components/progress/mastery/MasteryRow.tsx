import { memo, useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { textStyle } from '@/shared/theme/text';
import {
  getChangePower,
  getColsIconDataPecents,
  getMateryStyleByMatery,
  getMateryVisible,
} from './bands';

const SHOWN = 2_000;

type Props = { title: string; score: unknown; nameWidth: number; cell: number };

/** A topic: its name, a gauge, a mark, and ten squares with the score over the one it reaches. */
export const MasteryRow = memo(({ title, score, nameWidth, cell }: Props) => {
  const { text } = useColors();
  const [isNameShown, setNameShown] = useState(false);
  useEffect(() => {
    if (!isNameShown) return;
    const timer = setTimeout(() => setNameShown(false), SHOWN);
    return () => clearTimeout(timer);
  }, [isNameShown]);

  return (
    <View style={styles.row}>
      <Pressable onPress={() => setNameShown(true)} style={[styles.name, { width: nameWidth }]}>
        <Text numberOfLines={isNameShown ? undefined : 1} style={[styles.title, { color: text }]}>
          {title}
        </Text>
      </Pressable>
      <View style={styles.gauge}>
        <View style={[styles.fill, { width: `${getChangePower(score)}%` }]} />
      </View>
      <View style={styles.mark} />
      <Image source={images.icon_right_arrow} style={styles.arrow} />
      <View style={[styles.mark, getMateryStyleByMatery(score)]} />
      <View style={styles.squares}>
        {getColsIconDataPecents.map(({ position, color }) => (
          <View key={position} style={[styles.cell, { width: cell }]}>
            <Text style={[styles.score, { color: text }]}>{getMateryVisible(score, position)}</Text>
            <View style={[styles.square, { backgroundColor: color }]} />
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(130,130,130,0.35)',
  },
  name: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 8,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(130,130,130,0.5)',
  },
  title: textStyle('regular', 13),
  gauge: {
    width: 30,
    height: 12,
    borderWidth: 0.8,
    borderColor: '#444',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  fill: { height: '100%', backgroundColor: '#555555' },
  mark: { width: 15, height: 15, backgroundColor: '#E1E1E1' },
  arrow: { width: 8, height: 8, resizeMode: 'contain' },
  squares: { flexDirection: 'row' },
  cell: { alignItems: 'center' },
  // Wider than its square: 100 would break there.
  score: { width: 24, height: 12, lineHeight: 12, textAlign: 'center', ...textStyle('bold', 10) },
  square: { width: 12, height: 12, marginBottom: 12 },
});
