import { StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';

type Props = { label: string; isLockfile?: boolean; isStrong?: boolean };

export const FieldLabel = ({ label, isLockfile, isStrong }: Props) => {
  const strong = [styles.strong, { color: useColors().text }];
  return (
    <View style={styles.row}>
      <Text style={isStrong ? strong : styles.label}>{label}</Text>
      {isLockfile && <Icon name="lock" size={16} color={COLORS._828282} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 },
  label: textStyle('regular', RFFonsize(15), COLORS._828282),
  strong: textStyle('bold', RFFonsize(15)),
});
