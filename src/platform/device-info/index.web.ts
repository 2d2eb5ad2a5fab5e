import release from './release.json';
import type { DeviceInfo } from './types';

const DEVICE_ID = 'deviceId';
const TABLET_SHORT_SIDE = 600;
/** No phone has it. The window of a computer may be low. */
const TABLET_LONG_SIDE = 1_000;

let deviceId: string | undefined;

const readDeviceId = () => {
  const fresh = crypto.randomUUID?.() ?? `${Date.now()}-${Math.random().toString(36).slice(2)}`;
  try {
    const kept = localStorage.getItem(DEVICE_ID);
    if (!kept) localStorage.setItem(DEVICE_ID, fresh);
    return kept || fresh;
  } catch {
    // Forbidden or full storage: the same id until the page is left.
    return fresh;
  }
};

export const {
  platformName,
  isBrowser,
  isPad,
  isTablet,
  hasMouse,
  getDeviceId,
  appVersionName,
  appBuildNumber,
  systemVersion,
}: DeviceInfo = {
  // `?os=ios` in the address shows what an iPhone would.
  platformName: new URLSearchParams(location.search).get('os') === 'ios' ? 'ios' : 'android',
  isBrowser: true,
  isPad: false,
  isTablet: () => {
    const { innerWidth: width, innerHeight: height } = window;
    return (
      Math.min(width, height) >= TABLET_SHORT_SIDE || Math.max(width, height) >= TABLET_LONG_SIDE
    );
  },
  // Node, which builds question pages for tests, has none.
  hasMouse: globalThis.matchMedia?.('(hover: hover) and (pointer: fine)').matches ?? false,
  getDeviceId: async () => {
    deviceId ??= readDeviceId();
    return deviceId;
  },
  appVersionName: release.versionName,
  appBuildNumber: String(release.buildNumber),
  systemVersion: /(?:Chrome|Firefox|Version)\/([\d.]+)/.exec(navigator.userAgent)?.[1] ?? '0',
};
