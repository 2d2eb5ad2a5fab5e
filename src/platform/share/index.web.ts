import { writeClipboard } from '../clipboard';
import { keepFile } from '../documents';
import type { Shared, Sharing } from './types';

export type { Shared } from './types';

const open = async (data: ShareData, instead: () => Promise<unknown>): Promise<Shared> => {
  if (!navigator.canShare?.(data)) {
    await instead();
    return 'kept';
  }
  try {
    await navigator.share(data);
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'cancelled';
    throw error;
  }
};

export const { share, shareFile }: Sharing = {
  share: ({ title, text, address }) =>
    open({ title, text, url: address }, () =>
      writeClipboard([text, address].filter(Boolean).join('\n')),
    ),
  shareFile: async (address, title) => {
    const name = decodeURIComponent(address.split('/').at(-1) ?? '');
    const bytes = await (await fetch(address)).blob();
    const files = [new File([bytes], name, { type: bytes.type })];
    return open({ files, title }, () => keepFile(address, name));
  },
};
