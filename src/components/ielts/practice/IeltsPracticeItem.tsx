import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import type { IeltsPracticeItem as Practice } from '@/store/ielts-practice/types';
import { type Action, actionsOf, statusName } from './skills';

const BLUE = '#1d68ab';

type Props = {
  item: Practice;
  skill: string;
  open: (what: Action['opens'], practice: Practice) => void;
};

export const IeltsPracticeItem = ({ item, skill, open }: Props) => {
  const title = item.name ?? item.title ?? '';
  return (
    <View role="group" aria-label={title} style={styles.card}>
      <Image source={images.icon_ielts} style={styles.icon} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.text}>
          {title}
        </Text>
        <Text style={styles.text}>{`Status: ${statusName(item.status)}`}</Text>
        <Text style={styles.text}>
          {`Total Question: ${item.totalOption ?? item.totalQuestion ?? 0}`}
        </Text>
        <View style={styles.buttons}>
          {actionsOf(skill, item.status).map(action => (
            <Pressable
              key={action.title}
              role="button"
              onPress={() => open(action.opens, item)}
              hitSlop={6}
              style={({ pressed }) => [
                styles.button,
                { backgroundColor: action.color },
                pressed && styles.pressed,
              ]}
            >
              <Text style={styles.label}>{action.title}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: BLUE,
    borderRadius: 10,
  },
  icon: { width: 60, height: 60, resizeMode: 'contain' },
  texts: { flex: 1, gap: 2 },
  text: textStyle('bold', RFFonsize(13), BLUE),
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, marginTop: 6 },
  button: {
    minWidth: 84,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 6,
  },
  pressed: { opacity: 0.7 },
  label: textStyle('bold', RFFonsize(13), COLORS.WHITE),
});
