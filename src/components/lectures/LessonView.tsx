import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { isBrowser } from '@/platform/device-info';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed } from '@/shared/widgets/NoData';
import { VideoFrame, type VideoFrameHandle } from '@/shared/widgets/VideoFrame';

/** Runs in whatever page a lesson is. The new load ends what no element of the page plays. */
const PAUSE_SCRIPT = `(function () {
  function hear(event) {
    if (event.data !== 'pause') return;
    document.querySelectorAll('video, audio').forEach(function (media) { media.pause(); });
    location.reload();
  }
  window.addEventListener('message', hear);
  document.addEventListener('message', hear);
})(); true;`;

/** What goes silent when its screen is left: call `pause` before the way back is taken. */
export const useSilence = () => {
  const page = useRef<WebViewHandle>(null);
  const film = useRef<VideoFrameHandle>(null);
  const [isAway, setAway] = useState(false);
  const pause = () => {
    page.current?.postMessage('pause');
    film.current?.pause();
  };
  useOnLeave(() => {
    pause();
    // Browsers let nobody into a page of others. It can only be taken away.
    if (isBrowser) setAway(true);
  });
  useOnReturn(() => setAway(false));
  return { page, film, isAway, pause };
};

type Props = Omit<ReturnType<typeof useSilence>, 'pause'> & { address: string; isFilm: boolean };

/** A lesson as a page of others, or as a film. */
export const LessonView = ({ address, isFilm, page, film, isAway }: Props) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const source = useMemo(() => ({ uri: address }), [address]);
  if (isAway) return null;
  if (isFilm) return <VideoFrame ref={film} address={address} style={{ flex: 1 }} />;
  if (state === 'failed') return <LoadFailed onReload={() => setState('loading')} />;
  return (
    <View style={{ flex: 1 }}>
      <WebView
        ref={page}
        source={source}
        scalesPageToFit
        injectedJavaScript={PAUSE_SCRIPT}
        onLoadEnd={() => setState(before => (before === 'loading' ? 'shown' : before))}
        onError={() => setState('failed')}
        style={{ flex: 1 }}
      />
      <LoadingOverlay isLoading={state === 'loading'} style={{ top: 0 }} />
    </View>
  );
};
