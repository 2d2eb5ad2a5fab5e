import { Animated, Image, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { isIpad } from '@/shared/constants/const';
import { roundNumberTwo } from '@/shared/numbers';
import { getIconModal, getLabel, getTextColor, type StatLabelKey } from '@/shared/statistics';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { useEntrance } from './entrance';

type Props = {
  type: StatLabelKey;
  /** Without one there is no row. */
  number?: string | number | null;
  txtStyleLeft?: StyleProp<TextStyle>;
  txtStyleRight?: StyleProp<TextStyle>;
};

const Row = ({ type, number, txtStyleLeft, txtStyleRight }: Props) => {
  const colors = useColors();
  const scale = useEntrance({ from: 0, to: 1, duration: 500 });
  return (
    <Animated.View style={[styles.row, { transform: [{ scale }] }]}>
      <Image source={getIconModal(type)} />
      <Text style={[styles.label, { color: colors.text }, txtStyleLeft]}>{getLabel(type)}</Text>
      <Text style={[styles.number, { color: getTextColor(type) }, txtStyleRight]}>
        {roundNumberTwo(number)}
      </Text>
    </Animated.View>
  );
};

/** One figure of an attempt: its picture, its name, its value as a whole number. */
export const ResultStatRow = (props: Props) =>
  props.number === undefined || props.number === null ? null : <Row {...props} />;

const text = { fontFamily: 'Nunito-Bold', fontSize: RFFonsize(14) };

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
