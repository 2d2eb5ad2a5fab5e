import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WINDOW } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { RFSquare } from '@/shared/theme/sizing';
import { useAppSelector } from '@/store/hooks';

/** The picture over a class's lessons. It has room for the recent ones, if there are any. */
export const ClassBand = ({ children }: { children: ReactNode }) => {
  const { top } = useSafeAreaInsets();
  const isTall = useAppSelector(state => state.classOnlineReducer.recents.length > 0);
  const height = isTall ? 0.35 * WINDOW.height : RFSquare(150);
  return (
    <View style={{ height: height + top }}>
      <Image source={images.image_roomHeader} style={styles.picture} />
      {/* On phones the picture would end short of a padding. */}
      <View style={{ height: top }} />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'cover' },
});
