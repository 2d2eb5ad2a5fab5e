import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TimeStatus, TypeApp } from '@/shared/constants/playerEnums';
import { Icon } from '@/shared/widgets/Icon';

export type PracticeHeaderProps = {
  typeApp: TypeApp;
  /** Closes the page's keyboard, or opens the pause modal. */
  goBack: () => void;
  /** The first load is still running: counters and progress show 0. */
  loading: boolean;
  /** The practice's name. */
  title: string | undefined;
  /** The clock of the question runs from each `Start` to the next `Stop`. */
  timeStatus: TimeStatus;
};

export const PracticeHeader = ({ goBack, title }: PracticeHeaderProps) => (
  <View style={[styles.row, { paddingTop: useSafeAreaInsets().top + 10 }]}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <Pressable role="button" aria-label="Tạm dừng" hitSlop={12} onPress={goBack}>
      <Icon name="pause" size={22} color="#fff" />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 12, backgroundColor: '#2B4182' },
  title: { flex: 1, color: '#fff', fontWeight: '700' },
});
