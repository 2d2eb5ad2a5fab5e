import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonStatus, TypeApp } from '@/shared/constants/playerEnums';
import { Colors, getButtonTheme } from '@/shared/theme/editions';
import { useAppSelector } from '@/store/hooks';
import { OutlineButton } from '../shared/OutlineButton';
import { TimeView, type TimeViewHandle } from '../shared/TimeView';
import { ButtonStudentDoRight } from './footer/ButtonStudentDoRight';
import { KidsResultBanner } from './footer/KidsResultBanner';

export type PracticeFooterProps = {
  /** The countdown over the button; the practice player gives none. */
  ref?: Ref<TimeViewHandle>;
  typeApp: TypeApp;
  /** None until the first question is there. */
  buttonStatus: ButtonStatus | undefined;
  handlePress: () => void;
  /** "LÀM ĐÚNG" says true, "LÀM SAI" false. */
  studentDoRightPress: (isRight: boolean) => void;
  /** Kids: whether the solution is to be shown. */
  onToggleExplain: (isShown: boolean) => void;
  isSending: boolean;
  isLoading: boolean;
  /** The first load is still running: no button, but for the self-marking pair. */
  loading: boolean;
};

/** These mark their own answers in Corvane's colours. */
const OTHER_EDITIONS: TypeApp[] = [TypeApp.Corvane, TypeApp.Kids, TypeApp.Tarv];

export const PracticeFooter = (props: PracticeFooterProps) => {
  const { ref, typeApp, buttonStatus, handlePress, isSending, isLoading } = props;
  const isRight = useAppSelector(state => state.practicePlaying.sendAnswerData?.isAnswer);

  if (buttonStatus === ButtonStatus.StudentDoRight) {
    return (
      <ButtonStudentDoRight
        studentDoRightPress={props.studentDoRightPress}
        loading={isSending}
        colors={OTHER_EDITIONS.includes(typeApp) ? Colors.corvane : Colors.velmora}
      />
    );
  }
  if (props.loading) return null;

  const hasResult = buttonStatus === ButtonStatus.Continue || buttonStatus === ButtonStatus.Finish;
  const button = {
    ...getButtonTheme(buttonStatus as ButtonStatus, typeApp, isRight),
    borderRadius: 20,
    loading: isSending || isLoading,
    onPress: handlePress,
  };
  if (typeApp === TypeApp.Kids && hasResult) {
    return (
      <View>
        <KidsResultBanner onToggleExplain={props.onToggleExplain} button={button} />
        <TimeView ref={ref} />
      </View>
    );
  }
  return (
    <View style={styles.footer}>
      <OutlineButton {...button} />
      <TimeView ref={ref} />
    </View>
  );
};

const styles = StyleSheet.create({ footer: { margin: 10 } });
