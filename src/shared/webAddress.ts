import { isBrowser, platformName } from '@/platform/device-info';
import { DOCUMENT_VIEWER, URL_APP } from '@/shared/settings';

/** Some of the services' addresses come without their scheme. */
export const withScheme = (address: string): string =>
  address.includes('http') ? address : `https:${address}`;

/** The text if it is a web address. Others may start apps, or scripts in a browser. */
export const webAddress = (text: string | null | undefined): string | undefined => {
  const address = text?.trim() ?? '';
  return /^https?:\/\/[^\s/]/i.test(address) ? address : undefined;
};

/** The same for links that people typed: many leave the scheme out. */
export const linkAddress = (text: string | null | undefined): string | undefined => {
  const bare = /^(?:\/\/)?([^\s/:?#]+\.[^\s/:?#]+(?:[/:?#].*)?)$/.exec(text?.trim() ?? '')?.[1];
  return bare ? `https://${bare}` : webAddress(text);
};

/** The site whose page an address opens, without the names that may stand before or behind it. */
export const siteOf = (address: string): string | undefined => {
  try {
    return new URL(address).host;
  } catch {
    return undefined;
  }
};

/** The page of the online viewer that shows a file. Signed addresses have a query of their own. */
export const viewerAddress = (file: string): string =>
  `${DOCUMENT_VIEWER}?embedded=true&url=${file.replace(/[&#+%\s]/g, encodeURIComponent)}`;

/**
 * Signs the pupil in to the web app by the address alone, and goes on to `page`. It reads that back as
 * it stands: nothing in it is encoded.
 */
export const signInAddress = (token: string, page: string): string =>
  `${URL_APP}login?access_token=${token}&back=${page}`;

/** What shows a document in a web view: iPhones draw them by themselves. */
export const documentAddress = (file: string): string =>
  platformName === 'ios' ? file : viewerAddress(file.replace('https://', ''));

/** What a web view can't draw: Android would download it, and stay white. Browsers have `PdfView`. */
const DOCUMENT = isBrowser ? /\.(docx?|pptx?|xlsx?)$/i : /\.(docx?|pptx?|xlsx?|pdf)$/i;

/** What shows a link in a web view. */
export const pageAddress = (address: string): string =>
  platformName !== 'ios' && DOCUMENT.test(address.replace(/[?#].*/s, ''))
    ? viewerAddress(address)
    : address;
