import { type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { isBrowser } from '@/platform/device-info';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { videoPage } from '@/shared/pages/video';
import { VIDEO_STATES, type VideoState } from '@/shared/pages/videoStates';
import { COLORS } from '@/shared/theme/colors';

export type { VideoState } from '@/shared/pages/videoStates';
export type VideoFrameHandle = { play(): void; pause(): void };

type Props = {
  ref?: Ref<VideoFrameHandle>;
  /** Of an embedded player: `videoAddress(code)`. Without one the frame stays black. */
  address?: string;
  autoplay?: boolean;
  /** What the pupil does with the player, too. */
  onState?: (state: VideoState) => void;
  /** Lies over the frame until the player is there; a spinner unless said otherwise. */
  wait?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Of a browser's window, which may be too low for a film as wide as itself. Phones hold the app upright. */
const LARGEST_SHARE = 0.6;

/** A video of an outside service in its own player, 16:9 unless `style` says otherwise. */
export const VideoFrame = ({
  ref,
  address,
  autoplay = false,
  onState,
  wait = <ActivityIndicator aria-label="Đang tải" size="large" color={COLORS._C4C4C4} />,
  style,
}: Props) => {
  const view = useRef<WebViewHandle>(null);
  const { height } = useWindowDimensions();
  const [loaded, setLoaded] = useState<string>();
  const source = useMemo(() => address && videoPage(address, autoplay), [address, autoplay]);
  useImperativeHandle(
    ref,
    () => ({
      play: () => view.current?.postMessage('play'),
      pause: () => view.current?.postMessage('pause'),
    }),
    [],
  );

  return (
    <View style={[styles.frame, isBrowser && { maxHeight: LARGEST_SHARE * height }, style]}>
      {source && (
        <WebView
          key={address}
          ref={view}
          source={source}
          autoplay
          scrollEnabled={false}
          showsVerticalScrollIndicator={false}
          onMessage={({ nativeEvent }) => {
            const state = VIDEO_STATES.find(name => name === nativeEvent.data);
            if (state) onState?.(state);
          }}
          onLoadEnd={() => setLoaded(address)}
        />
      )}
      {source && loaded !== address && <View style={styles.wait}>{wait}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 16 / 9, overflow: 'hidden', backgroundColor: COLORS.BLACK },
  wait: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
