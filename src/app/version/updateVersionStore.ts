import { showAlert } from '@/platform/alert';
import { openAddress } from '@/platform/open-outside';
import { afterPlayer } from '@/shared/navigation/players';
import { checkStoreVersion } from '@/store/app-version/api';

/** Tells the user once a start that the store holds a newer app. Never throws. */
export const updateVersionStore = async (): Promise<void> => {
  try {
    const { isNeeded, storeUrl } = await checkStoreVersion();
    if (!isNeeded) return;
    afterPlayer(() =>
      showAlert(
        'Cập nhật ứng dụng',
        'Đã có phiên bản mới trên cửa hàng ứng dụng. Hãy cập nhật để sử dụng các tính năng mới và cải thiện trải nghiệm.',
        [{ text: 'Cập nhật', onPress: () => void openAddress(storeUrl).catch(() => undefined) }],
      ),
    );
  } catch {
    // The next start asks again.
  }
};
