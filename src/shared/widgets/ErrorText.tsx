import { StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Props = {
  error?: string | null;
  marginVertical?: number;
  marginTop?: number;
  marginBottom?: number;
};

/** What a form or a list has to complain about. Its margins stay without a complaint. */
export const ErrorText = ({ error, ...margins }: Props) =>
  error ? (
    <Text role="alert" style={[styles.text, margins]}>
      {error}
    </Text>
  ) : (
    <View style={margins} />
  );

const styles = StyleSheet.create({
  text: { ...textStyle('regular', RFFonsize(13), COLORS.ALARM), textAlign: 'center' },
});
