import { Image, ImageBackground, type ImageSourcePropType, StyleSheet } from 'react-native';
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
    <ImageBackground
      source={img}
      style={[styles.face, { width: 190 * scale, height: 70 * scale }]}
      resizeMode="contain"
    >
      <Image
        source={nameAction}
        resizeMode="contain"
        style={{ width: 70 * scale, height: 26 * scale }}
      />
    </ImageBackground>
  </RippleButtonAnim>
);

const styles = StyleSheet.create({ face: { alignItems: 'center', justifyContent: 'center' } });
