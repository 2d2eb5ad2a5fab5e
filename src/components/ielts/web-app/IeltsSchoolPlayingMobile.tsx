/*
 * Shows a header with a way back and a line saying that the feature is still being developed; it
 * loads nothing and reads no route parameters.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';

/** Holds the place of a player that is yet to come. */
export const IeltsSchoolPlayingMobile = ({
  navigation,
}: ScreenProps<'IeltsSchoolPlayingMobile'>) => {
  // Padding on the outer view keeps the header below the status bar, with the dark blue of
  // `screen` behind it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBack navigation={navigation} />
      <View style={styles.middle}>
        <Text style={styles.text}>Chức năng này đang được phát triển</Text>
      </View>
    </View>
  );
};

/**
 * The bottom padding of 100 puts the text 50 above the middle of the white area.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 100,
    backgroundColor: COLORS.WHITE,
  },
  text: textStyle('regular', RFFonsize(15), COLORS._828282),
});
