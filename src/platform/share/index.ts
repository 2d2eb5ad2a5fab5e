import { Platform, Share } from 'react-native';
import type { Shared, Sharing } from './types';

export type { Shared } from './types';

const open = async (...what: Parameters<typeof Share.share>): Promise<Shared> => {
  const { action } = await Share.share(...what);
  return action === Share.dismissedAction ? 'cancelled' : 'shared';
};

export const { share, shareFile }: Sharing = {
  share: ({ title, text, address }) => {
    // Android takes a text alone.
    if (Platform.OS === 'ios')
      return open({ title, message: text, url: address }, { subject: title });
    const message = [text, address].filter(Boolean).join('\n');
    return open({ title, message }, { dialogTitle: title });
  },
  shareFile: async (address, title) => {
    if (Platform.OS !== 'ios') throw new Error('Android keeps files itself: use downloads');
    return open({ url: address, title }, { subject: title });
  },
};
