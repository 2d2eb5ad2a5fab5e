import { StyleSheet, Text } from 'react-native';
import { AppConst } from '@/shared/constants/appConst';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { ResultStatRow } from '@/shared/widgets/ResultStatRow';
import { MockExamPromoBanner } from './MockExamPromoBanner';
import { PanelFrame } from './PanelFrame';
import { floorOf, MockExamStatus, type PanelProps, panelStyles } from './panel';

/** A test that is to be begun or gone on with. */
export const MockExamStartPanel = ({ info, isStarting, onStart, onClose }: PanelProps) => {
  const colors = useColors();
  const { title, status, totalQuestion, duration } = info;
  return (
    <PanelFrame
      buttons={
        <>
          <ButtonSquare
            title={status === MockExamStatus.toDo ? 'Bắt đầu' : 'Tiếp tục'}
            isLoading={isStarting}
            onPress={onStart}
            containerStyle={panelStyles.button}
          />
          <ButtonSquare
            title="Đóng"
            onPress={onClose}
            containerStyle={[panelStyles.button, panelStyles.leave]}
          />
        </>
      }
    >
      <MockExamPromoBanner />
      <Text role="heading" numberOfLines={2} style={[panelStyles.title, { color: colors.text }]}>
        {title}
      </Text>
      <Text style={[styles.advice, { color: colors.text }]}>
        {AppConst.text_description_noncomplate}
      </Text>
      <ResultStatRow type="Total" number={totalQuestion} />
      <ResultStatRow type="Time" number={floorOf(duration)} />
    </PanelFrame>
  );
};

const styles = StyleSheet.create({
  advice: {
    ...textStyle('regular', RFFonsize(13)),
    marginVertical: 10,
    fontStyle: 'italic',
    textAlign: 'center',
  },
});
