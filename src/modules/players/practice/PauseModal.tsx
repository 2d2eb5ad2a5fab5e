import type { Ref } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { ConfirmExit } from './modals/ConfirmExit';
import { FoxPopup } from './modals/FoxPopup';
import { StatisticsPage } from './modals/StatisticsPage';

export type PauseModalHandle = { show(): void };

export type PauseModalProps = {
  ref?: Ref<PauseModalHandle>;
  typeApp: TypeApp;
  problemId: string;
};

const ADVICE = 'Bạn cần cố gắng cho đến khi đạt mốc 100%';

/** The only way out of an unfinished practice. */
export const PauseModal = ({ ref, typeApp, problemId }: PauseModalProps) => {
  switch (typeApp) {
    case TypeApp.Velmora:
      return (
        <StatisticsPage
          ref={ref}
          problemId={problemId}
          title="Tạm dừng"
          picture={require('./modals/images/end_mock_exam.png')}
          hasSkips={false}
          buttons={['carryOn', 'leave']}
        >
          {() => <Text style={styles.text}>{ADVICE}</Text>}
        </StatisticsPage>
      );
    case TypeApp.Corvane:
    case TypeApp.Tarv:
      return <ConfirmExit ref={ref} typeApp={typeApp} />;
    case TypeApp.Kids:
      return <FoxPopup ref={ref} />;
    default:
      return (
        <StatisticsPage
          ref={ref}
          problemId={problemId}
          picture={require('./modals/images/icon_try_up.png')}
          buttons={['leave', 'carryOn']}
        >
          {({ countQuestionComplete = 0 }) => (
            <>
              <Image source={require('./modals/images/icon_warning.png')} />
              <Text style={[styles.text, styles.red]}>
                {`Bạn đã trả lời ${countQuestionComplete} câu hỏi`}
              </Text>
              <Text style={[styles.text, styles.green]}>{ADVICE}</Text>
            </>
          )}
        </StatisticsPage>
      );
  }
};

const styles = StyleSheet.create({
  text: { textAlign: 'center', ...textStyle('regular', 16, COLORS.TEXT_SOFT) },
  red: { ...textStyle('bold'), color: COLORS.RED },
  green: { color: COLORS.DARK_GREEN },
});
