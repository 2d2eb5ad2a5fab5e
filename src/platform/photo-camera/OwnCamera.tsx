import { CameraView } from 'expo-camera';
import { useRef, useState, useSyncExternalStore } from 'react';
import { Image, Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dropFile } from '../uploads';
import { watched } from '../watched';
import type { CloseCamera, Photo, PhotoCameraHostComponent, TakePhoto } from './types';

type Request = { end(photo?: Photo): void; fail(reason: Error): void };

const open = watched<Request | undefined>(undefined);

/** Rejects when this phone's camera can't be opened within the app. */
export const askCamera: TakePhoto = async () => {
  if (open.get()) return undefined;
  try {
    return await new Promise((end, fail) => open.set({ end, fail }));
  } finally {
    open.set(undefined);
  }
};

export const closeCamera: CloseCamera = () => open.get()?.end();

const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={12} onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{text}</Text>
  </Pressable>
);

const OwnCamera = ({ end, fail }: Request) => {
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<CameraView>(null);
  const [isReady, setReady] = useState(false);
  const [hasLight, setLight] = useState(false);
  const [photo, setPhoto] = useState<Photo>();

  const take = async () => {
    setReady(false);
    try {
      // A weak phone has no room for all pixels of a large photo at once.
      setPhoto(await camera.current?.takePictureAsync({ maxDownsampling: 8 }));
    } catch {
      setReady(true);
    }
  };
  const again = () => {
    if (photo) dropFile(photo.uri);
    setPhoto(undefined);
  };
  return (
    <Modal animationType="slide" statusBarTranslucent onRequestClose={photo ? again : () => end()}>
      <View
        role="dialog"
        aria-modal
        aria-label="Máy ảnh"
        style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}
      >
        {photo ? (
          <Image alt="Ảnh vừa chụp" source={{ uri: photo.uri }} style={styles.photo} />
        ) : (
          <CameraView
            ref={camera}
            enableTorch={hasLight}
            onCameraReady={() => setReady(true)}
            onMountError={({ message }) => fail(new Error(message))}
            style={styles.photo}
          />
        )}
        <View style={styles.bar}>
          {photo ? (
            <>
              <Button text="Chụp lại" onPress={again} />
              <Button text="Dùng ảnh" onPress={() => end(photo)} />
            </>
          ) : (
            <>
              <Button text={hasLight ? 'Tắt đèn' : 'Bật đèn'} onPress={() => setLight(!hasLight)} />
              <Pressable
                role="button"
                aria-label="Chụp"
                disabled={!isReady}
                onPress={() => void take()}
                style={({ pressed }) => [styles.shutter, (pressed || !isReady) && styles.resting]}
              />
              <Button text="Hủy" onPress={() => end()} />
            </>
          )}
        </View>
      </View>
    </Modal>
  );
};

export const PhotoCameraHost: PhotoCameraHostComponent = () => {
  const request = useSyncExternalStore(open.watch, open.get);
  return request ? <OwnCamera {...request} /> : null;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  photo: { flex: 1, resizeMode: 'contain' },
  bar: {
    minHeight: 110,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  button: { minWidth: 90, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: '#fff' },
  shutter: {
    width: 70,
    height: 70,
    borderWidth: 5,
    borderColor: '#8a8a8a',
    borderRadius: 35,
    backgroundColor: '#fff',
  },
  resting: { opacity: 0.5 },
});
