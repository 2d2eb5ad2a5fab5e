import { Image, StyleSheet, Text, View } from 'react-native';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { getImageTeacher } from '@/shared/subjects/lecturers';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { RowProps } from '@/shared/widgets/RowList';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import type { Flashcard } from '@/store/practice/types';
import { DARK_SHIMMER } from '../VideoFramePlaceholder';
import { Stars } from './Stars';

const COVERS = [
  require('@/asserts/images/self-learning/video_item1.png'),
  require('@/asserts/images/self-learning/video_item2.png'),
  require('@/asserts/images/self-learning/video_item3.png'),
];

export const LectureRow = ({ item, place, onPress }: RowProps<Flashcard>) => {
  const { name, image, star } = getImageTeacher(item.codeYoutube);
  return (
    <RippleTouchable
      aria-label={item.title}
      onPress={() => onPress(item, place)}
      style={styles.row}
    >
      <View style={styles.cover}>
        <Image source={COVERS[place % COVERS.length]} style={styles.picture} />
        <Text numberOfLines={2} style={[styles.coverTitle, image !== '' && styles.besideTeacher]}>
          {item.title}
        </Text>
        {image !== '' && <Image source={images[image]} style={styles.teacher} />}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {item.title}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          GV : {item.author || name}
        </Text>
        <Stars count={star} />
      </View>
    </RippleTouchable>
  );
};

const bar = { autoRun: true, colorShimmer: DARK_SHIMMER };

export const LectureRowPlaceholder = () => (
  <View style={[styles.row, styles.placeholder]}>
    <ShimmerBar {...bar} width={WIDTH} height={HEIGHT} style={styles.cover} />
    <View style={styles.bars}>
      {[SCREEN_WIDTH - 180, SCREEN_WIDTH - 200, 60].map(width => (
        <ShimmerBar {...bar} key={width} width={width} height={10} />
      ))}
    </View>
  </View>
);

const WIDTH = 140;
const HEIGHT = WIDTH / 1.9;
const LINE = RFFonsize(19);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 10, paddingTop: 12 },
  placeholder: { gap: 20 },
  bars: { gap: 10 },
  cover: {
    width: WIDTH,
    height: HEIGHT,
    justifyContent: 'flex-end',
    borderRadius: 5,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  coverTitle: {
    paddingHorizontal: 6,
    paddingVertical: 3,
    backgroundColor: COLORS.OPACITY_BACKGROUND,
    ...textStyle('regular', 10, COLORS.WHITE),
    lineHeight: 14,
  },
  besideTeacher: { paddingRight: 50 },
  teacher: {
    position: 'absolute',
    right: 2,
    bottom: 0,
    width: 45,
    height: 70,
    resizeMode: 'contain',
  },
  texts: { flex: 1, gap: 2 },
  title: { height: 2 * LINE, ...textStyle('bold', RFFonsize(14), COLORS.WHITE), lineHeight: LINE },
  name: textStyle('regular', RFFonsize(12), COLORS.LINE_LIGHT),
});
