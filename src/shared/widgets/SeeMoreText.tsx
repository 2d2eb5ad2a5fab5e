import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

type Props = {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  /** As many are seen of a folded text. */
  numberOfLines: number;
  /** Behind the links. */
  backgroundColor?: string;
  seeMoreText?: string;
  seeMoreStyle?: StyleProp<TextStyle>;
  seeLessText?: string;
  seeLessStyle?: StyleProp<TextStyle>;
};

/** A text that is folded when it is longer, with links to open and fold it. */
export const SeeMoreText = ({
  children,
  style,
  numberOfLines,
  backgroundColor,
  seeMoreText = 'Xem thêm',
  seeMoreStyle,
  seeLessText = 'Rút gọn',
  seeLessStyle,
}: Props) => {
  const [isOpen, setOpen] = useState(false);
  const [whole, setWhole] = useState(0);
  const [folded, setFolded] = useState(0);
  const tell = (set: (height: number) => void) => (event: LayoutChangeEvent) =>
    set(event.nativeEvent.layout.height);
  // Browsers don't tell lines. Rounded heights differ by less than a point, a line by more.
  const isLong = whole > folded + 1;

  return (
    <View>
      <View style={styles.texts}>
        <Text
          numberOfLines={isOpen ? undefined : numberOfLines}
          onLayout={isOpen ? undefined : tell(setFolded)}
          style={style}
        >
          {children}
        </Text>
        <Text aria-hidden onLayout={tell(setWhole)} style={[style, styles.measure]}>
          {children}
        </Text>
      </View>
      {isLong && (
        <Pressable
          role="button"
          aria-expanded={isOpen}
          hitSlop={12}
          onPress={() => setOpen(!isOpen)}
          style={[styles.link, { backgroundColor }]}
        >
          <Text style={[styles.label, isOpen ? seeLessStyle : seeMoreStyle]}>
            {isOpen ? seeLessText : seeMoreText}
          </Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // Cuts off the copy that is measured.
  texts: { overflow: 'hidden' },
  measure: { position: 'absolute', top: 0, right: 0, left: 0, opacity: 0, pointerEvents: 'none' },
  link: {
    alignSelf: 'center',
    marginTop: 6,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
  },
  label: {
    ...textStyle('regular', 12, COLORS.WHITE),
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
