import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { onAppStateChange } from '@/platform/app-state';
import { type Film, FilmCamera, type FilmCameraHandle } from '@/platform/film-camera';
import { checkPermission } from '@/platform/permissions';
import { VideoView } from '@/platform/video';
import { WINDOW } from '@/shared/constants/const';
import { useSteady } from '@/shared/hooks/useSteady';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { checkPermissionCamera, requestPermisionCamera } from '@/shared/permissions/requests';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { Loading } from '@/shared/widgets/Loading';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { closing } from './captures';
import { TypeFileEnum } from './kinds';
import { AgainButton, EditorForm } from './parts';
import type { EditorProps } from './types';
import { useCapture } from './useCapture';

const extensionOf = ({ type }: Film) =>
  type === 'video/quicktime' ? 'mov' : type.replace(/^.*\//, '');

type Side = 'back' | 'front';

/** Nothing but its own buttons redraws while the film runs. */
const Camera = ({ onFilm }: { onFilm: (film: Film | undefined) => unknown }) => {
  const camera = useRef<FilmCameraHandle>(null);
  const [side, setSide] = useState<Side>('back');
  const [state, setState] = useState<'ready' | 'filming' | 'ending' | 'hanging'>('ready');
  const isTurning = useRef(false);

  const finish = async (filming: FilmCameraHandle | null) => {
    await onFilm(await filming?.stop());
  };
  const turn = async () => {
    if (isTurning.current) return;
    isTurning.current = true;
    try {
      if (state === 'ready') {
        await camera.current?.start();
        setState('filming');
      } else {
        // The camera stays until it has given the film, but holds nobody for good.
        setState('ending');
        const finishing = closing.add(finish(camera.current));
        if (!(await closing.settle())) setState('hanging');
        await finishing;
      }
    } catch {
      // It can't film: the pupil may turn it, or leave.
      setState('ready');
    } finally {
      isTurning.current = false;
    }
  };
  const isFilming = state === 'filming';
  const isEnding = state === 'ending' || state === 'hanging';
  // The system ends the film when the app goes out of sight: on the way back it mustn't seem to run.
  const end = useSteady(() => void turn());
  useEffect(
    () => (isFilming ? onAppStateChange(now => now === 'background' && end()) : undefined),
    [isFilming, end],
  );
  // An iPhone loses a film whose camera goes: the way back ends it first.
  usePreventRemove(isFilming || state === 'ending', end);
  // When the session ends nothing can wait. Elsewhere the film is still told.
  const leave = useSteady((filming: FilmCameraHandle | null) => {
    if (isFilming) void closing.add(finish(filming)).catch(() => undefined);
  });
  useEffect(() => {
    const filming = camera.current;
    return () => leave(filming);
  }, [leave]);
  return (
    <View style={styles.area}>
      <FilmCamera ref={camera} side={side} />
      {state === 'ready' && (
        // A camera that turns would end the film.
        <RippleTouchable
          aria-label="Đổi máy ảnh"
          hitSlop={8}
          onPress={() => setSide(side === 'back' ? 'front' : 'back')}
          style={styles.side}
        >
          <Icon name="refresh" size={24} color={COLORS.WHITE} />
        </RippleTouchable>
      )}
      <RippleTouchable
        aria-label={isFilming ? 'Dừng quay' : 'Quay'}
        disabled={isEnding}
        onPress={() => void turn()}
        style={styles.film}
      >
        <Icon name="video" size={28} color={isFilming ? COLORS.RED : COLORS.BLACK} />
      </RippleTouchable>
      <Loading loading={isEnding} />
    </View>
  );
};

/**
 * Whether the camera may be used. Whoever takes that right away meanwhile leaves the editor, unless
 * the film is made: it would be lost.
 */
const useCameraRight = (hasFilm: boolean) => {
  const navigation = useScreenNavigation();
  const [isGranted, setGranted] = useState(false);
  useEffect(() => {
    let isOpen = true;
    void requestPermisionCamera().then(answer => isOpen && setGranted(answer));
    return () => {
      isOpen = false;
    };
  }, []);
  useEffect(() => {
    // Android's users grant it in the settings, and come back to film.
    if (isGranted) return;
    return onAppStateChange(async state => {
      if (state === 'active' && (await checkPermission('camera')) === 'granted') setGranted(true);
    });
  }, [isGranted]);
  useEffect(() => {
    // Before, the system's own question hides the app too.
    if (!isGranted || hasFilm) return;
    return onAppStateChange(async state => {
      if (state === 'active' || (await checkPermissionCamera())) return;
      if (navigation.isFocused()) navigation.goBack();
    });
  }, [isGranted, hasFilm, navigation]);
  return isGranted;
};

export const VideoEditor = ({ assignId }: EditorProps) => {
  const { capture, keep, discard, form } = useCapture(assignId, TypeFileEnum.VIDIO);
  const mayFilm = useCameraRight(capture !== undefined);
  const [round, setRound] = useState(0);

  const take = (film: Film | undefined) => {
    if (film) return keep({ ...film, extension: extensionOf(film) });
    // Two quick taps film nothing: the camera begins anew.
    setRound(round + 1);
  };
  if (capture) {
    return (
      <EditorForm {...form}>
        <VideoView address={capture.address} style={styles.player} />
        <AgainButton
          title="Ghi lại video"
          icon={<Icon name="video" size={16} color="#64656e" />}
          disabled={form.isBusy}
          onPress={discard}
        />
      </EditorForm>
    );
  }
  if (mayFilm) return <Camera key={round} onFilm={take} />;
  return (
    <View style={[styles.area, styles.refused]}>
      <Text style={styles.words}>Chưa cấp quyền Camera</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  refused: { alignItems: 'center', justifyContent: 'center' },
  words: { ...textStyle('bold', 24, COLORS._C4C4C4), textAlign: 'center' },
  side: { position: 'absolute', top: 16, right: 16, padding: 6 },
  film: {
    position: 'absolute',
    bottom: 30,
    alignSelf: 'center',
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    overflow: 'hidden',
    backgroundColor: COLORS._C4C4C4,
  },
  player: { alignSelf: 'center', width: WINDOW.width / 2, height: WINDOW.width * 0.75 },
});
