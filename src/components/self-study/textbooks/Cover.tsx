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
    <View style={styles.ground}>
      <Image source={source} style={styles.picture} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // In a view of its own: phones leave the padding of the one around it out of these.
  picture: { width: '100%', height: '100%' },
});
