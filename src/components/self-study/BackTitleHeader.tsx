import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BackButton } from '@/shared/widgets/BackButton';

type Props = {
  title?: string;
  bgColor: string;
  /** Dark blue signs, for a light bar. */
  viewDark?: boolean;
  /** In place of the way back. */
  onPressBack?: () => void;
};

/** The way back and a title in the middle, on a band that reaches up behind the status bar. */
export const BackTitleHeader = ({ title, bgColor, viewDark = false, onPressBack }: Props) => {
  const { top } = useSafeAreaInsets();
  const navigation = useScreenNavigation();
  return (
    <View style={{ paddingTop: top, backgroundColor: bgColor }}>
      <View style={styles.row}>
        <BackButton viewDark={viewDark} onPress={onPressBack ?? (() => navigation.goBack())} />
        <Text
          role="heading"
          numberOfLines={1}
          style={[styles.title, { color: viewDark ? COLORS.DARK_BLUE : COLORS.WHITE }]}
        >
          {title}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  title: {
    position: 'absolute',
    right: 50,
    left: 50,
    ...textStyle('bold', RFFonsize(18)),
    textAlign: 'center',
    pointerEvents: 'none',
  },
});
