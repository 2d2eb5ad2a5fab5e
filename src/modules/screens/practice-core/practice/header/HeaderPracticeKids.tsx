import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/shared/theme/editions';
import { PercentProgressBar } from '@/shared/widgets/PercentProgressBar';
import type { PracticeHeaderProps } from '../PracticeHeader';
import { HeaderButton, Percentage, SpeakerButton, useCompletion } from './parts';

const STAR = 28;

export const HeaderPracticeKids = ({ goBack }: PracticeHeaderProps) => {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const percent = useCompletion();
  const length = 0.6 * width;
  return (
    <View style={[styles.header, { paddingTop: top + 10 }]}>
      <Image
        source={require('@/modules/assets/images/kids/image_backgrond_practice.png')}
        style={styles.picture}
      />
      <View style={styles.row}>
        <HeaderButton
          label="Đóng"
          picture={require('@/modules/assets/icons/icon_close.png')}
          onPress={goBack}
        />
        <View style={styles.progress}>
          <View style={styles.track}>
            <PercentProgressBar
              widthProps={length}
              height={10}
              progress={percent || 1}
              color={Colors.kids.colorSuccess}
            />
            <Image
              source={require('@/modules/assets/images/kids/icon_star_progress.png')}
              style={[styles.star, { left: ((length - 20) * percent) / 100 }]}
            />
          </View>
          <Percentage value={percent} color="#fff" />
        </View>
        <SpeakerButton on={require('@/modules/assets/icons/audio_on_kids.png')} />
      </View>
      <View style={styles.strip} />
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'cover' },
  header: { backgroundColor: '#B57DC1' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { height: STAR, justifyContent: 'center' },
  star: { position: 'absolute' },
  strip: {
    height: 18,
    marginTop: 10,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: '#fff',
  },
});
