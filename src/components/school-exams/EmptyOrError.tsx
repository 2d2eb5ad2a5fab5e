import { Image, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';

type Props = {
  title: string;
  /** Offers to load again, where the list can't be pulled for that. */
  onRefresh?: () => void;
};

/** In place of a list that is empty or didn't come. */
export const EmptyOrError = ({ title, onRefresh }: Props) => (
  <View style={styles.box}>
    <Image source={require('@/asserts/images/empty_or_error.png')} style={styles.picture} />
    <Text style={styles.text}>{title}</Text>
    {onRefresh && <ButtonSquare title="Tải lại" onPress={onRefresh} />}
  </View>
);

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', gap: 12, marginTop: 200, paddingHorizontal: 20 },
  picture: { height: 100, resizeMode: 'contain' },
  text: { ...textStyle('regular', 14, COLORS._828282), textAlign: 'center' },
});
