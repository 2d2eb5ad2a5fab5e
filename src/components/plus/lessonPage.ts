import { secureOnly } from '@/shared/pages/document';
import { html, style } from '@/shared/pages/html';
import { framingBase } from '@/shared/pages/video';
import { LESSON_ICON_STYLES, VIDEO_DOMAIN, VIDEO_LINK_DOMAIN, VIMEO_SITE } from '@/shared/settings';
import { videoAddress, vimeoAddress } from '@/shared/videoAddress';
import { webAddress } from '@/shared/webAddress';

/** Frames refuse the services' own pages, but no player: what people share leads to one. */
const isPageOfService = (address: string) =>
  new RegExp(`^https?://(www\\.|m\\.)?(${VIDEO_DOMAIN}|${VIDEO_LINK_DOMAIN})/(?!embed/)`).test(
    address,
  );

/** What a lesson frames: a player for a share link or a bare video id, else the web address itself. */
export const lessonAddress = (url: string | null | undefined): string => {
  if (!url) return '';
  if (url.startsWith(VIMEO_SITE)) return vimeoAddress(url) ?? '';
  const address = webAddress(url);
  if (address && isPageOfService(address)) return videoAddress(address) ?? address;
  return address ?? videoAddress(url) ?? '';
};

// Phones lay the page out as for a desktop and shrink it to their width; a browser does not.
const sheet = (background: string) => `body{margin:0 20px 0 40px;background:${background}}
body,p,b{font:26px Nunito,Nunito-Regular}
iframe{display:block;width:98%;height:500px;max-height:100vh;border:0}`;

export const lessonPage = (url: string | null | undefined, background: string) => {
  const address = lessonAddress(url);
  return {
    baseUrl: framingBase(address),
    html: html`<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">${secureOnly}
<meta http-equiv="X-UA-Compatible" content="IE=edge">
<meta name="referrer" content="strict-origin-when-cross-origin">
${LESSON_ICON_STYLES && html`<link rel="stylesheet" href="${LESSON_ICON_STYLES}">`}
${style(sheet(background))}</head>
<body>
${address && html`<iframe src="${address}" title="Video" referrerpolicy="strict-origin-when-cross-origin" allow="autoplay; picture-in-picture; encrypted-media" allowfullscreen></iframe>`}
</body>
</html>
`.text,
  };
};
