import { NativeModules } from 'react-native';
import type { LinkService } from './types';

export type { LinkParams } from './types';

const SESSION = 5_000;

// Builds without a key lack the native half, and its package fails on import then.
const load = () => {
  if (!NativeModules.RNBranch) return null;
  const { default: branch }: typeof import('react-native-branch') = require('react-native-branch');
  branch.initSessionTtl = SESSION;
  return branch;
};

let loaded: ReturnType<typeof load> | undefined;
const service = () => {
  if (loaded === undefined) loaded = load();
  return loaded;
};

export const {
  subscribeToLinks,
  getLatestReferringParams,
  getFirstReferringParams,
  openLink,
  logOutOfLinks,
}: LinkService = {
  subscribeToLinks: ({ onOpenStart, onOpenComplete }) => {
    const branch = service();
    if (!branch) return () => {};
    // The package may subscribe after it was told to stop.
    let listening = true;
    const stop = branch.subscribe({
      onOpenStart: ({ uri }) => {
        if (listening) onOpenStart(uri ?? '');
      },
      onOpenComplete: ({ error, uri }) => {
        if (listening) onOpenComplete({ error: error ?? undefined, address: uri ?? undefined });
      },
    });
    return () => {
      listening = false;
      stop();
    };
  },
  getLatestReferringParams: async () => (await service()?.getLatestReferringParams()) ?? {},
  getFirstReferringParams: async () => (await service()?.getFirstReferringParams()) ?? {},
  openLink: address => service()?.openURL(address),
  logOutOfLinks: () => {
    try {
      service()?.logout();
    } catch (error) {
      console.warn('The deep-link session could not be ended', error);
    }
  },
};
