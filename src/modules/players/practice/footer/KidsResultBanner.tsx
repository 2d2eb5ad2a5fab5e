/*
 * Shows the verdict on the last answer, read from the store, beside a toggle for the solution and
 * the main button. A spoken answer is judged by its score and the bands, any other by isAnswer
 * alone. The solution itself is drawn elsewhere: this component keeps only whether it is open and
 * tells the parent when the toggle is pressed.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { TypeAnswer } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { useAppSelector } from '@/store/hooks';
import type { AnswerResult } from '@/store/practice-playing/types';
import { OutlineButton, type OutlineButtonProps } from '../../shared/OutlineButton';

type Look = { text: string; color: string; background: string; picture: ImageSourcePropType };

const RIGHT: Look = {
  text: 'Giỏi quá, chúc mừng!',
  color: COLORS.KIDS_RIGHT,
  background: COLORS.KIDS_RIGHT_SOFT,
  picture: require('@/modules/assets/icons/icon-hint-correct.png'),
};
/**
 * Also the fallback for a spoken score that no band takes in, such as a negative one.
 */
const WRONG: Look = {
  text: 'Cố lên nhé',
  color: COLORS.PINK,
  background: COLORS.KIDS_WRONG_SOFT,
  picture: require('@/modules/assets/icons/icon_hint_incorrect.png'),
};
/** Of a spoken answer, by the least score, best first. */
const BANDS: (Look & { from: number })[] = [
  {
    from: 70,
    text: 'Chính xác!',
    color: COLORS.KIDS_SPOKEN_WELL,
    background: COLORS.KIDS_SPOKEN_WELL_SOFT,
    picture: require('@/modules/assets/icons/icon_medal_alright.png'),
  },
  {
    from: 50,
    text: 'Gần chính xác rồi!',
    color: COLORS.KIDS_SPOKEN_FAIRLY,
    background: COLORS.KIDS_SPOKEN_FAIRLY_SOFT,
    picture: require('@/modules/assets/icons/icon_medal_medium.png'),
  },
  {
    from: 0,
    text: 'Cố lên nhé!',
    color: COLORS.KIDS_SPOKEN_BADLY,
    background: COLORS.KIDS_WRONG_SOFT,
    picture: require('@/modules/assets/icons/icon_medal_false.png'),
  },
];

/** Whole per cent; 0 when the server gave no mark. */
const scoreOf = (result: AnswerResult | null): number => {
  try {
    // Without a payload this parses '{}', so utterance is undefined and reading its first entry
    // throws; the catch turns that into 0, as it does for broken JSON.
    const { utterance } = JSON.parse(result?.speaking?.payload ?? '{}');
    // Only the first utterance counts. A mark that is no number becomes NaN, which || turns into
    // 0.
    return Math.floor(Number(utterance[0].nativeness_score)) || 0;
  } catch {
    return 0;
  }
};

type Props = {
  onToggleExplain: (isShown: boolean) => void;
  /** The main one; it hides the solution. */
  button: OutlineButtonProps;
};

/** Praise or comfort, and the way to the solution. */
export const KidsResultBanner = ({ onToggleExplain, button }: Props) => {
  const result = useAppSelector(state => state.practicePlaying.sendAnswerData);
  // Every result begins with its solution hidden.
  const [explained, setExplained] = useState<AnswerResult | null>();
  // Compared by identity: the state holds the very result whose solution is open, so a new result
  // object closes it without an effect. At first undefined is compared with null or a result,
  // hence closed.
  const isExplained = explained === result;

  const isSpoken = result?.typeAnswer === TypeAnswer.AIEnglish;
  const score = isSpoken ? scoreOf(result) : 0;
  // Relies on the bands running from high to low, as find takes the first that fits: 69 fails 70
  // and stops at 50, while 0 reaches the last.
  const spoken = BANDS.find(({ from }) => score >= from) ?? WRONG;
  const look = isSpoken ? spoken : result?.isAnswer ? RIGHT : WRONG;

  const toggle = () => {
    // Closes with undefined, not null: null is the store's value for no result and would count as
    // open.
    setExplained(isExplained ? undefined : result);
    onToggleExplain(!isExplained);
  };
  return (
    <View style={[styles.banner, { backgroundColor: look.background }]}>
      <View>
        <Image source={look.picture} />
        {isSpoken && <Text style={styles.score}>{`${score}%`}</Text>}
      </View>
      <View style={styles.middle}>
        <Text style={[styles.verdict, { color: look.color }]}>{look.text}</Text>
        <Pressable role="button" hitSlop={10} onPress={toggle} style={styles.toggle}>
          <Text style={styles.guide}>
            {isExplained ? 'Ẩn hướng dẫn giải' : 'Xem hướng dẫn giải'}
          </Text>
          <Image
            source={require('@/modules/assets/icons/chevron-left.png')}
            style={[styles.chevron, { transform: [{ rotate: isExplained ? '90deg' : '-90deg' }] }]}
          />
        </Pressable>
      </View>
      <OutlineButton
        {...button}
        borderColor="transparent"
        width={104}
        onPress={() => {
          // This handler replaces the one spread in from button, so it has to call that one
          // itself.
          setExplained(undefined);
          button.onPress?.();
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  // On the medal's disc, above its ribbons.
  score: {
    position: 'absolute',
    top: 15,
    width: '100%',
    textAlign: 'center',
    ...textStyle('bold', 13, COLORS.TEXT),
    lineHeight: 20,
  },
  middle: { flex: 1, gap: 4 },
  verdict: textStyle('bold', 16),
  toggle: { flexDirection: 'row', alignItems: 'center' },
  guide: { flexShrink: 1, ...textStyle('regular', 13, COLORS.TEXT) },
  chevron: { width: 16, height: 16, marginLeft: 2 },
});
