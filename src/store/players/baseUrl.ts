import { API_BASE } from '@/shared/settings';

/** The players' calls go to the main services. */
export const BASE_URL_MODULE = API_BASE;
