import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pickPicture } from '@/platform/pictures';
import { QrScanner, type QrScannerHandle, readQrPicture } from '@/platform/qr-scanner';
import { alertMessage, showAlertDefault } from '@/shared/alerts';
import type { ScreenProps } from '@/shared/navigation/screen';
import { checkPermissionCamera } from '@/shared/permissions/prompts';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { delay } from '@/shared/time';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { useNativeDriver } from '@/shared/widgets/motion';
import { AnswerCodeModal } from './AnswerCodeModal';
import { type AnswerCode, readAnswerCode } from './answerCode';

/** The photo library still closes when the photo is there, and iPhones drop a dialog that comes before. */
const CLOSING = 700;

const Sweep = ({ side }: { side: number }) => {
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const sweep = Animated.loop(
      Animated.timing(way, { toValue: 1, duration: 1_700, useNativeDriver }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [way]);
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [0, side - 8] });
  return (
    <Animated.View style={[styles.sweep, { transform: [{ translateY }] }]}>
      <View style={styles.beam} />
      <View style={styles.beam} />
    </Animated.View>
  );
};

const Tool = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={8} onPress={onPress} style={styles.tool}>
    <Icon name={icon} size={26} color={COLORS.WHITE} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/** Reads the code with a pupil's homework answers, for disputes. */
export const QrHomeWork = ({ navigation }: ScreenProps<'QrHomeWork'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const side = Math.min(width, height) * 0.65;
  const scanner = useRef<QrScannerHandle>(null);
  const [isAllowed, setAllowed] = useState(false);
  const [hasTorch, setTorch] = useState(false);
  const [code, setCode] = useState<AnswerCode>();

  useEffect(() => {
    let isOpen = true;
    const timer = setTimeout(
      () => void checkPermissionCamera(() => isOpen && setAllowed(true)),
      1_000,
    );
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, []);

  const read = (text: string) => {
    try {
      setCode(readAnswerCode(text));
    } catch (error) {
      // Awake at once, it would read the same code again and again.
      const body = error instanceof Error ? error.message : String(error);
      showAlertDefault({ title: 'Lỗi', body }, () => scanner.current?.wake());
    }
  };
  const readPhoto = async () => {
    const photo = await pickPicture('library').catch(() => undefined);
    if (!photo) return;
    const [text] = await Promise.all([
      readQrPicture(photo.uri).catch(() => undefined),
      delay(CLOSING),
    ]);
    if (text) read(text);
    else alertMessage('Lỗi', 'Không tìm thấy mã QR trong ảnh');
  };

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <MainHeader
        title="Kiểm tra đáp bài tập"
        titleColor={colors.text}
        bgColor={colors.background}
        back
        navigation={navigation}
      />
      {isAllowed ? (
        <QrScanner
          ref={scanner}
          torch={hasTorch}
          onRead={text => !code && read(text)}
          style={styles.screen}
        >
          <View style={styles.marker}>
            <Text style={styles.label}>Hướng khung camera vào mã QR để quét</Text>
            <View style={[styles.frame, { width: side, height: side }]}>
              <Icon name="plus" size={28} color={COLORS.WHITE} />
              <Sweep side={side} />
            </View>
            <View style={styles.tools}>
              <Tool
                icon="flash"
                label={hasTorch ? 'Tắt đèn pin' : 'Bật đèn pin'}
                onPress={() => setTorch(!hasTorch)}
              />
              <Tool icon="picture" label="Hình có sẵn" onPress={readPhoto} />
            </View>
          </View>
        </QrScanner>
      ) : (
        <View style={styles.marker}>
          <ActivityIndicator size="large" aria-label="Đang mở máy ảnh" />
        </View>
      )}
      {code && (
        <AnswerCodeModal
          code={code}
          onClose={() => {
            setCode(undefined);
            scanner.current?.wake();
          }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  marker: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: COLORS.WHITE,
    borderRadius: 12,
    overflow: 'hidden',
  },
  sweep: { position: 'absolute', top: 0, left: 0, right: 0, gap: 4 },
  beam: { height: 2, backgroundColor: '#22ff00' },
  tools: { flexDirection: 'row', gap: 40 },
  tool: { alignItems: 'center', gap: 6 },
  label: { ...textStyle('regular', 14, COLORS.WHITE), textAlign: 'center' },
});
