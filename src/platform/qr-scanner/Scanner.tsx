import { CameraView, scanFromURLAsync } from 'expo-camera';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QrScannerComponent, ReadQrPicture } from './types';

export const QrScanner: QrScannerComponent = ({
  ref,
  onRead,
  torch = false,
  children,
  style,
  testID,
}) => {
  const [isAwake, setIsAwake] = useState(true);
  // The camera may tell more than one code before it is drawn asleep, and keeps an older `onRead`.
  const told = useRef<typeof onRead>(undefined);
  told.current = isAwake ? onRead : undefined;
  useImperativeHandle(ref, () => ({ wake: () => setIsAwake(true) }), []);

  const read = ({ data }: { data: string }) => {
    const tell = told.current;
    told.current = undefined;
    setIsAwake(false);
    tell?.(data);
  };

  return (
    <View style={[styles.view, style]} testID={testID}>
      <CameraView
        barcodeScannerSettings={QR_ONLY}
        onBarcodeScanned={isAwake ? read : undefined}
        enableTorch={torch}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.marker}>{children}</View>
    </View>
  );
};

export const readQrPicture: ReadQrPicture = async address =>
  (await scanFromURLAsync(address, ['qr']))[0]?.data;

const QR_ONLY = { barcodeTypes: ['qr' as const] };

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  marker: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
