import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { platformName } from '@/platform/device-info';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { tokenRenewed } from '@/shared/account/renewal';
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

export interface LessonViewHandle {
  pause(): void;
}

type Props = { ref?: Ref<LessonViewHandle>; address: string; isFilm: boolean };

/** A lesson as a page of others, or as a film. It falls silent by `pause`, and when it goes. */
export const LessonView = ({ ref, address, isFilm }: Props) => {
  const page = useRef<WebViewHandle>(null);
  const film = useRef<VideoFrameHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      pause: () => {
        page.current?.postMessage('pause');
        film.current?.pause();
      },
    }),
    [],
  );
  const [state, setState] = useState<'due' | 'loading' | 'shown' | 'failed'>('loading');
  const [source, setSource] = useState({ uri: address });
  // With a renewed token a shown lesson would begin anew: only its next load gets that.
  if (state !== 'shown' && source.uri !== address) setSource({ uri: address });
  const restart = async () => {
    setState('due');
    // The phone may have ended the page in a night, and the token lapsed with it.
    await tokenRenewed();
    setState('loading');
  };
  const isSignedIn = /[?&]token=/.test(address);
  // Phones would take its width from its height.
  const whole = { flex: 1, aspectRatio: undefined, maxHeight: '100%' } as const;
  if (isFilm) return <VideoFrame ref={film} address={address} style={whole} />;
  if (state === 'failed') return <LoadFailed onReload={() => setState('loading')} />;
  return (
    <View style={{ flex: 1 }}>
      {state !== 'due' && (
        <WebView
          ref={page}
          source={source}
          // An iPhone would keep the sign-in of a page that gets the token for the next pupil.
          incognito={platformName === 'ios' && isSignedIn}
          // Nor may a browser keep it.
          outside={!isSignedIn}
          scalesPageToFit
          injectedJavaScript={PAUSE_SCRIPT}
          onLoadEnd={() => setState(before => (before === 'loading' ? 'shown' : before))}
          onError={() => setState('failed')}
          onRestart={() => void restart()}
          style={{ flex: 1 }}
        />
      )}
      <LoadingOverlay isLoading={state !== 'shown'} style={{ top: 0 }} />
    </View>
  );
};
