import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { Colors } from '@/shared/theme/editions';
import { textStyle } from '@/shared/theme/text';
import { HeaderButton } from './HeaderButton';

/** The youngest have a sky above, and a white page with round corners that begins under it. */
export const KidsBand = ({ children }: { children: ReactNode }) => (
  <View style={styles.kids}>
    <Image
      source={require('@/modules/assets/images/kids/image_backgrond_practice.png')}
      style={styles.picture}
    />
    {/* On phones the picture would end short of a padding. */}
    <View style={{ height: useSafeAreaInsets().top }} />
    {children}
    <View style={styles.curve} />
  </View>
);

/** Of what stands on the band. */
export const headerColor = (typeApp: TypeApp) =>
  typeApp === TypeApp.Corvane ? 'black' : COLORS.WHITE;

/** A result's figure, at the end of the band. */
export const HeaderPill = ({ text, color = COLORS.ORANGE }: { text: string; color?: string }) => (
  <View style={[styles.pill, { backgroundColor: color }]}>
    <Text style={styles.figure}>{text}</Text>
  </View>
);

type Props = {
  typeApp: TypeApp;
  goBack: () => void;
  /** Beside the back arrow. */
  children: ReactNode;
};

/** The top of a test, a homework and their results. */
export const HeaderBand = ({ typeApp, goBack, children }: Props) => {
  const { top } = useSafeAreaInsets();
  const isCorvane = typeApp === TypeApp.Corvane;
  const row = (
    <View style={styles.row}>
      <HeaderButton
        label="Quay lại"
        picture={require('@/modules/assets/icons/chevron-left.png')}
        tintColor={isCorvane ? undefined : COLORS.WHITE}
        onPress={goBack}
      />
      {children}
    </View>
  );
  if (typeApp === TypeApp.Kids) return <KidsBand>{row}</KidsBand>;
  return <View style={[styles.band, isCorvane && styles.light, { paddingTop: top }]}>{row}</View>;
};

const styles = StyleSheet.create({
  pill: { marginLeft: 'auto', paddingHorizontal: 14, paddingVertical: 5, borderRadius: 16 },
  figure: textStyle('bold', 14, COLORS.WHITE),
  row: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14 },
  band: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.LINE,
    backgroundColor: Colors.velmora.colorPrimary,
  },
  light: { backgroundColor: COLORS.WHITE },
  kids: { backgroundColor: COLORS.KIDS_SKY },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'cover' },
  curve: {
    height: 18,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: COLORS.WHITE,
  },
});
