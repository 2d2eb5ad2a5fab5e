import { useState } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getAvatarSource } from '@/shared/account/avatar';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

type Props = {
  avatar?: string | null;
  size?: number;
  /** The name whose first letter stands in for a missing picture. */
  text?: string | null;
  /** How many of its letters. */
  letters?: number;
  style?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
  constainerStyle?: StyleProp<ViewStyle>;
};

export const Avatar = ({
  avatar,
  size = 60,
  text,
  letters = 1,
  style,
  textStyle,
  constainerStyle,
}: Props) => {
  // A new picture gets a try of its own.
  const [failed, setFailed] = useState<string>();
  const disc = { width: size, height: size, borderRadius: size / 2 };
  const uri = getAvatarSource(avatar);

  if (uri && uri !== 'no-avatar' && uri !== failed) {
    return (
      <Image
        alt={text ?? 'Ảnh đại diện'}
        source={{ uri }}
        onError={() => setFailed(uri)}
        style={[disc, styles.ring, style]}
      />
    );
  }
  return (
    <View style={[disc, styles.ring, styles.letterDisc, constainerStyle]}>
      <Text
        style={[
          styles.letter,
          { fontSize: size / (letters + 1), lineHeight: size * 0.7 },
          textStyle,
        ]}
      >
        {Array.from(text?.trim() ?? '')
          .slice(0, letters)
          .join('')}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  ring: { borderWidth: 1, borderColor: COLORS.WHITE },
  letterDisc: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.BABY_BLUE },
  letter: { ...textStyle('bold'), color: COLORS.WHITE },
});
