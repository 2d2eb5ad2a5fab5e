import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { timed } from '../http/endpoints';
import type { ContentMediaRecord } from './types';

export const contentMediaApi = {
  getContentMedia: timed<{ id: string }, ContentMediaRecord>({
    url: ({ id }) => address`${API_BASE}api/content-media/${id}`,
    only200: true,
  }),
};
