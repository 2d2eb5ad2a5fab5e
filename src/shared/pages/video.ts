import { URL_APP, VIDEO_EMBED } from '@/shared/settings';
import video from './generated/scripts/video';

const escaped = (text: string) =>
  text.replace(/[&"<>]/g, character => `&#${character.charCodeAt(0)};`);

const addressOf = (address: string, autoplay: boolean) => {
  const wishes = [
    address.startsWith(VIDEO_EMBED) && 'enablejsapi=1&playsinline=1&rel=0',
    autoplay && 'autoplay=1',
  ].filter(Boolean);
  if (wishes.length === 0) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${wishes.join('&')}`;
};

/** Players refuse a page that doesn't tell from which secure address it comes. */
const BASE = URL_APP.startsWith('https:') ? URL_APP : 'https://velmora.example/';

export const videoPage = (address: string, autoplay: boolean) => ({
  baseUrl: BASE,
  html: `<!DOCTYPE html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1">
<meta name="referrer" content="strict-origin-when-cross-origin">
<style>html,body,iframe{margin:0;width:100%;height:100%;border:0;display:block;background:#000}</style>
</head><body><iframe src="${escaped(addressOf(address, autoplay))}" title="Video"
 referrerpolicy="strict-origin-when-cross-origin" allowfullscreen
 allow="autoplay; picture-in-picture; encrypted-media"></iframe>
<script>(function(){'use strict';${video}})()</script></body></html>`,
});
