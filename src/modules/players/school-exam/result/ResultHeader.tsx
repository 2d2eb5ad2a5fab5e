import { StyleSheet, Text } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { useAppSelector } from '@/store/hooks';
import { HeaderTitles } from '../../homework/questions/AssigmentHeader';
import { HeaderBand, HeaderPill } from '../../shared/HeaderBand';

type Props = {
  typeApp: TypeApp;
  title: string | undefined;
  /** Absent until the test is marked. */
  score: number | null | undefined;
};

export const ResultHeader = ({ typeApp, title = '', score }: Props) => {
  const navigation = useScreenNavigation();
  const userName = useAppSelector(state => state.user.userJwt?.userName) ?? '';
  const goBack = () => navigation.goBack();
  if (typeApp === TypeApp.Kids) {
    return (
      <HeaderBand typeApp={typeApp} goBack={goBack}>
        <HeaderTitles title={title} userName={userName} color={COLORS.WHITE} />
        {score != null && <HeaderPill text={`${score} điểm`} />}
      </HeaderBand>
    );
  }
  if (typeApp !== TypeApp.Velmora) return null;
  return (
    <HeaderBand typeApp={typeApp} goBack={goBack}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title || 'Kết quả bài thi'}
      </Text>
      {score != null && <HeaderPill text={`Điểm số: ${score}`} color={COLORS.FADE_BLUE} />}
    </HeaderBand>
  );
};

const styles = StyleSheet.create({ title: { flex: 1, ...textStyle('bold', 16, COLORS.WHITE) } });
