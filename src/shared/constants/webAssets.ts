import { isBrowser, platformName } from '@/platform/device-info';

/**
 * Base address of the pages that we build as text, so that they name their scripts, styles and
 * pictures by bare file name.
 */
export const BASE_URL_WEB = platformName === 'ios' || isBrowser ? 'web/' : 'file:///android_asset/';
