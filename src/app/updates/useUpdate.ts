import { useEffect, useRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { checkForUpdate, disallowRestart, type Update } from '@/platform/updates';
import { afterPlayer } from '@/shared/navigation/players';
import { fetchUpdate } from '@/shared/updates';
import type { DownloadProgress } from './progress';

export const UPGRADE_APP_MESSAGE =
  'Phiên bản mới đã sửa các lỗi tồn đọng và tối ưu hóa hiệu suất. Cập nhật ngay để sử dụng ứng dụng mượt mà hơn!';

const BETWEEN_CHECKS = 300_000;

/** How far the update is that the user agreed to; none while there is nothing to show. */
export type UpdateStatus = 'downloading' | 'installed';

export interface UpdateState extends DownloadProgress {
  status?: UpdateStatus;
  /** Known even where the size of the download isn't. */
  fraction: number;
}

const NOTHING: UpdateState = { receivedBytes: 0, totalBytes: 0, fraction: 0 };

/** Looks for updates, offers them, and downloads what the user agrees to. */
export const useUpdate = (): UpdateState => {
  const [state, setState] = useState(NOTHING);
  // An offer that was accepted stands until the app restarts, even if its download failed.
  const isOffered = useRef(false);

  useEffect(() => {
    let lastCheck = Date.now();
    let appState = getAppState();

    const download = async ({ totalBytes }: Update) => {
      setState({ ...NOTHING, status: 'downloading' });
      try {
        await fetchUpdate(fraction =>
          setState({
            status: 'downloading',
            receivedBytes: Math.round(fraction * totalBytes),
            totalBytes,
            fraction,
          }),
        );
        setState(current => ({ ...current, status: 'installed' }));
      } catch {
        setState(NOTHING);
      }
    };

    const check = async () => {
      lastCheck = Date.now();
      disallowRestart();
      const update = await checkForUpdate();
      if (!update || isOffered.current) return;
      isOffered.current = true;
      afterPlayer(() =>
        showAlert('Khắc phục lỗi và cải thiện hiệu suất', UPGRADE_APP_MESSAGE, [
          {
            text: 'Cancel',
            onPress: () => {
              isOffered.current = false;
            },
          },
          { text: 'OK', onPress: () => void download(update) },
        ]),
      );
    };

    // Without an answer the next return to the app asks again.
    const checkQuietly = () => void check().catch(() => undefined);
    checkQuietly();
    return onAppStateChange(next => {
      const returned = appState !== 'active' && next === 'active';
      appState = next;
      if (returned && Date.now() - lastCheck > BETWEEN_CHECKS) checkQuietly();
    });
  }, []);

  return state;
};
