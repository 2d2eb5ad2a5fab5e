import { showAlert } from '../alert';
import { offerCommands } from '../browser-commands';
import type { OpenOutside } from './types';

// What every system opens: pages, letters, calls and text messages.
const opened = new Set(['http:', 'https:', 'mailto:', 'tel:', 'sms:']);

/** Browsers may block a tab that opens long after the tap, Safari after any reply. */
const openTab = (address: string) => {
  // With "noopener" the browser wouldn't tell.
  const tab = window.open(address, '_blank');
  if (tab) tab.opener = null;
  else {
    showAlert('Mở trang trong tab mới?', 'Bạn hãy nhấn "Mở" để xem trang này.', [
      { text: 'Đóng', style: 'cancel' },
      { text: 'Mở', onPress: () => openTab(address) },
    ]);
  }
};

export const { openAddress, openAppSettings }: OpenOutside = {
  openAddress: async address => {
    const { protocol } = new URL(address, location.href);
    // A browser never tells whether an app took its link; phones reject a link that none takes.
    if (!opened.has(protocol)) throw new Error(`No app opens ${protocol} here`);
    if (/^https?:$/.test(protocol)) openTab(address);
    else window.open(address, '_blank', 'noopener');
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
