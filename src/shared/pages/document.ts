import { isBrowser } from '@/platform/device-info';
import { URL_APP } from '@/shared/settings';
import start from './generated/scripts/start';
import { type Html, html, script } from './html';

/** The icon font's stylesheet: a file of the web-asset folder, or an address. */
export const ICON_STYLES = process.env.EXPO_PUBLIC_ICON_STYLES ?? 'fontawesome/css/all.min.css';

/** Phones refuse plain addresses, whatever the server's HTML names. The sample services have no other. */
export const secureOnly =
  !isBrowser &&
  URL_APP.startsWith('https:') &&
  html`<meta http-equiv="Content-Security-Policy" content="upgrade-insecure-requests">`;

/** The icons are fetched once the page shows (formulas.ts): the question needs none. */
export const page = (parts: {
  lang?: string;
  icons?: string;
  /** Fingers may enlarge it: something to read, not to answer. */
  zooms?: boolean;
  styles: Html[];
  root: Html;
  scripts: (Html | Html[])[];
}): string =>
  html`<!DOCTYPE html>
<html lang="${parts.lang ?? 'vi'}">
<head>
${secureOnly}<title>WebView</title>
<meta http-equiv="Content-Type" content="text/html; charset=utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, ${parts.zooms ? 'shrink-to-fit=no' : 'maximum-scale=1.0, user-scalable=no'}">
<meta http-equiv="Cache-Control" content="no-cache">
<link rel="stylesheet" href="${parts.icons ?? ICON_STYLES}" disabled>
${parts.styles}</head>
<body>
${parts.root}
${parts.scripts}${script(start)}</body>
</html>
`.text;
