import { createElement, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readiness } from './readiness';
import type { Film, FilmCameraComponent, FilmCameraProps } from './types';

export type { Film, FilmCameraHandle } from './types';

const openCamera = async (side: FilmCameraProps['side']): Promise<MediaStream> => {
  const video = {
    facingMode: side === 'front' ? 'user' : 'environment',
    width: { ideal: 1920 },
    height: { ideal: 1080 },
  };
  try {
    return await navigator.mediaDevices.getUserMedia({ video, audio: true });
  } catch {
    // A film without sound is better than none.
    return navigator.mediaDevices.getUserMedia({ video });
  }
};

const record = (stream: MediaStream) => {
  // What phones send too, where the browser can write it.
  const mp4 = MediaRecorder.isTypeSupported('video/mp4') ? { mimeType: 'video/mp4' } : {};
  const recorder = new MediaRecorder(stream, mp4);
  const film = new Promise<Film | undefined>(resolve => {
    recorder.addEventListener('dataavailable', ({ data }) => {
      const type = data.type.replace(/;.*/, '');
      resolve(data.size > 0 ? { address: URL.createObjectURL(data), type } : undefined);
    });
  });
  recorder.start();
  return {
    film,
    stop: () => {
      // It has ended by itself when the camera went away.
      if (recorder.state !== 'inactive') recorder.stop();
    },
  };
};

/** The browser alone asks for camera and microphone. */
export const FilmCamera: FilmCameraComponent = ({ ref, side, style, testID }) => {
  const picture = useRef<HTMLVideoElement>(null);
  const filming = useRef<ReturnType<typeof record>>(undefined);
  const camera = useRef(readiness<MediaStream>());
  const turn = useRef(0);
  const [isOwnFace, setIsOwnFace] = useState(false);

  useEffect(() => {
    let isGone = false;
    const opened = openCamera(side);
    opened.then(stream => {
      if (isGone) return;
      if (picture.current) picture.current.srcObject = stream;
      setIsOwnFace(stream.getVideoTracks()[0]?.getSettings().facingMode === 'user');
      camera.current.resolve(stream);
    }, camera.current.reject);
    return () => {
      isGone = true;
      filming.current?.stop();
      camera.current = readiness();
      opened.then(
        stream => {
          for (const track of stream.getTracks()) track.stop();
        },
        () => undefined,
      );
    };
  }, [side]);

  useImperativeHandle(
    ref,
    () => ({
      start: async () => {
        turn.current += 1;
        const mine = turn.current;
        const stream = await camera.current.promise;
        // Stopped again while the camera was starting; or pressed twice, which must not lose the film.
        if (mine === turn.current) filming.current ??= record(stream);
      },
      stop: async () => {
        turn.current += 1;
        const ended = filming.current;
        filming.current = undefined;
        ended?.stop();
        return ended?.film;
      },
    }),
    [],
  );

  return (
    <View style={[styles.view, style]} testID={testID}>
      {createElement('video', {
        ref: picture,
        autoPlay: true,
        playsInline: true,
        muted: true,
        style: {
          width: '100%',
          height: '100%',
          objectFit: 'cover',
          transform: isOwnFace ? 'scaleX(-1)' : undefined,
        },
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
});
