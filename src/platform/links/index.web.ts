import { offerCommands } from '../browser-commands';
import type { LinkListener, LinkParams, LinkService } from './types';

export type { LinkParams } from './types';

const listeners = new Set<LinkListener>();
let latest: LinkParams = {};

const open = (address: string) => {
  for (const { onOpenStart, onOpenComplete } of listeners) {
    onOpenStart(address);
    onOpenComplete({ address });
  }
};

export const {
  subscribeToLinks,
  getLatestReferringParams,
  getFirstReferringParams,
  openLink,
  logOutOfLinks,
}: LinkService = {
  subscribeToLinks: listener => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  getLatestReferringParams: async () => latest,
  getFirstReferringParams: async () => ({}),
  openLink: open,
  logOutOfLinks: () => {
    latest = {};
  },
};

offerCommands({
  openLink: (address: string, title?: string) => {
    latest = {
      '+clicked_branch_link': true,
      $canonical_url: address,
      $marketing_title: title,
    };
    open(address);
  },
});
