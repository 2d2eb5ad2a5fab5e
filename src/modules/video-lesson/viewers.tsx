/** Full-screen viewers of what scanned links lead to. An address that nobody can read shows nothing. */
import { type ReactNode, useMemo } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { type ScreenProps, useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { videoAddress, vimeoAddress } from '@/shared/videoAddress';
import { linkAddress } from '@/shared/webAddress';
import { NoData } from '@/shared/widgets/NoData';
import { VideoFrame } from '@/shared/widgets/VideoFrame';
import { DarkScreen } from './DarkScreen';
import { MediaLessonHeader } from './MediaLessonHeader';
import { WaitingWebView } from './WaitingWebView';

const Wait = () => (
  <View role="progressbar" style={styles.wait}>
    <ActivityIndicator size="large" color={COLORS.WHITE} />
    <Text style={styles.waitText}>Loading...</Text>
  </View>
);

const Viewer = ({ title, children }: { title: string; children: ReactNode }) => (
  <DarkScreen
    color={COLORS.BLACK}
    header={
      <MediaLessonHeader
        title={title}
        backgroundColor={COLORS.VIEWER_BAR}
        navigation={useScreenNavigation()}
        leftTitle={styles.title}
      />
    }
  >
    {children || <NoData />}
  </DarkScreen>
);

export const YouTubeVideo = ({ route }: ScreenProps<'YouTubeVideo'>) => {
  const address = videoAddress(route.params.videoId);
  return (
    <Viewer title="Video Player">
      {address && <VideoFrame autoplay address={address} wait={<Wait />} style={styles.film} />}
    </Viewer>
  );
};

export const Vimeo = ({ route }: ScreenProps<'Vimeo'>) => {
  const address = vimeoAddress(route.params.url);
  return (
    <Viewer title="Video bài giảng">
      {address && <VideoFrame address={address} wait={<Wait />} />}
    </Viewer>
  );
};

export const GoogleDrive = ({ route }: ScreenProps<'GoogleDrive'>) => {
  const uri = linkAddress(route.params.url);
  const source = useMemo(() => uri && { uri }, [uri]);
  return (
    <Viewer title="Tài liệu">
      {source && <WaitingWebView outside source={source} wait={<Wait />} />}
    </Viewer>
  );
};

const styles = StyleSheet.create({
  title: { fontSize: 18, textAlign: 'left' },
  // On phones what is higher than 16:9 would grow wider, too.
  film: { minHeight: 300, maxWidth: '100%' },
  wait: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  waitText: textStyle('regular', 16, COLORS.WHITE),
});
