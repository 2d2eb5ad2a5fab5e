import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { TabScreen } from '@/components/common/header/TabScreen';
import type { TabProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { type ShelfEntry, selfLearningShelf } from './shelf';

const PICTURES = [
  require('@/asserts/images/self-learning/icon_shelf1.png'),
  require('@/asserts/images/self-learning/icon_shelf2.png'),
  require('@/asserts/images/self-learning/icon_shelf3.png'),
  require('@/asserts/images/self-learning/icon_shelf4.png'),
  require('@/asserts/images/self-learning/icon_shelf5.png'),
  require('@/asserts/images/self-learning/icon_shelf6.png'),
  require('@/asserts/images/self-learning/icon_shelf7.png'),
];

const Entry = ({ entry, onPress }: { entry: ShelfEntry; onPress: () => void }) => {
  const colors = useColors();
  const color = { color: colors.text };
  return (
    <RippleTouchable
      aria-label={entry.title.trim()}
      onPress={onPress}
      style={[styles.card, { backgroundColor: colors.backgroundTile }]}
    >
      <Image source={PICTURES[entry.type - 1] ?? PICTURES[0]} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={[styles.title, color]}>{entry.title}</Text>
        <Text style={[styles.description, color]}>{entry.desc}</Text>
      </View>
      <View style={styles.mark}>
        <Image source={require('@/asserts/images/self-learning/button_status.png')} />
      </View>
    </RippleTouchable>
  );
};

/** The entrance to everything that a pupil studies alone. */
export const SelfLearningTab = ({ navigation }: TabProps) => (
  <TabScreen navigation={navigation}>
    <ScrollView contentContainerStyle={styles.list}>
      {selfLearningShelf.map(entry => (
        <Entry
          key={entry.routeName}
          entry={entry}
          onPress={() => navigation.navigate(entry.routeName, { statusbar: entry.statusbar })}
        />
      ))}
    </ScrollView>
  </TabScreen>
);

const styles = StyleSheet.create({
  list: { paddingTop: 10, paddingHorizontal: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 20,
    padding: 12,
    borderRadius: 20,
    overflow: 'hidden',
  },
  picture: { width: 100, height: 90, resizeMode: 'contain' },
  texts: { flex: 1, gap: 4 },
  title: textStyle('interBold', RFFonsize(16)),
  description: textStyle('inter', RFFonsize(11)),
  mark: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: COLORS.DARK_BLUE,
  },
});
