import { Image, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertTimeDMY } from '@/shared/time';

type Props = { timeStart: number; timeEnd: number; between?: string };

/** When an exam or a test opens, and when it closes. */
export const TimeSpan = ({ timeStart, timeEnd, between }: Props) => (
  <View style={styles.row}>
    <Image source={images.iconDateEnd} style={[styles.icon, { tintColor: COLORS.GREEN }]} />
    <Text style={styles.text}>{convertTimeDMY(timeStart)}</Text>
    {between && <Text style={styles.text}>{between}</Text>}
    <Image source={images.iconDateEnd} style={[styles.icon, { tintColor: '#EE0000' }]} />
    <Text style={styles.text}>{convertTimeDMY(timeEnd)}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  icon: { width: 14, height: 14, resizeMode: 'contain' },
  text: textStyle('regular', 11, COLORS.TEXT),
});
