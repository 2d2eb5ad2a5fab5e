import { useCallback, useEffect, useRef } from 'react';
import { showAlert } from '@/platform/alert';
import { openAppSettings } from '@/platform/open-outside';
import { useScreenNavigation } from '@/shared/navigation/screen';

/** Sends the pupil to the settings, where alone a refused microphone can be allowed again. */
export const useMicrophonePrompt = () => {
  const navigation = useScreenNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    /** Goes there by itself after this many milliseconds. */
    (delay: number) => {
      const wait = () => clearTimeout(timer.current);
      const goToSettings = () => {
        wait();
        // The alert outlives the player: pressed later, it must not close another screen.
        if (navigation.isFocused()) navigation.goBack();
        openAppSettings().catch(() => undefined);
      };
      wait();
      timer.current = setTimeout(goToSettings, delay);
      showAlert('Thông báo', 'Yêu cầu cấp quyền truy cập micro!', [
        { text: 'Huỷ', style: 'cancel', onPress: wait },
        { text: 'Đi đến cài đặt', onPress: goToSettings },
      ]);
    },
    [navigation],
  );
};
