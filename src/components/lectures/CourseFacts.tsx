import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import type { LectureCourse } from '@/store/digital-classroom/types';
import { pictures } from './pictures';

/** A course as far as a screen knows it. */
export type KnownCourse = Partial<LectureCourse>;

export const pictureOf = (address: string | undefined, standard: ImageSourcePropType) =>
  address ? { uri: address } : standard;

type FactProps = {
  isSmall?: boolean;
  /** Others give way to it. */
  isWhole?: boolean;
  picture: ImageSourcePropType;
  text: string | number | undefined;
};

export const Fact = ({ isSmall, isWhole, picture, text }: FactProps) => (
  <View style={[styles.fact, isSmall && styles.tight, isWhole && styles.whole]}>
    <Image source={picture} style={styles.sign} />
    <Text numberOfLines={1} style={[styles.text, isSmall && styles.small]}>
      {text}
    </Text>
  </View>
);

export const Teacher = ({ authorAvatar, authorName }: KnownCourse) => (
  <View style={styles.fact}>
    <Image source={pictureOf(authorAvatar, pictures.teacher)} style={styles.face} />
    <Text numberOfLines={1} style={styles.text}>
      Thầy/Cô: {authorName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  tight: { gap: 2 },
  whole: { flexShrink: 0 },
  small: { fontSize: 11 },
  sign: { width: 14, height: 14, resizeMode: 'contain' },
  face: { width: 20, height: 20, borderRadius: 10 },
  text: { ...textStyle('regular', 12, COLORS.TEXT_DESCRIPTION), flexShrink: 1 },
});
