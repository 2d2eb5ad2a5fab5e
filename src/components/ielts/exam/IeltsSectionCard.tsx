import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import type { IeltsSection } from '@/store/ielts/types';
import { QuestionsLine, StatusLine, TimeLine } from './InfoLine';
import { isUnfinished, SECTIONS, statusLook } from './status';

type ButtonProps = { title: string; color: string; onPress: () => void };

const Button = ({ title, color, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, { borderColor: color }, pressed && styles.pressed]}
  >
    <Text style={[styles.label, { color }]}>{title}</Text>
  </Pressable>
);

type Props = {
  data: IeltsSection;
  onPressItem: () => void;
  onPressResult: () => void;
  onPressRetake: () => void;
};

const CHECKPOINT = 4;

export const IeltsSectionCard = ({ data, onPressItem, onPressResult, onPressRetake }: Props) => {
  const { status, type, duration, totalOptionQuestion } = data;
  const goesOn = isUnfinished(data);
  const content = (
    <>
      <View style={styles.top}>
        <Image source={images.image_iconTaskDetail} style={styles.icon} />
        <Text style={styles.name}>{SECTIONS[type]}</Text>
        <View style={styles.lines}>
          <StatusLine label="Status: " status={status} />
          <TimeLine minutes={duration} />
          <QuestionsLine count={totalOptionQuestion} />
        </View>
      </View>
      {goesOn && (
        <View style={styles.buttons}>
          <Button
            title={status === 0 ? 'Start' : 'Continue'}
            color={statusLook(status).color}
            onPress={onPressItem}
          />
        </View>
      )}
      {!goesOn && status !== CHECKPOINT && (
        <View style={styles.buttons}>
          <Button title="View Result" color="#DD3B4A" onPress={onPressResult} />
          <Button title="Retake the test" color={COLORS.DARK_BLUE} onPress={onPressRetake} />
        </View>
      )}
    </>
  );
  const look = { 'aria-label': SECTIONS[type], style: styles.card };
  // Inside a card that is switched off, screen readers take the buttons for switched off too.
  return goesOn ? (
    <Pressable {...look} onPress={onPressItem}>
      {content}
    </Pressable>
  ) : (
    <View {...look} role="group">
      {content}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 14,
    marginTop: 14,
    marginHorizontal: 16,
    padding: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.DARK_BLUE,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40, resizeMode: 'contain' },
  name: { flex: 1, ...textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE) },
  lines: { gap: 4 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 10 },
  button: {
    flex: 1,
    maxWidth: 240,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
  label: textStyle('bold', RFFonsize(14)),
});
