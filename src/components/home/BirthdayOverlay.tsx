import { useEffect, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { TopLayer } from '@/platform/top-layer';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/shared/constants/const';
import { useToday } from '@/shared/hooks/useEverySecond';
import { images } from '@/shared/images';
import { afterPlayer } from '@/shared/navigation/players';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { COLORS } from '@/shared/theme/colors';
import { isIphoneXAbove, RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { repeat } from '@/shared/widgets/motion';
import { useAppSelector } from '@/store/hooks';

const SEEN = '1';

/** A birthday reads "2011-09-05", whatever follows. */
export const isBirthday = (birthday: string | undefined, today: Date): boolean => {
  const [, month, day] = /^\d{4}-(\d{2})-(\d{2})/.exec(birthday ?? '') ?? [];
  return Number(month) === today.getMonth() + 1 && Number(day) === today.getDate();
};

const CONFETTI = [COLORS.AMBER, COLORS.CORAL, COLORS.SKY_BLUE, COLORS.GREEN, COLORS.PURPLE];
const PIECES = Array.from({ length: 30 }, (_, index) => ({
  left: (index * 61) % 100,
  start: (index * 37) % 100,
  color: CONFETTI[index % CONFETTI.length],
}));

/** Paper that falls for ever: each piece begins at another height and comes back at the top. */
const Confetti = () => {
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => repeat(fall, 6000), [fall]);
  return PIECES.map(({ left, start, color }, index) => {
    const turn = 1 - start / 100;
    const y = (share: number) => -20 + share * (SCREEN_HEIGHT + 40);
    const translateY = fall.interpolate({
      inputRange: [0, turn, turn + 0.0001, 1.0002],
      outputRange: [y(start / 100), y(1), y(0), y(start / 100)],
    });
    const rotate = fall.interpolate({
      inputRange: [0, 1],
      outputRange: ['0deg', index % 2 ? '720deg' : '-720deg'],
    });
    return (
      <Animated.View
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never change.
        key={index}
        style={[
          styles.piece,
          { left: `${left}%`, backgroundColor: color, transform: [{ translateY }, { rotate }] },
        ]}
      />
    );
  });
};

/** Congratulates on the pupil's birthday until they close it. */
export const BirthdayOverlay = () => {
  const claims = useAppSelector(state => state.user.userJwt);
  const isToday = isBirthday(claims?.birthday, new Date(useToday()));
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    if (!claims) return;
    let isCurrent = true;
    void deviceStorage.getBirthdaySeen().then(seen => {
      // The day may begin in the middle of a test.
      afterPlayer(() => {
        if (isCurrent) setShown(isToday && seen !== SEEN);
      });
      // The next birthday is greeted again.
      if (!isToday && seen === SEEN) void deviceStorage.saveBirthdaySeen('');
    });
    return () => {
      isCurrent = false;
    };
  }, [claims, isToday]);

  if (!isShown) return null;
  const close = () => {
    setShown(false);
    void deviceStorage.saveBirthdaySeen(SEEN);
  };
  return (
    // It comes by itself, whatever the pupil has opened meanwhile.
    <TopLayer visible onRequestClose={close}>
      <View style={styles.veil}>
        <Confetti />
        <View style={styles.card}>
          <Text style={styles.cake}>🎂</Text>
          <Text style={styles.text}>{`Chúc mừng sinh nhật\n${claims?.displayName ?? ''}!`}</Text>
        </View>
        <Pressable
          role="button"
          aria-label="Đóng"
          hitSlop={12}
          onPress={close}
          style={styles.close}
        >
          <Image source={images.icon_close_circle} />
        </Pressable>
      </View>
    </TopLayer>
  );
};

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  piece: { position: 'absolute', top: 0, width: 8, height: 14, borderRadius: 2 },
  card: {
    maxWidth: SCREEN_WIDTH - 60,
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 32,
    paddingVertical: 24,
    borderRadius: 24,
    backgroundColor: COLORS.WHITE,
  },
  cake: { fontSize: 64, lineHeight: 80 },
  text: { ...textStyle('bold', RFFonsize(17), COLORS.DARK_BLUE), textAlign: 'center' },
  close: { position: 'absolute', top: isIphoneXAbove() ? 50 : 20, right: 20 },
});
