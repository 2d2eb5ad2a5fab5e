import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Props = {
  labels: readonly string[];
  /** Place of the chosen one. */
  chosen: number;
  onChoose: (place: number) => void;
  /** Of the line under the chosen one. */
  lineStyle?: StyleProp<ViewStyle>;
};

/** Which part of a list of school work is shown. */
export const FilterTabs = ({ labels, chosen, onChoose, lineStyle }: Props) => (
  <View style={styles.bar}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} role="tablist">
      {labels.map((label, place) => (
        <Pressable
          key={label}
          role="tab"
          aria-selected={place === chosen}
          onPress={() => onChoose(place)}
          style={styles.tab}
        >
          <Text style={styles.label}>{label}</Text>
          <View style={[styles.line, lineStyle, place !== chosen && styles.other]} />
        </Pressable>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.DARK_BLUE },
  tab: { height: 40, justifyContent: 'flex-end' },
  label: {
    ...textStyle('bold', RFFonsize(13), COLORS.WHITE),
    paddingHorizontal: 14,
    paddingBottom: 6,
  },
  line: { height: 5, backgroundColor: '#FDC214' },
  other: { opacity: 0 },
});
