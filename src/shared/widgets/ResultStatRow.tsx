/*
 * Draws a figure of a result as a line: picture, label, value. `StatLine` only lays out what it is
 * given. `ResultStatRow` looks up picture, label and colour by the figure's type, rounds the value
 * and lets the line grow in; it draws nothing where there is no figure.
 */
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native';
import { isIpad } from '@/shared/constants/const';
import { roundNumberTwo } from '@/shared/numbers';
import { getIconModal, getLabel, getTextColor, type StatLabelKey } from '@/shared/statistics';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { useEntrance } from './entrance';

type LineProps = {
  icon: ImageSourcePropType;
  label: string;
  value: string | number;
  /** Of the value. */
  color: string;
  /**
   * Both styles come last in their lists, so they win over the colours and fonts set here.
   */
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
};

/** The line itself, for figures with a label, a unit or an entrance of their own. */
export const StatLine = ({ icon, label, value, color, labelStyle, valueStyle }: LineProps) => {
  // Only the label takes its colour from the current theme; the value has the one passed in.
  const colors = useColors();
  return (
    <View style={styles.row}>
      <Image source={icon} />
      <Text style={[styles.label, { color: colors.text }, labelStyle]}>{label}</Text>
      <Text style={[styles.number, { color }, valueStyle]}>{value}</Text>
    </View>
  );
};

type Props = {
  /**
   * Picks picture, label and colour together, so the three can't disagree.
   */
  type: StatLabelKey;
  /** Without one there is no row. */
  number?: string | number | null;
  txtStyleLeft?: StyleProp<TextStyle>;
  txtStyleRight?: StyleProp<TextStyle>;
};

/**
 * Apart from `ResultStatRow` so that the entrance hook runs only where there is a figure. If the
 * number comes later, this mounts then, and the entrance starts with it. A 0 is a figure too and
 * gets its row; only null and undefined don't.
 */
const Row = ({ type, number, txtStyleLeft, txtStyleRight }: Props) => {
  const scale = useEntrance({ from: 0, to: 1, duration: 500 });
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <StatLine
        icon={getIconModal(type)}
        label={getLabel(type)}
        value={roundNumberTwo(number)}
        color={getTextColor(type)}
        labelStyle={txtStyleLeft}
        valueStyle={txtStyleRight}
      />
    </Animated.View>
  );
};

/** One figure of an attempt: its picture, its name, its value as a whole number. */
export const ResultStatRow = (props: Props) =>
  props.number === undefined || props.number === null ? null : <Row {...props} />;

/**
 * Shared by label and number, so that both keep the same font and size.
 */
const text = textStyle('bold', RFFonsize(14));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 5,
    paddingVertical: 7,
    marginHorizontal: isIpad() ? 20 : 5,
  },
  label: { ...text, flex: 1, marginLeft: 10 },
  number: text,
});
