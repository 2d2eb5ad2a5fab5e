import { Image, StyleSheet, Text } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { CongratulationCard } from './modals/CongratulationCard';
import { StarBoard } from './modals/StarBoard';
import { StatisticsPage } from './modals/StatisticsPage';
import type { FinishModalProps } from './types';

export const FinishModal = (props: FinishModalProps) => {
  const { ref, typeApp, problemId } = props;
  switch (typeApp) {
    case TypeApp.Corvane:
      return <CongratulationCard ref={ref} />;
    case TypeApp.Kids:
    case TypeApp.Tarv:
      return <StarBoard {...props} typeApp={typeApp} />;
    default:
      return (
        <StatisticsPage
          ref={ref}
          problemId={problemId}
          picture={require('./modals/images/icon_try_up.png')}
          buttons={typeApp === TypeApp.Velmora ? ['leave'] : ['leave', 'carryOn']}
        >
          {() => (
            <>
              <Image source={require('./modals/images/icon_warning.png')} />
              <Text style={styles.done}>Bạn đã hoàn thành bài luyện</Text>
            </>
          )}
        </StatisticsPage>
      );
  }
};

const styles = StyleSheet.create({
  done: { textAlign: 'center', ...textStyle('bold', 18, COLORS.DARK_GREEN) },
});
