import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { WINDOW } from '@/shared/constants/const';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { useAppSelector } from '@/store/hooks';

type Props = {
  iswelcome?: boolean;
  isTitle?: boolean;
  title?: string;
  /** Of the name and of the title. */
  color?: string;
  desc?: string;
  /** A lead-in line above the description. */
  descHightlight?: string;
  descStyle?: StyleProp<TextStyle>;
};

/** Greets the pupil, and says what the screen is for. */
export const GreetingHeader = ({
  iswelcome = true,
  isTitle = true,
  title,
  color,
  desc = '',
  descHightlight,
  descStyle,
}: Props) => {
  const colors = useColors();
  const name = useAppSelector(state => state.user.userJwt?.displayName) ?? '';
  const text = [styles.text, { color: colors.text }];
  return (
    <View style={[styles.box, { backgroundColor: colors.background }]}>
      {iswelcome && (
        <Text numberOfLines={1} style={[text, styles.greeting]}>
          Xin chào <Text style={{ color: color ?? colors.text }}>{name}</Text>!
        </Text>
      )}
      {isTitle && (
        <Text role="heading" style={[text, color ? { color } : undefined]}>
          {title}
        </Text>
      )}
      {desc !== '' && (
        <>
          <Text style={text}>{descHightlight}</Text>
          <Text style={[text, descStyle]}>{desc}</Text>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { paddingHorizontal: 15 },
  text: textStyle('bold', RFFonsize(18)),
  greeting: { maxWidth: WINDOW.width * 0.8 },
});
