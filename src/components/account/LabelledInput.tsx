import type { ComponentProps } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { FieldLabel } from './FieldLabel';

type Props = Omit<ComponentProps<typeof TextInput>, 'style'> & {
  label: string;
  isLockfile?: boolean;
  /** A frame in place of the line under the text. */
  isFramed?: boolean;
  /** What is wrong with it, as `useForm` tells. */
  error?: string;
};

/** A field of the account's forms. What it doesn't know goes to the text input, a `ref` included. */
export const LabelledInput = ({ label, isLockfile, isFramed, error = '', ...input }: Props) => {
  const colors = useColors();
  return (
    <View style={styles.whole}>
      <FieldLabel label={label} isLockfile={isLockfile} isStrong={isFramed} />
      <View style={[styles.row, isFramed ? styles.frame : styles.line]}>
        <TextInput
          aria-label={label}
          autoCorrect={false}
          autoComplete="off"
          autoCapitalize="none"
          placeholderTextColor={colors.placeholder}
          style={[styles.input, { color: colors.text }]}
          {...input}
        />
      </View>
      {error !== '' && (
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { marginVertical: 5 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center' },
  line: { borderBottomWidth: 1, borderColor: COLORS._C4C4C4 },
  frame: { borderWidth: 1, borderRadius: 5, borderColor: COLORS.DARK_BLUE, paddingHorizontal: 10 },
  input: { flex: 1, height: '100%', padding: 0, ...textStyle('regular', RFFonsize(16)) },
  error: { marginTop: 4, ...textStyle('regular', RFFonsize(12), COLORS.ALARM) },
});
