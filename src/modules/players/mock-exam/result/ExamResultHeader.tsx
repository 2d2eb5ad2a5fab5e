import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { HeaderTitle } from '@/shared/widgets/HeaderTitle';
import type { MockExamDoneFile } from '@/store/mock-exam/types';
import { HeaderButton } from '../../shared/HeaderButton';

const TITLE = 'Lời giải đáp án';

type RowProps = { name: string; value: number | undefined; color: string };

const Row = ({ name, value, color }: RowProps) => (
  <Text style={styles.row}>
    {name} : <Text style={{ color }}>{value}</Text>
  </Text>
);

type Props = { file: MockExamDoneFile | undefined; onBack: () => void; onMenu: () => void };

export const ExamResultHeader = ({ file, onBack, onMenu }: Props) => {
  const { top } = useSafeAreaInsets();
  const { totalCorrect = 0, totalQuestion = 0, score } = file ?? {};
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.bar}>
        <HeaderButton
          label="Quay lại"
          picture={images.arrow_left}
          tintColor={COLORS.WHITE}
          onPress={onBack}
        />
        <View style={styles.title}>
          <HeaderTitle color={COLORS.WHITE}>{TITLE}</HeaderTitle>
        </View>
        <HeaderButton
          label="Đáp án"
          picture={require('@/asserts/icon/menu_result.png')}
          onPress={onMenu}
        />
      </View>
      <Row name="Số câu đúng" value={totalCorrect} color="#90EA59" />
      <Row name="Số câu sai" value={totalQuestion - totalCorrect} color="#F25656" />
      <Row name="Điểm số" value={score} color="#FDC214" />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { paddingBottom: 10, backgroundColor: COLORS.DARK_BLUE },
  bar: { height: 50, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  title: { flex: 1, alignItems: 'center' },
  row: { paddingHorizontal: 16, paddingVertical: 2, ...textStyle('bold', 14, COLORS.WHITE) },
});
