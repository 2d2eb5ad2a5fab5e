import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { clockAndDay } from './clockAndDay';

type PillProps = { text?: string; background?: string; color?: string; children?: ReactNode };

export const Pill = ({ text, background, color, children }: PillProps) => (
  <Text numberOfLines={1} style={[styles.pill, { backgroundColor: background, color }]}>
    {text}
    {children}
  </Text>
);

type Props = {
  icon?: ImageSourcePropType;
  kind?: string;
  name?: string;
  pills: ReactNode;
  /** Unix seconds. */
  deadline: number;
  /** Of the whole card; one with buttons of its own has none. */
  onPress?: () => void;
  /** At its right end. */
  children: ReactNode;
};

/** A row of what the school has set: homework, a mission, IELTS. */
export const TaskCard = ({ icon, kind, name, pills, deadline, onPress, children }: Props) => {
  const colors = useColors();
  const { clock, day } = clockAndDay(deadline);
  const look = [styles.card, { backgroundColor: colors.background }];
  const soft = { color: colors.textDescription };
  const content = (
    <>
      <Image source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.kind, soft]}>
          {kind}
        </Text>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {name}
        </Text>
        <View style={styles.pills}>{pills}</View>
        <View style={styles.deadline}>
          <Image source={require('@/asserts/icon/classroom/icon_calendar.png')} />
          <Text style={[styles.kind, soft]}>
            <Text style={styles.clock}>{clock}</Text>
            {day && ` | ${day}`}
          </Text>
        </View>
      </View>
      {children}
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [look, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 11,
    borderWidth: 1,
    borderColor: COLORS.TRANSPARENT,
    borderRadius: 12,
  },
  pressed: { borderColor: '#FFC700' },
  icon: { width: 36, height: 36, resizeMode: 'contain' },
  texts: { flex: 1, gap: 4 },
  kind: textStyle('regular', RFFonsize(12)),
  name: textStyle('bold', RFFonsize(14)),
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  pill: {
    ...textStyle('bold', RFFonsize(10)),
    minWidth: 40,
    minHeight: 20,
    paddingVertical: 2,
    paddingHorizontal: 7,
    borderRadius: 11,
    overflow: 'hidden',
    textAlign: 'center',
  },
  deadline: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  clock: textStyle('bold'),
});
