import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from '@/platform/device-info';
import { QrScanner, type QrScannerHandle } from '@/platform/qr-scanner';
import { showAlertDefault } from '@/shared/alerts';
import { useLatest } from '@/shared/hooks/useLatest';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { VariantButton } from '@/shared/widgets/VariantButton';
import { readLink } from './readLink';
import { ScanResultModal, type ScanResultModalRef } from './ScanResultModal';

const HINT = 'Di chuyển lại gần hoặc ra xa hơn nếu không quét được mã QRcode';

/** Shows where to hold the code. */
const Marker = () => {
  const { width, height } = useWindowDimensions();
  const shorter = Math.min(width, height);
  return (
    <View style={styles.marker}>
      <View style={[styles.dark, styles.above]} />
      <View style={styles.middle}>
        <View style={[styles.dark, styles.side]} />
        <View
          style={[
            styles.square,
            { width: shorter * 0.65, borderWidth: Math.max(1, width * 0.005) },
          ]}
        >
          <Icon name="qr-code" size={shorter * 0.6} color="rgba(255,255,255,0.1)" />
        </View>
        <View style={[styles.dark, styles.side]} />
      </View>
      <View style={[styles.dark, styles.below]}>
        <Text numberOfLines={3} style={styles.hint}>
          {HINT}
        </Text>
      </View>
    </View>
  );
};

type ButtonsProps = { goBack: () => void; onReactive: () => void };

const BottomContent = ({ goBack, onReactive }: ButtonsProps) => (
  <View style={[styles.buttons, { paddingBottom: useSafeAreaInsets().bottom + 16 }]}>
    <VariantButton title="Quay lại" style={[styles.button, styles.back]} onPress={goBack} />
    <VariantButton title="Quét mã" style={[styles.button, styles.scan]} onPress={onReactive} />
  </View>
);

export const QrCodeScreen = ({ navigation }: ScreenProps<'QrCodeScreen'>) => {
  const begin = useLatest();
  const scanner = useRef<QrScannerHandle>(null);
  const card = useRef<ScanResultModalRef>(null);
  const [isBusy, setBusy] = useState(false);
  const wake = () => scanner.current?.wake();

  const read = async (text: string) => {
    const isWanted = begin();
    setBusy(true);
    try {
      const info = await readLink(text);
      if (!isWanted()) return;
      setBusy(false);
      if (info) card.current?.show(info);
    } catch (error) {
      if (!isWanted()) return;
      setBusy(false);
      const title = error instanceof Error && error.message;
      showAlertDefault({ title: title || 'An error occurred while processing the QR code.' }, wake);
    }
  };

  return (
    <View style={styles.screen}>
      <QrScanner ref={scanner} onRead={read} style={styles.scanner}>
        <Marker />
      </QrScanner>
      <BottomContent goBack={navigation.goBack} onReactive={wake} />
      {isBusy && (
        <View style={styles.busy}>
          <ActivityIndicator
            aria-label="Đang tải"
            size={platformName === 'android' ? 'large' : 'small'}
            color={COLORS.WHITE}
          />
        </View>
      )}
      <ScanResultModal ref={card} onReactive={wake} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'rgba(0,0,0,0.9)' },
  scanner: { flex: 1 },
  marker: { flex: 1 },
  dark: { backgroundColor: 'rgba(0,0,0,0.5)' },
  above: { height: 138, flexShrink: 1 },
  middle: { flexDirection: 'row' },
  side: { flex: 1 },
  square: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: COLORS.WHITE,
  },
  below: { flex: 1, alignItems: 'center', paddingTop: 24, paddingHorizontal: 30 },
  hint: {
    ...textStyle('regular', RFFonsize(16), COLORS.WHITE),
    lineHeight: RFFonsize(23),
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', paddingTop: 16 },
  button: { width: 130, height: 44, borderWidth: 0, borderRadius: 22 },
  back: { backgroundColor: COLORS.ORANGE },
  scan: { backgroundColor: COLORS.AQUA },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
