import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ButtonStatus, TypeApp } from '@/shared/constants/playerEnums';
import { getButtonTheme } from '@/shared/theme/editions';
import { OutlineButton } from '../shared/OutlineButton';
import { TimeView, type TimeViewHandle } from '../shared/TimeView';

export type TestFooterProps = {
  /** The countdown over the button. */
  ref?: Ref<TimeViewHandle>;
  typeApp: TypeApp;
  /** The first load is still running: no button. */
  loading: boolean;
  handlePress: () => void;
  /** None until the question may be answered. */
  buttonStatus: ButtonStatus | undefined;
  isSending: boolean;
  isLoading: boolean;
};

/** They have a look of their own, and no button while it has no meaning. */
const OWN_LOOK: TypeApp[] = [TypeApp.Corvane, TypeApp.Kids];

export const TestFooter = (props: TestFooterProps) => {
  const { ref, typeApp, loading, handlePress, buttonStatus, isSending, isLoading } = props;
  if (loading) return null;
  const hasOwnLook = OWN_LOOK.includes(typeApp);
  const theme = getButtonTheme(
    buttonStatus as ButtonStatus,
    hasOwnLook ? typeApp : TypeApp.Velmora,
  );
  return (
    <View style={styles.footer}>
      {(buttonStatus !== undefined || !hasOwnLook) && (
        <OutlineButton
          {...theme}
          borderRadius={20}
          loading={isSending || isLoading}
          onPress={handlePress}
        />
      )}
      <TimeView ref={ref} />
    </View>
  );
};

const styles = StyleSheet.create({ footer: { margin: 10, height: 40 } });
