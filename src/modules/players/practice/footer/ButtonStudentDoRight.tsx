/*
 * Draws two buttons side by side with which pupils mark their own answer, and reports the choice
 * as a boolean through one callback.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import type { ColorScheme } from '@/shared/theme/editions';
import { OutlineButton } from '../../shared/OutlineButton';

type Props = {
  /** "LÀM ĐÚNG" says true, "LÀM SAI" false. */
  studentDoRightPress: (isRight: boolean) => void;
  /**
   * Goes to both buttons, so neither is ready while a mark is being sent.
   */
  loading: boolean;
  colors: ColorScheme;
};

/** Pupils judge their own answer by the model one. */
export const ButtonStudentDoRight = ({ studentDoRightPress, loading, colors }: Props) => {
  // Two widths of 44% leave 12% of the row, which space-evenly splits into three gaps of 4%. The
  // const assertion keeps '44%' a literal type.
  const button = {
    loading,
    color: COLORS.WHITE,
    width: '44%',
    borderWidth: 0,
    borderRadius: 20,
  } as const;
  return (
    <View style={styles.row}>
      <OutlineButton
        {...button}
        title="LÀM ĐÚNG"
        backgroundColor={colors.colorSuccess}
        onPress={() => studentDoRightPress(true)}
      />
      <OutlineButton
        {...button}
        title="LÀM SAI"
        backgroundColor={colors.colorDanger}
        onPress={() => studentDoRightPress(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 10 },
});
