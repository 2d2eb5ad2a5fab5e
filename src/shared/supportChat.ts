import { openAddress } from '@/platform/open-outside';
import { SUPPORT_CHAT } from '@/shared/settings';

export const openChatMessenger = (): void => {
  openAddress(SUPPORT_CHAT).catch(() => {});
};
