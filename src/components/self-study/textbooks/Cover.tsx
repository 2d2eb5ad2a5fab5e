import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

type Props = { source: ImageSourcePropType; style: StyleProp<ViewStyle>; children: ReactNode };

/** Content on a picture of its own size. */
export const Cover = ({ source, style, children }: Props) => (
  <View style={style}>
    <Image source={source} style={styles.picture} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
