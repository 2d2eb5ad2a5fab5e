import { Camera, CameraView } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { keepAwake, letSleep } from '../keep-awake';
import { readiness } from './readiness';
import type { Film, FilmCameraComponent } from './types';

export type { Film, FilmCameraHandle } from './types';

const [TYPE, OPTIONS] =
  Platform.OS === 'ios'
    ? (['video/quicktime', { codec: 'avc1' }] as const)
    : (['video/mp4'] as const);

/** 30 MB a minute: phones would make four times as much of it, which no weak line carries. */
const BITRATE = 4_000_000;

/** A phone that locks itself would end the film. */
const AWAKE = 'film';

export const FilmCamera: FilmCameraComponent = ({ ref, side = 'back', style, testID }) => {
  const camera = useRef<CameraView>(null);
  const filming = useRef<Promise<Film | undefined>>(undefined);
  const turn = useRef(0);
  const [ready] = useState(() => readiness());
  // A film without sound is better than none.
  const [hears, setHears] = useState<boolean>();
  useEffect(() => {
    Camera.requestMicrophonePermissionsAsync().then(
      ({ granted }) => setHears(granted),
      () => setHears(false),
    );
  }, []);

  useEffect(() => {
    void keepAwake(AWAKE);
    return () => void letSleep(AWAKE);
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      start: async () => {
        turn.current += 1;
        const mine = turn.current;
        await ready.promise;
        // Stopped again while the camera was starting; or pressed twice, which must not lose the film.
        if (mine !== turn.current || filming.current) return;
        // It resolves only when the film ends.
        const film = camera.current
          ?.recordAsync(OPTIONS)
          .then(made => made && { address: made.uri, type: TYPE })
          .catch(() => undefined);
        filming.current = film;
        void film?.then(made => {
          if (!made && filming.current === film) filming.current = undefined;
        });
      },
      stop: async () => {
        turn.current += 1;
        const film = filming.current;
        filming.current = undefined;
        camera.current?.stopRecording();
        return film;
      },
    }),
    [ready],
  );

  return (
    <View style={[styles.view, style]} testID={testID}>
      {hears === undefined ? null : (
        <CameraView
          ref={camera}
          mode="video"
          facing={side}
          mute={!hears}
          videoQuality="1080p"
          videoBitrate={BITRATE}
          onCameraReady={() => ready.resolve()}
          onMountError={({ message }) => ready.reject(new Error(message))}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: '#000' } });
