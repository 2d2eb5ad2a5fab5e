import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { HeaderTitle } from './HeaderTitle';
import type { WithGoBack } from './MainHeader';
import { RippleTouchable } from './RippleTouchable';

type Props = {
  title?: string;
  navigation?: WithGoBack;
  /** Of the arrow and the title. */
  tintColor?: string;
  /** The button at the right end: its picture, what it is called, what it does. */
  image?: ImageSourcePropType;
  imageLabel?: string;
  onPress?: () => void;
};

/** A title bar without a colour of its own. */
export const HeaderNavigationUI = ({
  title,
  navigation,
  tintColor,
  image,
  imageLabel,
  onPress,
}: Props) => {
  const { iconBack } = useColors();
  const color = tintColor ?? iconBack;
  return (
    <View style={styles.bar}>
      <RippleTouchable
        aria-label="Quay lại"
        style={styles.slot}
        onPress={() => navigation?.goBack()}
      >
        <Image source={images.arrow_left} style={[styles.arrow, { tintColor: color }]} />
      </RippleTouchable>
      <HeaderTitle color={color} style={styles.title}>
        {title}
      </HeaderTitle>
      {image ? (
        <RippleTouchable aria-label={imageLabel} style={styles.slot} onPress={onPress}>
          <Image source={image} style={styles.picture} />
        </RippleTouchable>
      ) : (
        <View style={styles.slot} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, paddingVertical: 8 },
  slot: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center' },
  arrow: { resizeMode: 'contain' },
  title: { flex: 1, fontSize: RFFonsize(18), lineHeight: RFFonsize(25) },
  picture: { width: 24, height: 24, resizeMode: 'contain' },
});
