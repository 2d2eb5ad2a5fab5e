/*
 * Shows a photo above the whole screen when a parent calls onShow through the ref. The address in
 * state is also the open flag: setting it opens the modal and clearing it closes it, so the two
 * cannot disagree.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Modal, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';

export type ImagePreviewHandle = { onShow(address: string): void };

/** One photo in a white frame. */
export const ImagePreviewModal = ({ ref }: { ref?: Ref<ImagePreviewHandle> }) => {
  const [address, setAddress] = useState<string>();
  const window = useWindowDimensions();
  // The state setter keeps its identity between renders, so the handle can be built once with no
  // dependencies.
  useImperativeHandle(ref, () => ({ onShow: setAddress }), []);
  const close = () => setAddress(undefined);
  const width = 0.8 * window.width;
  // The second bound keeps the photo within a wide window: 400 by 800 gives 320 by 568, while 800
  // by 400 gives 640 by 320 rather than 1136.
  const height = Math.min(1.42 * window.width, 0.8 * window.height);
  // The backdrop comes before the box, so it lies underneath and a tap on the photo does not close
  // the modal.
  return (
    <Modal visible={address !== undefined} transparent statusBarTranslucent onRequestClose={close}>
      <View style={styles.screen}>
        <Pressable aria-label="Đóng ảnh" onPress={close} style={StyleSheet.absoluteFill} />
        <View style={styles.box}>
          <Image
            alt="Ảnh bài làm"
            source={{ uri: address }}
            style={[styles.photo, { width, height }]}
          />
          <Pressable
            role="button"
            aria-label="Đóng"
            hitSlop={8}
            onPress={close}
            style={styles.close}
          >
            <Image source={images.icon_close_circle} style={styles.cross} />
          </Pressable>
        </View>
      </View>
    </Modal>
  );
};

/**
 * The close button hangs 12 points outside the corner of the frame.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  box: { padding: 10, borderRadius: 5, backgroundColor: COLORS.WHITE },
  photo: { borderRadius: 5, resizeMode: 'contain' },
  close: { position: 'absolute', top: -12, right: -12 },
  cross: { width: 30, height: 30 },
});
