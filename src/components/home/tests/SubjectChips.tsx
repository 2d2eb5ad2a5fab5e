import { type ComponentRef, useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { themeMode } from '@/shared/constants/enums';
import { useColors, useThemeMode } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { sectionFontSize } from '@/shared/theme/sectionSizing';
import { textStyle } from '@/shared/theme/text';

type Props = { names: string[]; chosen: number; onChoose: (place: number) => void };

const SIDE = 10;
const FROM_EDGE = 100;
const STEP = 200;

/** A strip of subjects that scrolls sideways. */
export const SubjectChips = ({ names, chosen, onChoose }: Props) => {
  const colors = useColors();
  const isDark = useThemeMode() === themeMode.DARK_MODE;
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const chips = useRef<(ComponentRef<typeof View> | null)[]>([]);
  const scrollTo = (x: number) => strip.current?.scrollTo({ x: Math.max(0, x), animated: true });

  return (
    <View style={styles.row}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={event => {
          offset.current = event.nativeEvent.contentOffset.x;
        }}
      >
        {names.map((name, place) => {
          const isChosen = place === chosen;
          const ink = isDark ? colors.text : isChosen ? COLORS.DEEP_BLUE : COLORS.FADE_BLUE;
          return (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat or be empty.
              key={place}
              role="tab"
              aria-selected={isChosen}
              ref={chip => {
                chips.current[place] = chip;
              }}
              onPress={() => {
                chips.current[place]?.measureInWindow(x =>
                  scrollTo(offset.current + x - SIDE - FROM_EDGE),
                );
                onChoose(place);
              }}
              style={[styles.chip, { borderColor: isChosen ? ink : COLORS._C4C4C4 }]}
            >
              <Text style={[styles.name, isChosen && styles.chosen, { color: ink }]}>{name}</Text>
            </Pressable>
          );
        })}
      </ScrollView>
      <Pressable
        role="button"
        aria-label="Môn tiếp theo"
        hitSlop={10}
        onPress={() => scrollTo(offset.current + STEP)}
      >
        <Image
          source={require('@/asserts/icon/chevron-right.png')}
          style={[styles.arrow, { tintColor: colors.text }]}
        />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: SIDE },
  chip: {
    minWidth: 60,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderBottomWidth: 2,
  },
  name: textStyle('regular', sectionFontSize(13)),
  chosen: textStyle('bold'),
  arrow: { width: 20, height: 20 },
});
