import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Carousel } from 'react-native-reanimated-carousel';
import { platformName } from '@/platform/device-info';
import { isIpad, WINDOW } from '@/shared/constants/const';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { isMotionReduced } from '@/shared/widgets/motion';
import { PageDots } from '@/shared/widgets/PageDots';
import { Registration } from './Registration';
import { type TeacherProfileHandle, TeacherProfileModal } from './TeacherProfileModal';
import { type TeacherProfile, TeacherProfiles } from './teachers';

const FIRST = 3;
const PAUSE = 5_000;
const GAP = 14;
const CARD = {
  width: isIpad() ? WINDOW.width / 3 : WINDOW.width - 200,
  height: WINDOW.height / 3,
};
const STEP = CARD.width + GAP;
const fontSize = RFFonsize(isIpad() ? 14 : 12);
const LINE = Math.ceil(fontSize * 1.35);
/** What stands round the lines: picture, name, and where it is shown the fee with its button. */
const TAKEN = 60 + 20 + 2 * fontSize + 15 + (platformName === 'android' ? 68 : 0);
const LINES = Math.max(1, Math.min(6, Math.floor((CARD.height - TAKEN) / LINE)));

/** The active card stands in the middle, its neighbours beside it and paler. */
const place = (progress: number): ViewStyle => {
  'worklet';
  return {
    opacity: 1 - 0.3 * Math.min(1, Math.abs(progress)),
    transform: [{ translateX: (WINDOW.width - CARD.width) / 2 + progress * STEP }],
  };
};

const Card = ({ profile, onOpen }: { profile: TeacherProfile; onOpen: () => void }) => {
  const colors = useColors();
  return (
    <View
      style={[styles.card, shadowStyle.shadowBtn, { backgroundColor: colors.colorItemProgress }]}
    >
      <Pressable role="button" aria-label={profile.name} onPress={onOpen} style={styles.about}>
        <Image source={profile.avatar} style={styles.picture} />
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {profile.name}
        </Text>
        <Text numberOfLines={LINES} style={[styles.text, { color: colors.textDescription }]}>
          {profile.description}
        </Text>
      </Pressable>
      <Registration hasFee title="Đăng ký" />
    </View>
  );
};

/** Who teaches the live classes. */
export const TeacherCarousel = () => {
  const { background } = useColors();
  const isFocused = useIsFocused();
  const [current, setCurrent] = useState(FIRST);
  const modal = useRef<TeacherProfileHandle>(null);
  return (
    <GestureHandlerRootView style={[styles.band, { backgroundColor: background }]}>
      <Carousel
        data={TeacherProfiles}
        defaultIndex={FIRST}
        loop
        // It lives on under other tabs and screens.
        autoplay={isFocused && !isMotionReduced()}
        autoplayInterval={PAUSE}
        itemSize={STEP}
        itemAnimation={place}
        onSnapToItem={setCurrent}
        // The screen around it scrolls up and down.
        onConfigurePanGesture={gesture => {
          gesture.config.touchAction = 'pan-y';
          gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
        }}
        renderItem={({ item }) => <Card profile={item} onOpen={() => modal.current?.open(item)} />}
        style={styles.carousel}
      />
      <PageDots
        length={TeacherProfiles.length}
        currentIndex={current}
        dot={styles.dot}
        current={styles.current}
        style={styles.dots}
      />
      <TeacherProfileModal ref={modal} />
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({
  band: { width: WINDOW.width, alignSelf: 'center' },
  carousel: { width: WINDOW.width, height: CARD.height + 8 },
  card: { ...CARD, alignItems: 'center', marginVertical: 4, padding: 10, borderRadius: 12 },
  about: { flex: 1, alignItems: 'center', alignSelf: 'stretch', paddingBottom: 15 },
  picture: { width: 60, height: 60 },
  name: { marginVertical: 4, ...textStyle('bold', RFFonsize(isIpad() ? 16 : 14)) },
  text: { alignSelf: 'stretch', lineHeight: LINE, ...textStyle('regular', fontSize) },
  dots: { height: WINDOW.height / 10 },
  dot: { width: 6, height: 6, opacity: 0.6, transform: [{ scale: 0.7 }] },
  current: { width: 30, height: 5, opacity: 1, transform: [], backgroundColor: COLORS.DARK_BLUE },
});
