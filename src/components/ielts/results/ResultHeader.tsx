/*
 * Draws a row of back button, title and optional extras, coloured up to the top edge of the
 * screen. The back button leaves through the navigation of the screen that the bar stands in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { HeaderTitle } from '@/shared/widgets/HeaderTitle';
import { BackSquare } from '../player/IeltsPlayerHeader';

/**
 * The children come after the title, which takes the free width and so pushes them to the right
 * end.
 */
type Props = { title?: string; children?: ReactNode };

/** The bar over all IELTS results. */
export const ResultHeader = ({ title, children }: Props) => {
  const navigation = useScreenNavigation();
  const { top } = useSafeAreaInsets();
  // The inset is in both height and padding, so 48 points stay for the row: with a top inset of 44
  // the bar is 92 high.
  return (
    <View style={[styles.bar, { height: 48 + top, paddingTop: top }]}>
      <BackSquare onPress={() => navigation.goBack()} />
      <HeaderTitle style={styles.title}>{title}</HeaderTitle>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    backgroundColor: COLORS.DARK_BLUE,
  },
  title: { flex: 1, fontSize: RFFonsize(18) },
});
