import { webAddress } from '@/shared/webAddress';

const LINK = /^(https?:\/\/)?([a-z0-9-]+\.)+[a-z]{2,}(\/\S*)?(\?.*)?$/i;

export const isLink = (text: string): boolean => LINK.test(text);

/** What to open for a link as pupils type it: it may lack its beginning, and may be no link at all. */
export const openable = (text: string): string => webAddress(text) ?? `https://${text.trim()}`;
