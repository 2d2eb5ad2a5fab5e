import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TypeApp } from '@/shared/constants/playerEnums';
import { Colors } from '@/shared/theme/editions';
import { HeaderButton } from '../practice/header/parts';

/** Of what stands on the band. */
export const headerColor = (typeApp: TypeApp) => (typeApp === TypeApp.Corvane ? 'black' : '#fff');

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
    <View style={[styles.row, { marginTop: top }]}>
      <HeaderButton
        label="Quay lại"
        picture={require('@/modules/assets/icons/chevron-left.png')}
        tintColor={isCorvane ? undefined : '#fff'}
        onPress={goBack}
      />
      {children}
    </View>
  );
  if (typeApp !== TypeApp.Kids) {
    return <View style={[styles.band, isCorvane && styles.light]}>{row}</View>;
  }
  return (
    <ImageBackground
      source={require('@/modules/assets/images/kids/image_backgrond_practice.png')}
      resizeMode="cover"
      style={styles.kids}
    >
      {row}
      <View style={styles.curve} />
    </ImageBackground>
  );
};

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14 },
  band: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#cdcdcd',
    backgroundColor: Colors.velmora.colorPrimary,
  },
  light: { backgroundColor: '#fff' },
  kids: { backgroundColor: '#B57DC1' },
  curve: {
    height: 18,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: '#fff',
  },
});
