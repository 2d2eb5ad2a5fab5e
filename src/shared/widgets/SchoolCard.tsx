import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from './RippleTouchable';
import { RowEntrance } from './RowEntrance';

type Props = {
  title: string;
  /** In the list, counted from 0. */
  place: number;
  onPress: () => void;
  /** Stands before the title. */
  sign?: ReactNode;
  /** Of the body, where the card lies on a sheet that stays light. */
  color?: string;
  children: ReactNode;
};

/** A row of school work: a dark band with its title, and what else there is to say below. */
export const SchoolCard = ({ title, place, onPress, sign, color, children }: Props) => {
  const colors = useColors();
  return (
    <RowEntrance place={place}>
      <RippleTouchable
        aria-label={title}
        radius={5}
        onPress={onPress}
        style={[styles.card, shadowStyle.shadowBtn]}
      >
        <View style={styles.band}>
          {sign}
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>
        <View style={[styles.body, { backgroundColor: color ?? colors.colorItemProgress }]}>
          {children}
        </View>
      </RippleTouchable>
    </RowEntrance>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 5 },
  band: {
    zIndex: 1,
    height: 41,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    backgroundColor: COLORS.DARK_BLUE,
  },
  title: { ...textStyle('bold', 14, COLORS.WHITE), flexShrink: 1 },
  body: {
    minHeight: 90,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    // Android dashes only a border with four sides: the band hides the upper one.
    marginTop: -1,
    borderWidth: 0.75,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
  },
});
