import { type ComponentRef, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { themeMode } from '@/shared/constants/enums';
import { useColors, useThemeMode } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { sectionFontSize } from '@/shared/theme/sectionSizing';
import { textStyle } from '@/shared/theme/text';

type Props = { titles: readonly string[]; chosen: number; onChoose: (place: number) => void };

/** Scrolls the chosen title to its start. */
export const TitleStrip = ({ titles, chosen, onChoose }: Props) => {
  const colors = useColors();
  const isDark = useThemeMode() === themeMode.DARK_MODE;
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const starts = useRef<number[]>([]);
  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} role="tablist">
      {titles.map((title, place) => {
        const isChosen = place === chosen;
        const color = isDark ? colors.text : isChosen ? COLORS.DEEP_BLUE : COLORS.FADE_BLUE;
        return (
          <Pressable
            key={title}
            role="tab"
            aria-selected={isChosen}
            onLayout={({ nativeEvent }) => {
              starts.current[place] = nativeEvent.layout.x;
            }}
            onPress={() => {
              strip.current?.scrollTo({ x: starts.current[place] ?? 0, animated: true });
              onChoose(place);
            }}
            style={[styles.tab, { borderColor: isChosen ? color : COLORS._C4C4C4 }]}
          >
            <Text style={[styles.title, isChosen && styles.chosen, { color }]}>{title}</Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderBottomWidth: 2,
  },
  title: textStyle('regular', sectionFontSize(13)),
  chosen: textStyle('bold'),
});
