/** What the player shows of its test while it rests, and when the time is over. */
import { useState } from 'react';
import { Image, Text, View } from 'react-native';
import { PanelTitle } from '@/components/common/mock-exam/PanelTitle';
import { panelStyles } from '@/components/common/mock-exam/panel';
import { AppConst } from '@/shared/constants/appConst';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';

export const TOO_EARLY = 'Bạn phải làm hết 1/3 thời gian mới được phép nộp bài !';

type TimeUpProps = {
  isSubmitting?: boolean;
  /** Hands the test in. */
  onSubmit: () => void;
};

export const MockExamTimeUpPanel = ({ isSubmitting, onSubmit }: TimeUpProps) => {
  const colors = useColors();
  return (
    <>
      <Image source={images.image_competition} style={panelStyles.picture} />
      <Text role="heading" style={[panelStyles.text, { color: colors.text }]}>
        {AppConst.txtLabelNote5}
      </Text>
      <View style={panelStyles.buttons}>
        <ButtonSquare
          title="Nộp bài"
          isLoading={isSubmitting}
          onPress={onSubmit}
          containerStyle={panelStyles.button}
        />
      </View>
    </>
  );
};

type PauseProps = TimeUpProps & {
  title?: string;
  /** A third of the time isn't over yet. */
  isTooEarly: boolean;
  onLeave: () => void;
  onClose: () => void;
};

export const MockExamPausePanel = (props: PauseProps) => {
  const { title, isTooEarly, isSubmitting, onSubmit, onLeave, onClose } = props;
  const colors = useColors();
  const [step, setStep] = useState<'confirm' | 'leave' | 'warning'>('confirm');

  const close = (
    <ButtonSquare
      title="Đóng"
      onPress={onClose}
      containerStyle={[panelStyles.button, panelStyles.leave]}
    />
  );
  const steps = {
    confirm: (
      <>
        <Text style={[panelStyles.text, { color: colors.text }]}>{AppConst.txtLabelNote9}</Text>
        <View style={panelStyles.buttons}>
          <ButtonSquare
            title="Nộp bài"
            isLoading={isSubmitting}
            onPress={() => (isTooEarly ? setStep('warning') : onSubmit())}
            containerStyle={panelStyles.button}
          />
          <ButtonSquare
            title="Rời khỏi"
            disabled={isSubmitting}
            onPress={() => setStep('leave')}
            containerStyle={[panelStyles.button, panelStyles.leave]}
          />
        </View>
      </>
    ),
    leave: (
      <ZoomAnim>
        <Text style={[panelStyles.text, { color: colors.text }]}>{AppConst.txtLabelNote7}</Text>
        <View style={panelStyles.buttons}>
          <ButtonSquare title="Thoát" onPress={onLeave} containerStyle={panelStyles.button} />
          {close}
        </View>
      </ZoomAnim>
    ),
    warning: (
      <ZoomAnim>
        <Text style={[panelStyles.text, { color: COLORS.RED }]}>{TOO_EARLY}</Text>
        <View style={panelStyles.buttons}>{close}</View>
      </ZoomAnim>
    ),
  };
  return (
    <>
      <PanelTitle title={title} onClose={onClose} />
      <Image source={images.image_competition} style={panelStyles.picture} />
      {steps[step]}
    </>
  );
};
