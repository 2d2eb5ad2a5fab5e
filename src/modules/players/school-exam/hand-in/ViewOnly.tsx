import { StyleSheet, Text } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { isViewOnly } from '../../../question-page';

/** Tells that a test can only be looked at. */
export const ViewOnly = ({ typeMarking }: { typeMarking: number | undefined }) =>
  isViewOnly(typeMarking) && (
    <Text role="note" style={styles.banner}>
      <Text style={styles.strong}>Chú ý</Text>, đây là bài thi chỉ xem đề, học sinh không thực hiện
      làm bài trên hệ thống
    </Text>
  );

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: 14,
    paddingVertical: 10,
    backgroundColor: COLORS.FILL_NOTICE,
    ...textStyle('regular', 14, COLORS.TEXT),
  },
  strong: textStyle('bold', 14),
});
