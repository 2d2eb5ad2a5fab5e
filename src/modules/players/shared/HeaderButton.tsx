import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native';

type HeaderButtonProps = {
  label: string;
  picture: ImageSourcePropType;
  tintColor?: string;
  onPress: () => void;
};

export const HeaderButton = ({ label, picture, tintColor, onPress }: HeaderButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={11}
    onPress={onPress}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Image source={picture} style={tintColor ? { tintColor } : undefined} />
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
