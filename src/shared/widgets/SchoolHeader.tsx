/*
 * Draws a header of three parts, one below the other: a bar with back button and title, a caption
 * with picture and description, and the caller's children. The caption hangs over the header's
 * lower edge by a negative margin, and the header's `zIndex` keeps it above the content that
 * follows. Sizes scale with `RFSquare` and `RFFonsize`, except the small gaps.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BackButton } from './BackButton';
import { HeaderTitle } from './HeaderTitle';
import type { WithGoBack } from './MainHeader';

type Props = {
  /**
   * Without it the back button is still drawn, but a press does nothing.
   */
  navigation?: WithGoBack;
  bgColor?: string;
  title?: string;
  /** Stands beside the picture, over the edge of the content below. */
  description?: string;
  /**
   * Without one the caption keeps its height, and the description starts at the left.
   */
  icon?: ImageSourcePropType;
  /**
   * Colours the back button only, not the title or the picture.
   */
  tintColor?: string;
  styleDes?: StyleProp<TextStyle>;
  children?: ReactNode;
};

/** The tall header of school lists. Leaves room for the status bar itself. */
export const SchoolHeader = ({
  navigation,
  bgColor = COLORS.DARK_BLUE,
  title,
  description,
  icon,
  tintColor,
  styleDes,
  children,
}: Props) => {
  // The larger of the two insets counts: 0 gives a padding of 15, 47 stays 47.
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[styles.header, { paddingTop: Math.max(top, LEAST_INSET), backgroundColor: bgColor }]}
    >
      <View style={styles.bar}>
        <BackButton tintColor={tintColor} onPress={() => navigation?.goBack()} />
        <HeaderTitle style={styles.title}>{title}</HeaderTitle>
        <View style={styles.gap} />
      </View>
      <View style={styles.caption}>
        {icon && <Image source={icon} style={styles.icon} />}
        <Text numberOfLines={2} style={[styles.description, styleDes]}>
          {description}
        </Text>
      </View>
      {children}
    </View>
  );
};

/**
 * Declared below the component, which is fine as it is read only when a header is drawn.
 */
const LEAST_INSET = 15;
/**
 * Side of the picture and height of the caption, so the picture fills the caption exactly.
 */
const ICON = RFSquare(60);

const styles = StyleSheet.create({
  header: {
    width: '100%',
    minHeight: RFSquare(130),
    justifyContent: 'space-between',
    zIndex: 1,
  },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10 },
  title: { flex: 1, fontSize: RFFonsize(20), lineHeight: RFFonsize(29) },
  // As wide as the button: the title stays in the middle.
  gap: { width: 34 },
  caption: {
    height: ICON,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 6,
    marginBottom: -RFSquare(12),
    paddingHorizontal: 15,
  },
  icon: { width: ICON, height: ICON, resizeMode: 'contain' },
  description: {
    ...textStyle('bold', RFFonsize(16), COLORS.WHITE),
    flexShrink: 1,
    textTransform: 'capitalize',
  },
});
