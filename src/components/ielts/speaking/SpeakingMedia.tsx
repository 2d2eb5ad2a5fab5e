import { type Ref, useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { lockOrientation } from '@/platform/orientation';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { videoAddress, vimeoAddress } from '@/shared/videoAddress';
import { VideoFrame, type VideoFrameHandle } from '@/shared/widgets/VideoFrame';
import type { SpeakingAIQuestion } from '@/store/ielts-practice/types';
import { AudioPlayerCustomize } from '../player/AudioPlayerCustomize';
import { EnumStatusTypeQuestionSpeaking } from './rules';

const { CODEAUDIO, CODEYOUTUBE, CODEVIMEO } = EnumStatusTypeQuestionSpeaking;

type Film = { ref: Ref<VideoFrameHandle> };

/** Video id and hash, joined by "/". */
const VimeoEmbed = ({ ref, codeVimeo }: Film & { codeVimeo: string }) => (
  <VideoFrame ref={ref} address={vimeoAddress(codeVimeo)} />
);

/** Its full screen lies on the side, whichever way the phone is held. */
const YouTubeEmbed = ({ ref, codeYoutube }: Film & { codeYoutube: string }) => {
  useEffect(() => () => lockOrientation('portrait'), []);
  return (
    <VideoFrame
      ref={ref}
      address={videoAddress(codeYoutube)}
      onState={state => {
        if (state === 'full-screen') lockOrientation('landscape');
        if (state === 'windowed') lockOrientation('portrait');
      }}
    />
  );
};

type Props = Pick<SpeakingAIQuestion, 'typeContentMedia' | 'urlMedia'> & {
  /** The pupil speaks: it would be heard in the answer. */
  isMuted: boolean;
};

/** What is heard or seen before a question is answered. */
export const SpeakingMedia = ({ typeContentMedia, urlMedia, isMuted }: Props) => {
  const film = useRef<VideoFrameHandle>(null);
  useOnLeave(() => film.current?.pause());
  useEffect(() => {
    if (isMuted) film.current?.pause();
  }, [isMuted]);
  if (typeContentMedia === CODEAUDIO) {
    return (
      <View>
        <Text style={styles.audio}>Audio</Text>
        {urlMedia && <AudioPlayerCustomize source={urlMedia} isMuted={isMuted} />}
      </View>
    );
  }
  if (!urlMedia) return null;
  // Not on the frame itself: phones would keep the height that goes with the whole width.
  return (
    <View style={styles.film}>
      {typeContentMedia === CODEYOUTUBE && <YouTubeEmbed ref={film} codeYoutube={urlMedia} />}
      {typeContentMedia === CODEVIMEO && <VimeoEmbed ref={film} codeVimeo={urlMedia} />}
    </View>
  );
};

const styles = StyleSheet.create({
  audio: { marginHorizontal: 16, ...textStyle('bold', RFFonsize(14), COLORS.TEXT) },
  film: { width: '100%', maxWidth: 620, alignSelf: 'center' },
});
