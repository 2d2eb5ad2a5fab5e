import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Props = {
  title?: string;
  desc?: string;
  /** A link at the right end. */
  textRight?: string;
  onMore?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The title row of a section. */
export const PanelHeader = ({ title, desc, textRight, onMore, containerStyle }: Props) => {
  const colors = useColors();
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={styles.texts}>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        {desc ? <Text style={[styles.text, { color: colors.textDescription }]}>{desc}</Text> : null}
      </View>
      {textRight ? (
        <Pressable role="link" hitSlop={12} onPress={onMore}>
          <Text style={[styles.text, { color: colors.text }]}>{textRight}</Text>
        </Pressable>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 25,
    paddingHorizontal: 15,
  },
  texts: { flexShrink: 1 },
  title: textStyle('bold', RFFonsize(14)),
  text: textStyle('regular', RFFonsize(14)),
});
