import { URL_APP, VIDEO_EMBED } from '@/shared/settings';
import video from './generated/scripts/video';
import { html, script, style } from './html';

const addressOf = (address: string, autoplay: boolean) => {
  const wishes = [
    address.startsWith(VIDEO_EMBED) && 'enablejsapi=1&playsinline=1&rel=0',
    autoplay && 'autoplay=1',
  ].filter(Boolean);
  if (wishes.length === 0) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${wishes.join('&')}`;
};

/**
 * Players refuse a page that doesn't tell from which secure address it comes. The stand-in's isn't
 * secure, and phones let no secure page frame it.
 */
export const framingBase = (address: string) =>
  URL_APP.startsWith('https:') || address.startsWith('http:')
    ? URL_APP
    : 'https://velmora.example/';

export const videoPage = (address: string, autoplay: boolean) => ({
  baseUrl: framingBase(address),
  html: html`<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1">
<meta name="referrer" content="strict-origin-when-cross-origin">
${style('html,body,iframe{display:block;width:100%;height:100%;margin:0;border:0;background:#000}')}</head>
<body>
<iframe src="${addressOf(address, autoplay)}" title="Video" referrerpolicy="strict-origin-when-cross-origin" allow="autoplay; picture-in-picture; encrypted-media" allowfullscreen></iframe>
${script(video)}</body>
</html>
`.text,
});
