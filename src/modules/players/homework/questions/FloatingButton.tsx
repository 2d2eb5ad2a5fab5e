import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { showAlert } from '@/platform/alert';
import { TypeApp } from '@/shared/constants/playerEnums';
import { askingScreen } from '@/shared/navigation/players';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { assigmentResultApi } from '@/store/assigment-result/api';

type Props = { assignId: string; typeApp: TypeApp };

/** Asks the teacher to mark the homework again. */
export const FloatingButton = ({ assignId, typeApp }: Props) => {
  const [isBusy, setBusy] = useState(false);

  const send = async () => {
    setBusy(true);
    const { tell } = askingScreen();
    try {
      await assigmentResultApi.retryCheckPointAssigment({ assignId });
      tell(() => showAlert('Thông báo', 'Đã gửi yêu cầu chấm lại!', [{ text: 'Đồng ý' }]));
    } catch {
      // The button comes back for another try.
    }
    setBusy(false);
  };
  const ask = () =>
    showAlert('Thông báo', 'Bạn có muốn gửi yêu cầu chấm lại bài này!', [
      { text: 'Hủy', style: 'cancel' },
      { text: 'Đồng ý', onPress: () => void send() },
    ]);

  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={ask}
      style={({ pressed }) => [
        styles.button,
        typeApp !== TypeApp.Velmora && styles.light,
        pressed && styles.pressed,
      ]}
    >
      <Text style={styles.label}>{isBusy ? '...' : 'Y/c Chấm lại'}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 14,
    bottom: 14,
    zIndex: 1,
    minWidth: 110,
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 11,
    borderRadius: 22,
    backgroundColor: COLORS.DARK_BLUE,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  light: { backgroundColor: COLORS.KIDS_SKY },
  pressed: { opacity: 0.8 },
  label: textStyle('bold', 14, COLORS.WHITE),
});
