import type { OpenOutside } from './types';

export const { openAddress, openAppSettings }: OpenOutside = {
  openAddress: async address => {
    window.open(address, '_blank', 'noopener');
  },
  // Permissions of a page stand beside its address, where no page can lead to.
  openAppSettings: async () => {
    throw new Error('A browser has no settings page for an app');
  },
};
