import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { LinearProgress } from '@/shared/widgets/LinearProgress';
import { type DownloadProgress, formatBytes } from './progress';
import { UPGRADE_APP_MESSAGE } from './useUpdate';

interface Props extends DownloadProgress {
  /** From 0 to 1. */
  percent: number;
  image: ImageSourcePropType;
}

export const Upgrading = ({ receivedBytes, totalBytes, percent, image }: Props) => {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.content}>
      <Text style={styles.message}>{UPGRADE_APP_MESSAGE}</Text>
      <View style={styles.row}>
        <Image source={image} style={styles.icon} />
        <View>
          <View style={styles.numbers}>
            <Text style={styles.number}>
              {formatBytes(receivedBytes)}/{formatBytes(totalBytes)}
            </Text>
            <Text style={styles.number}>{Math.ceil(percent * 100)}%</Text>
          </View>
          <LinearProgress
            progress={percent * 100}
            widthProps={width - 140}
            color={COLORS.GREEN}
            progressUnfilledColor={COLORS._C4C4C4}
          />
          <Text style={styles.note}>
            {percent < 1 ? 'Đang cập nhật...' : 'Vui lòng chờ trong giây lát...'}
          </Text>
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  message: {
    marginHorizontal: 20,
    ...textStyle('regular', RFFonsize(13), COLORS._828282),
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    marginTop: 16,
  },
  icon: { width: 60, height: 60 },
  numbers: { flexDirection: 'row', justifyContent: 'space-between' },
  number: textStyle('regular', RFFonsize(12), COLORS.TEXT_DESCRIPTION),
  note: textStyle('regular', RFFonsize(12), COLORS._828282),
});
