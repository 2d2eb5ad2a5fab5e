import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { statusLook } from './status';

type Props = { icon: ImageSourcePropType; label: string; value: string; color?: string };

/** A figure of a mock test or one of its sections. */
const InfoLine = ({ icon, label, value, color = COLORS._828282 }: Props) => (
  <View style={styles.line}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>
      {label}
      <Text style={{ color }}>{value}</Text>
    </Text>
  </View>
);

export const QuestionsLine = ({ count }: { count: number }) => (
  <InfoLine icon={images.icon_questionIeltsV3} label="Total questions: " value={`${count}`} />
);

export const TimeLine = ({ minutes }: { minutes: number }) => (
  <InfoLine icon={images.icon_timeIeltsV3} label="Time: " value={`${minutes} minutes`} />
);

export const StatusLine = ({ label, status }: { label: string; status: number }) => {
  const { name, color } = statusLook(status);
  return <InfoLine icon={images.icon_statusIeltsV3} label={label} value={name} color={color} />;
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 14, height: 14, resizeMode: 'contain', tintColor: COLORS.AQUA },
  text: { flexShrink: 1, ...textStyle('regular', RFFonsize(12), COLORS._828282) },
});
