import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { exitApp, onBackPress } from '@/platform/back-button';
import { hideLaunchScreen } from '@/platform/launch-screen';
import { setStatusBar } from '@/platform/status-bar';
import { alertExitApp } from '@/shared/alerts';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { isIphoneXAbove, RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { useNativeDriver } from '@/shared/widgets/motion';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { Circle } from './intro/Circle';
import { Item } from './intro/Item';
import { Pagination } from './intro/Pagination';
import { INTRO_DATA } from './intro/slides';

const BUTTON = 44;
const DOTS = 40;

const askToLeave = () => {
  alertExitApp({ exitApp });
  return true;
};

export const IntroScreen = ({ navigation }: ScreenProps<'Intro'>) => {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const [scrollX] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], { useNativeDriver }),
  );

  useEffect(() => {
    hideLaunchScreen();
    setStatusBar({ style: 'light-content', background: COLORS.INTRO_SKY });
  }, []);

  // Only in front: the screens above have their own way back.
  useFocusEffect(useCallback(() => onBackPress(askToLeave), []));

  const buttonBottom = insets.bottom + 25;
  const dotsBottom = Math.max(isIphoneXAbove() ? 120 : 60, buttonBottom + BUTTON + 8);

  return (
    <View style={[styles.screen, { backgroundColor: colors.backgroundChangeGrade }]}>
      <Circle scrollX={scrollX} width={width} height={height} />
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {INTRO_DATA.map((item, index) => (
          <Item
            key={item.key}
            item={item}
            index={index}
            scrollX={scrollX}
            width={width}
            height={height}
            footer={dotsBottom + DOTS}
          />
        ))}
      </Animated.ScrollView>
      <Pagination scrollX={scrollX} width={width} bottom={dotsBottom} />
      <RippleTouchable
        onPress={() => navigation.navigate('SignIn', { statusbar: 'light-content' })}
        style={[
          styles.button,
          shadowStyle.shadowBtn,
          { bottom: buttonBottom, backgroundColor: colors.background },
        ]}
      >
        <Text style={[styles.label, { color: colors.text }]}>Đăng nhập</Text>
      </RippleTouchable>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  button: {
    position: 'absolute',
    right: 20,
    left: 20,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
  },
  label: textStyle('bold', RFFonsize(16)),
});
