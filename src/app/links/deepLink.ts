import { linkPieces, linkTexts } from '@/components/qr-code/linkPieces';
import type { DeepLinkInfo } from '@/components/qr-code/types';
import { platformName, systemVersion } from '@/platform/device-info';
import {
  getFirstReferringParams,
  getLatestReferringParams,
  type LinkParams,
  openLink,
} from '@/platform/links';
import { delay } from '@/shared/time';
import { getDataBranchUrlInfo, type LinkData } from '@/store/deep-link/api';

const isClicked = (params: LinkParams) => params['+clicked_branch_link'] === true;
const isEmpty = (params: LinkParams) => Object.keys(params).length === 0;
const readParams = async () =>
  [await getLatestReferringParams(), await getFirstReferringParams()] as const;

/** Nothing where the record names no address of the web. */
export const toDeepLinkInfo = (link: LinkData): DeepLinkInfo | undefined => {
  const { canonical, desktop, fallback, title } = linkTexts(link);
  const url = canonical || desktop || fallback;
  const data = url ? linkPieces(url) : undefined;
  return data && { url, data, marketing_title: title };
};

/**
 * Reads what an opened link points to and shows it, or keeps it until it may. The service may
 * report one open several times: the link shows once.
 */
export const createDeepLinks = (mayShow: () => boolean, show: (info: DeepLinkInfo) => void) => {
  let opening = '';
  let openedAgain = '';
  let hasOpened = false;
  let offered = '';
  let held: DeepLinkInfo | undefined;

  const offer = (link: LinkData) => {
    const info = toDeepLinkInfo(link);
    if (!info?.url || info.url === offered) return;
    offered = info.url;
    held = mayShow() ? undefined : info;
    if (!held) show(info);
  };

  const readReferringParams = async (): Promise<LinkParams> => {
    let [latest, first] = await readParams();
    // An address that isn't the service's own never becomes a clicked link: one more try is enough.
    if (!isClicked(latest) && !isClicked(first) && opening && opening !== openedAgain) {
      openedAgain = opening;
      openLink(opening);
      await delay(1_500);
      [latest, first] = await readParams();
    }
    opening = '';
    return isEmpty(latest) ? first : latest;
  };

  return {
    onOpenStart: async (address: string) => {
      opening = address;
      offered = '';
      const looksUp = Number.parseInt(systemVersion, 10) >= 15 || !hasOpened;
      if (platformName !== 'ios' || !address || !looksUp) return;
      const { data } = await getDataBranchUrlInfo(address).catch(() => ({ data: undefined }));
      if (data) offer(data);
    },
    onOpenComplete: async ({ error, address }: { error?: string; address?: string }) => {
      if (error) {
        opening = '';
        return;
      }
      hasOpened = true;
      if (!address) return;
      const params = await readReferringParams().catch(() => ({}));
      if (isClicked(params)) offer(params);
    },
    showHeld: () => {
      const info = held;
      held = undefined;
      if (info) show(info);
    },
  };
};
