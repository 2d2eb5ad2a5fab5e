import { Animated, StyleSheet, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { around, type Scrolled } from './scroll';
import type { Slide } from './slides';

type Props = Scrolled & { height: number; footer: number; item: Slide; index: number };

export const Item = ({ item, index, height, footer, ...scrolled }: Props) => {
  const { width } = scrolled;
  const colors = useColors();
  const scale = around(scrolled, index, 1, [0.1, 1, 0.1]);
  const opacity = around(scrolled, index, 0.4, [0, 1, 0]);
  const slide = (distance: number) => ({
    opacity,
    transform: [{ translateX: around(scrolled, index, 1, [distance, 0, -distance]) }],
  });

  return (
    <View style={{ width, height, paddingBottom: footer }}>
      <View style={[styles.pictures, { height: width }]}>
        <Animated.Image
          source={item.imageUri}
          resizeMode="stretch"
          style={[styles.backdrop, { transform: [{ scale }] }]}
        />
        <View style={styles.square}>
          <Animated.Image
            source={item.imgBg}
            resizeMode="contain"
            style={[styles.own, { transform: [{ scale }] }]}
          />
        </View>
      </View>
      <View style={[styles.texts, { marginTop: height / 15 }]}>
        <Animated.Text
          role="heading"
          style={[styles.heading, { color: colors.text }, slide(0.1 * width)]}
        >
          {item.heading}
        </Animated.Text>
        <Animated.Text
          style={[
            styles.description,
            { color: colors.textIntro, width: 0.85 * width },
            slide(width),
          ]}
        >
          {item.description}
        </Animated.Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // As high as wide, unless the texts below need the room.
  pictures: { flexShrink: 1, alignItems: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  square: { height: '100%', aspectRatio: 1 },
  // 328 wide, 20 from the left on a phone of 375; larger screens keep the proportions.
  own: { position: 'absolute', top: '22.2%', left: '5.3%', width: '87.5%', height: '87.2%' },
  texts: { alignItems: 'center' },
  heading: { ...textStyle('bold', RFFonsize(20)), textAlign: 'center' },
  description: { marginTop: 8, ...textStyle('regular', RFFonsize(14)), lineHeight: 22 },
});
