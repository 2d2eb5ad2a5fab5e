import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { isPad } from '@/platform/device-info';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { OutlineButton } from './OutlineButton';

type TitleCardProps = { title: string; titleColor?: string; children: ReactNode };

/** A small white card with a heading. */
export const TitleCard = ({ title, titleColor = COLORS.TEXT, children }: TitleCardProps) => (
  <View style={styles.card}>
    <Text role="heading" style={[styles.title, { color: titleColor }]}>
      {title}
    </Text>
    {children}
  </View>
);

type FoxCardProps = { question: string; onLeave: () => void; onStay: () => void };

/** The youngest are asked by a fox. */
export const FoxCard = ({ question, onLeave, onStay }: FoxCardProps) => {
  const button = {
    color: COLORS.DARK_BLUE,
    backgroundColor: COLORS.SOFT_BLUE,
    borderWidth: 0,
    ...(isPad
      ? { width: 180, height: 60, borderRadius: 30, fontSize: 20 }
      : { width: 120, height: 46, borderRadius: 23, fontSize: 16 }),
  } as const;
  return (
    <ZoomAnim style={styles.popup}>
      <Image
        source={require('@/modules/assets/images/kids/icon_fox_popup.png')}
        style={styles.fox}
      />
      <View style={[styles.card, styles.round, isPad && styles.tall]}>
        <Text style={styles.question}>{question}</Text>
        <View style={styles.buttons}>
          <OutlineButton {...button} title="Thoát" onPress={onLeave} />
          <OutlineButton {...button} title="Ở lại" onPress={onStay} />
        </View>
      </View>
    </ZoomAnim>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 420,
    gap: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: COLORS.WHITE,
  },
  title: { ...textStyle('bold', 18), textAlign: 'center' },
  popup: { width: '100%', maxWidth: 480, alignItems: 'center' },
  fox: { zIndex: 1 },
  round: {
    maxWidth: undefined,
    marginTop: -36,
    paddingTop: 52,
    paddingBottom: 24,
    gap: 22,
    justifyContent: 'space-between',
    borderRadius: 24,
  },
  tall: { minHeight: 260 },
  question: { textAlign: 'center', ...textStyle('bold', 18, COLORS.DARK_BLUE), lineHeight: 26 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
