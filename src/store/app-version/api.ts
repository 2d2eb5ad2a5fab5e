import { appVersionName, platformName } from '@/platform/device-info';
import { APP_STORE, PLAY_STORE } from '@/shared/settings';
import { address } from '../http/address';
import { fetchTimeout } from '../http/transports';

const APP_ID = 'vn.velmora.app';

interface StoreVersion {
  currentVersion: string;
  latestVersion: string;
  /** The store holds a newer version than the installed one. */
  isNeeded: boolean;
  /** The app's page in the store. */
  storeUrl: string;
}

type InStore = Pick<StoreVersion, 'latestVersion' | 'storeUrl'>;

const read = async (url: string): Promise<string> => {
  const response = await fetchTimeout(url);
  if (response.status !== 200) throw new Error(`Error with status ${response.status}`);
  return response.text();
};

const inStore: Record<typeof platformName, () => Promise<InStore>> = {
  ios: async () => {
    const text = await read(address`${APP_STORE}lookup?bundleId=${APP_ID}&country=vn`);
    const [found] = JSON.parse(text).results;
    return { latestVersion: found.version, storeUrl: found.trackViewUrl };
  },
  android: async () => {
    const storeUrl = address`${PLAY_STORE}store/apps/details?id=${APP_ID}&gl=vn`;
    const [, latestVersion] = /\[\[\["(\d+(?:\.\d+)*)"\]\]/.exec(await read(storeUrl)) ?? [];
    if (!latestVersion) throw new Error('Chưa kiểm tra được phiên bản mới');
    return { latestVersion, storeUrl };
  },
};

/** Compares number by number: 1.10 is newer than 1.9. */
export const isNewer = (version: string, than: string): boolean => {
  const left = version.split('.').map(Number);
  const right = than.split('.').map(Number);
  for (let part = 0; part < Math.max(left.length, right.length); part += 1) {
    const difference = (left[part] ?? 0) - (right[part] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
};

const askStore = async (): Promise<StoreVersion> => {
  const { latestVersion, storeUrl } = await inStore[platformName]();
  return {
    currentVersion: appVersionName,
    latestVersion,
    isNeeded: isNewer(latestVersion, appVersionName),
    storeUrl,
  };
};

let underWay: Promise<StoreVersion> | undefined;

/** Several ask as the app starts, and the store's page is large: they share one request. */
export const checkStoreVersion = (): Promise<StoreVersion> => {
  underWay ??= askStore().finally(() => {
    underWay = undefined;
  });
  return underWay;
};
