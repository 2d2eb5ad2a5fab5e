import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Modal, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { GestureViewer, type GestureViewerRenderItemInfo } from 'react-native-gesture-image-viewer';
import { hasMouse } from '@/platform/device-info';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { LoadingOverlay } from './LoadingOverlay';
import { RippleTouchable } from './RippleTouchable';

export type ImageZoomHandle = {
  /** Opens on the picture at this place, counted from 0. */
  show(addresses: string[], index?: number): void;
  hide(): void;
};

type PictureProps = { address: string; onSize: GestureViewerRenderItemInfo['setItemDimensions'] };

const Picture = ({ address, onSize }: PictureProps) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <View style={styles.picture}>
      <Image
        alt="Ảnh phóng to"
        source={{ uri: address }}
        onLoad={({ nativeEvent: { source } }) => {
          setState('shown');
          // Browsers don't tell it; the picture then moves as far as its page.
          if (source?.width && source.height) onSize(source);
        }}
        onError={() => setState('failed')}
        style={styles.image}
      />
      {state === 'failed' && <Text style={styles.failure}>Không tải được ảnh</Text>}
      <LoadingOverlay isLoading={state === 'loading'} bgColor="transparent" />
    </View>
  );
};

/** Pictures on the whole screen: pinch to zoom, swipe to the next, pull down to close. */
export const ImageZoom = ({
  ref,
  initialIndex = 0,
}: {
  ref?: Ref<ImageZoomHandle>;
  initialIndex?: number;
}) => {
  const [visible, setVisible] = useState(false);
  const [shown, setShown] = useState({ addresses: [] as string[], index: initialIndex });
  const hide = () => setVisible(false);

  useImperativeHandle(ref, () => ({
    show: (addresses, index = initialIndex) => {
      if (addresses.length === 0) return;
      setShown({ addresses, index: Math.max(0, Math.min(addresses.length - 1, index || 0)) });
      setVisible(true);
    },
    hide,
  }));

  return (
    <Modal visible={visible} transparent statusBarTranslucent onRequestClose={hide}>
      {/* A modal lies outside the app's own root: gestures need another. */}
      <GestureHandlerRootView style={styles.screen}>
        <GestureViewer
          data={shown.addresses}
          initialIndex={shown.index}
          maxZoomScale={4}
          renderItem={(address, _place, { setItemDimensions }) => (
            <Picture address={address} onSize={setItemDimensions} />
          )}
          // Else a mouse pulls down what it has enlarged, and can't move it.
          dismiss={{ enabled: !hasMouse }}
          onDismiss={hide}
        />
        <View style={styles.close}>
          <RippleTouchable aria-label="Đóng" hitSlop={10} onPress={hide} style={styles.button}>
            <Image source={images.icon_close_modal} style={styles.cross} />
          </RippleTouchable>
        </View>
      </GestureHandlerRootView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  image: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'contain' },
  failure: textStyle('regular', 16, COLORS.WHITE),
  close: { position: 'absolute', top: 50, right: 20 },
  // White on a white sheet of paper otherwise.
  button: { padding: 6, borderRadius: 16, backgroundColor: COLORS.OPACITY_BACKGROUND },
  cross: { tintColor: COLORS.WHITE },
});
