import { accountApi } from '@/store/account/api';
import type { FoundAccount } from '@/store/account/types';

const isFilled = (value: unknown) =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;

/** None means that there is nobody to choose, whatever the reason; null that nothing was said. */
export const searchAccounts = async (phoneNumber: string): Promise<FoundAccount[] | null> => {
  const reply = await accountApi.getSearchAccount({ phoneNumber });
  if (reply === null) return null;
  return Array.isArray(reply) && isFilled(reply[0]) ? reply : [];
};
