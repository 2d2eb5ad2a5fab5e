import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { forgetTaps } from '@/shared/hooks/useAskFirst';
import { useWasOpened } from '@/shared/hooks/useWasOpened';
import { images } from '@/shared/images';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { requestPermisionCamera } from '@/shared/permissions/requests';
import { useColors } from '@/shared/theme/colorMode';
import { RFSquare } from '@/shared/theme/sizing';
import { BackButton } from '@/shared/widgets/BackButton';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { useAppSelector } from '@/store/hooks';
import { useMockExamOpener } from '../mock-exam/useMockExamOpener';
import { useTestOpener } from '../tests/useTestOpener';
import { LessonCodeModal } from './LessonCodeModal';
import { LogoShimmer } from './LogoShimmer';

type Props = {
  navigation: Pick<ScreenNavigation, 'navigate' | 'goBack'>;
  /** For the menu button. */
  openDrawer?: () => void;
  /** A back button in its place. */
  back?: boolean;
  hideLogo?: boolean;
  gradeId?: string;
};

const APP_LOGO = require('@/asserts/images/logo_header.png');

const Logo = () => {
  const { urlLogo, loadingLogo } = useAppSelector(state => state.user);
  const [broken, setBroken] = useState<string>();
  if (loadingLogo) return <LogoShimmer />;
  const isSchools = urlLogo && urlLogo !== broken;
  return (
    <Image
      alt={isSchools ? 'Logo của trường' : 'Velmora'}
      source={isSchools ? { uri: urlLogo } : APP_LOGO}
      onError={() => setBroken(urlLogo)}
      style={styles.logo}
    />
  );
};

/** The bar above the tabs and the self-study subjects: menu or back, logo, lesson code, QR code. */
export const HomeHeader = ({ navigation, openDrawer, back = false, hideLogo = false }: Props) => {
  const colors = useColors();
  const [isCodeOpen, setCodeOpen] = useState(false);
  const wasCodeOpened = useWasOpened(isCodeOpen);
  const { openTest, testModals } = useTestOpener();
  const { openMockExam, mockExamModal } = useMockExamOpener();

  const scan = async () => {
    if (await requestPermisionCamera().catch(() => false)) {
      navigation.navigate('QrCodeScreen', { statusbar: 'dark-content' });
    }
  };

  return (
    <View style={[styles.bar, { backgroundColor: colors.background }]}>
      {back ? (
        <BackButton viewDark onPress={() => navigation.goBack()} />
      ) : (
        <RippleTouchable
          aria-label="Mở menu"
          onPress={() => requestAnimationFrame(() => openDrawer?.())}
        >
          <Image source={require('@/asserts/icon/icon_menu.png')} style={styles.menu} />
        </RippleTouchable>
      )}
      <View style={styles.middle}>{!hideLogo && <Logo />}</View>
      <RippleTouchable
        aria-label="Nhập mã bài học"
        onPress={() => {
          forgetTaps();
          setCodeOpen(true);
        }}
        style={[styles.button, styles.code]}
      >
        <Image source={images.code_typing} style={styles.codeIcon} />
      </RippleTouchable>
      <RippleTouchable aria-label="Quét mã QR" onPress={scan} style={styles.button}>
        <Image source={images.qrcode_scan} style={[styles.qrIcon, { tintColor: colors.text }]} />
      </RippleTouchable>
      {wasCodeOpened && (
        <LessonCodeModal
          showModal={isCodeOpen}
          setShowModal={() => setCodeOpen(false)}
          backDropColor="rgba(0, 0, 0, 0.5)"
          examTest={({ testId, status }) => openTest({ testId, status })}
          examDetail={openMockExam}
        />
      )}
      {testModals}
      {mockExamModal}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, gap: 15 },
  menu: { width: 38, height: 38 },
  middle: { flex: 1, alignItems: 'flex-start' },
  logo: { width: RFSquare(94), height: RFSquare(25), resizeMode: 'contain' },
  button: { minWidth: 38, height: 38, alignItems: 'center', justifyContent: 'center' },
  code: { minWidth: 47 },
  codeIcon: { width: 47, height: 24 },
  qrIcon: { width: 22, height: 22 },
});
