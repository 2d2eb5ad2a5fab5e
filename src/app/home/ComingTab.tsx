/*
 * Fills a tab with a picture and a line saying that its feature is still being built, inside the
 * same TabScreen frame it hands its navigation to.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { TabScreen } from '@/components/common/header/TabScreen';
import type { TabProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

/** A tab whose screen doesn't exist yet says what the notice of missing routes says. */
export const ComingTab = ({ navigation }: TabProps) => {
  const colors = useColors();
  return (
    <TabScreen navigation={navigation}>
      <View style={styles.middle}>
        <Image source={require('@/asserts/images/no_data.png')} />
        <Text style={[styles.text, { color: colors.text }]}>Tính năng đang phát triển</Text>
      </View>
    </TabScreen>
  );
};

/**
 * The bottom padding lifts the centred pair: 80 below and nothing above moves its middle up by 40.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingBottom: 80 },
  text: textStyle('bold', RFFonsize(15)),
});
