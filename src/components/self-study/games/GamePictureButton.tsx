import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RippleButtonAnim } from '@/shared/widgets/RippleButtonAnim';

type Props = {
  'aria-label': string;
  /** The face. */
  img: ImageSourcePropType;
  /** The word on it, a picture too. */
  nameAction: ImageSourcePropType;
  onPress: () => void;
  /** Of the pictures' own size. */
  scale?: number;
  marginVertical?: number;
};

export const GamePictureButton = ({
  img,
  nameAction,
  scale = 1,
  marginVertical = 16,
  ...button
}: Props) => (
  <RippleButtonAnim {...button} containerStyle={{ alignItems: 'center', marginVertical }}>
    <View style={[styles.button, { width: 190 * scale, height: 70 * scale }]}>
      <Image source={img} style={styles.face} />
      <Image
        source={nameAction}
        resizeMode="contain"
        style={{ width: 70 * scale, height: 26 * scale }}
      />
    </View>
  </RippleButtonAnim>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  face: { position: 'absolute', width: '100%', height: '100%', resizeMode: 'contain' },
});
