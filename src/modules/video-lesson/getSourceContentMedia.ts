import type { WebViewSource } from '@/platform/web-view';
import { documentAddress, linkAddress } from '@/shared/webAddress';
import { type ContentMediaRecord, MediaTypeContent } from '@/store/content-media/types';
import { renderContentMediaHtml } from './renderContentMediaHtml';

const addressOf = ({ typeContent, url, urlStream }: ContentMediaRecord): string | undefined => {
  const file = linkAddress(url);
  if (typeContent === MediaTypeContent.H5P) return linkAddress(urlStream) ?? file;
  return typeContent === MediaTypeContent.Document && file ? documentAddress(file) : undefined;
};

/** What the web view of a media lesson shows. Videos of outside services have players of their own. */
export const getSourceContentMedia = (media: ContentMediaRecord): WebViewSource => {
  const uri = addressOf(media);
  return uri ? { uri } : { html: renderContentMediaHtml(media) };
};
