import { offerCommands } from '../browser-commands';
import type { OpenOutside } from './types';

// What every system opens: pages, letters, calls and text messages.
const opened = new Set(['http:', 'https:', 'mailto:', 'tel:', 'sms:']);

export const { openAddress, openAppSettings }: OpenOutside = {
  openAddress: async address => {
    const { protocol } = new URL(address, location.href);
    // A browser never tells whether an app took its link; phones reject a link that none takes.
    if (!opened.has(protocol)) throw new Error(`No app opens ${protocol} here`);
    window.open(address, '_blank', 'noopener');
  },
  // Permissions of a page stand beside its address, where no page can lead to.
  openAppSettings: async () => {
    throw new Error('A browser has no settings page for an app');
  },
};

offerCommands({
  /** As if an app for such links were there: `installApp('zoomus')`. */
  installApp: (scheme: string) => opened.add(`${scheme}:`),
});
