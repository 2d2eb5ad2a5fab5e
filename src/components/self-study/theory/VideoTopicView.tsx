import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { copyToClipboard } from '@/shared/clipboard';
import { useKeyboard } from '@/shared/hooks/useKeyboard';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { VIDEO_EMBED, VIDEO_WATCH } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { videoAddress } from '@/shared/videoAddress';
import { showBriefly } from '@/shared/widgets/Toast';
import { VideoFrame, type VideoFrameHandle } from '@/shared/widgets/VideoFrame';
import { VideoFramePlaceholder } from '../VideoFramePlaceholder';
import { CommentSection } from './comments/CommentSection';
import type { LessonComments } from './comments/useLessonComments';

const NoVideo = ({ onReload }: { onReload: () => void }) => (
  <View style={styles.noVideo}>
    <Text style={styles.light}>No data video</Text>
    <Pressable role="button" hitSlop={12} onPress={onReload}>
      <Text style={[styles.light, styles.reload]}>Tải lại dữ liệu</Text>
    </Pressable>
  </View>
);

type InfoProps = { link?: string; onWatch: (link: string) => void };

const VideoInfo = ({ link, onWatch }: InfoProps) => {
  const copy = () => {
    if (copyToClipboard(link)) showBriefly('Copy link thành công!');
  };
  return (
    <View style={styles.info}>
      <View style={styles.line}>
        <Text style={styles.maker}>Velmora</Text>
        <Pressable
          role="button"
          disabled={!link}
          hitSlop={8}
          onPress={() => link && onWatch(link)}
          onLongPress={copy}
          style={({ pressed }) => [styles.watch, pressed && styles.pressed]}
        >
          <Text style={styles.light}>Xem trên Youtube</Text>
        </Pressable>
      </View>
      <Text style={styles.note}>
        Hãy nhớ tôn trọng người dùng khác khi đăng bình luận và tuần thủ
        <Text style={styles.rules}> Nguyên tắc cộng đồng </Text>của chúng tôi
      </Text>
    </View>
  );
};

type Props = {
  /** At the video service. */
  videoId?: string | number;
  isLoading: boolean;
  onReload: () => void;
  comments: LessonComments;
};

/** A lesson to watch, and what pupils say about it. */
export const VideoTopicView = ({ videoId, isLoading, onReload, comments }: Props) => {
  const navigation = useScreenNavigation();
  const player = useRef<VideoFrameHandle>(null);
  const isTyping = useKeyboard();
  const code = videoId ? String(videoId) : '';
  const address = videoAddress(code);

  const watch = (link: string) => {
    player.current?.pause();
    navigation.navigate('LessonDetailIframe', { link });
  };

  return (
    <View style={styles.view}>
      {isLoading && <VideoFramePlaceholder />}
      {!isLoading && address && <VideoFrame ref={player} address={address} />}
      {!isLoading && !address && <NoVideo onReload={onReload} />}
      {/* Small phones have no room for it above the keyboard. */}
      {!isTyping && <VideoInfo link={address?.replace(VIDEO_EMBED, VIDEO_WATCH)} onWatch={watch} />}
      <CommentSection {...comments} isWaiting={isLoading} />
    </View>
  );
};

const light = textStyle('regular', RFFonsize(13), COLORS.LINE_LIGHT);

const styles = StyleSheet.create({
  view: { flex: 1 },
  noVideo: {
    width: '100%',
    aspectRatio: 16 / 9,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: COLORS.BLACK,
  },
  light,
  reload: { textDecorationLine: 'underline' },
  info: {
    gap: 10,
    padding: 14,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.STAGE_LINE,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  maker: textStyle('bold', RFFonsize(16), COLORS.LINE_LIGHT),
  watch: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: COLORS.LINE_LIGHT,
    borderRadius: 6,
  },
  pressed: { opacity: 0.6 },
  note: { ...light, color: COLORS.EXAM_TINT, lineHeight: RFFonsize(19) },
  rules: { color: COLORS.LINK_BLUE },
});
