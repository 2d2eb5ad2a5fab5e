/** What every exam and contest asks of a phone. `ConditionRow` shows the outcome. */
import { openAddress } from '@/platform/open-outside';
import { measureConnectionSpeed } from '@/shared/files';
import { checkStoreVersion } from '@/store/app-version/api';

export interface CheckResult {
  isPassed: boolean;
  /** Follows the row's text. */
  value?: string;
  action?: { title: string; onPress: () => void };
}

export const versionCheck = {
  text: 'Phiên bản app mới nhất',
  run: async (): Promise<CheckResult> => {
    // A store that can't be asked keeps nobody from an exam.
    const found = await checkStoreVersion().catch(() => undefined);
    if (!found) return { isPassed: true };
    const { isNeeded, latestVersion: value, storeUrl } = found;
    if (!isNeeded) return { isPassed: true, value };
    const onPress = () => void openAddress(storeUrl).catch(() => undefined);
    return { isPassed: false, value, action: { title: 'Cập nhật', onPress } };
  },
};

const speed = (given = 0, metric = 'MBps') => `${given.toFixed(2)} ${metric}`;

export const speedCheck = {
  text: 'Tốc độ kết nối Internet',
  /** Stands there while the check runs. */
  value: speed(),
  run: async (): Promise<CheckResult> => {
    const found = await measureConnectionSpeed().catch(() => undefined);
    return { isPassed: (found?.speed ?? 0) > 0, value: speed(found?.speed, found?.metric) };
  },
};
