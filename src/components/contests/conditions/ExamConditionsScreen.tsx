import { CommonActions } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type CheckResult, speedCheck, versionCheck } from '@/components/common/conditions/checks';
import { showAlert } from '@/platform/alert';
import { STATUS } from '@/shared/constants/enums';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { restartWithUpdate } from '@/shared/updates';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { ConditionRow } from '@/shared/widgets/ConditionRow';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { useConditions } from './useConditions';

const RESTART =
  'Kiểm tra build number thành công, bạn hãy khởi động lại app để tiếp tục tham gia cuộc thi';

const stateOf = (result: CheckResult | undefined) => {
  if (!result) return 'checking';
  return result.isPassed ? 'passed' : 'failed';
};

/** Whether this phone can take part in a contest; only then it goes on to where the route says. */
export const ExamConditionsScreen = ({ navigation, route }: ScreenProps<'Conditions'>) => {
  const { top, bottom } = useSafeAreaInsets();
  const { speed, version, update, updateApp, isReady } = useConditions();

  const goOn = () => {
    if (update.status === STATUS.instaled) {
      return showAlert('', RESTART, [
        { text: 'Cancel', style: 'cancel' },
        { text: 'OK', onPress: () => void restartWithUpdate().catch(() => undefined) },
      ]);
    }
    const { params } = route;
    if (params?.screenName) navigation.dispatch(CommonActions.navigate(params.screenName, params));
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBack title="Điều kiện dự thi" color={COLORS.WHITE} navigation={navigation} />
      <ScrollView
        style={styles.body}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        <ConditionRow
          state={stateOf(speed)}
          text={speedCheck.text}
          value={speed ? speed.value : '0.00 Mbs'}
        />
        <ConditionRow
          state={stateOf(version)}
          text={versionCheck.text}
          value={version?.value}
          action={version?.action}
        />
        {update.status === STATUS.downloadPackage && (
          <ConditionRow
            state="checking"
            text="Đang cập nhật..."
            value={`${Math.ceil(update.fraction * 100)}%`}
          />
        )}
        {update.status === STATUS.unknownError && (
          <ConditionRow
            state="failed"
            text="Cập nhật ứng dụng"
            action={{ title: 'Cập nhật', onPress: updateApp }}
          />
        )}
        <ButtonSquare
          title="Tiếp tục"
          disabled={!isReady}
          onPress={goOn}
          containerStyle={[
            styles.button,
            { backgroundColor: isReady ? COLORS.GREEN : COLORS._C4C4C4 },
          ]}
        />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { backgroundColor: COLORS.WHITE },
  content: { paddingTop: 30, paddingHorizontal: 20 },
  button: { marginTop: 40 },
});
