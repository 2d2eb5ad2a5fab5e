import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonStatus, type TypeApp } from '@/shared/constants/playerEnums';
import { getButtonTheme } from '@/shared/theme/editions';
import { OutlineButton } from '../shared/OutlineButton';
import type { TimeViewHandle } from '../shared/TimeView';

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

export const PracticeFooter = ({
  typeApp,
  buttonStatus,
  handlePress,
  studentDoRightPress,
  isSending,
  isLoading,
  loading,
}: PracticeFooterProps) => {
  if (buttonStatus === ButtonStatus.StudentDoRight) {
    return (
      <View style={styles.row}>
        <OutlineButton
          title="LÀM ĐÚNG"
          loading={isSending}
          onPress={() => studentDoRightPress(true)}
        />
        <OutlineButton
          title="LÀM SAI"
          loading={isSending}
          onPress={() => studentDoRightPress(false)}
        />
      </View>
    );
  }
  if (loading) return null;
  const theme = getButtonTheme(buttonStatus as ButtonStatus, typeApp);
  return (
    <View style={styles.footer}>
      <OutlineButton
        {...theme}
        borderRadius={20}
        loading={isSending || isLoading}
        onPress={handlePress}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { padding: 10 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', padding: 10 },
});
