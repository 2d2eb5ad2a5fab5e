import { secureOnly } from '@/shared/pages/document';
import { html, nothing, style } from '@/shared/pages/html';
import { linkAddress } from '@/shared/webAddress';
import { type ContentMediaRecord, MediaTypeContent } from '@/store/content-media/types';

const SHEET = `body{margin:0;background:#fff}
.video-container{display:flex;aspect-ratio:16/9;align-items:center;justify-content:center;overflow:hidden;background:#f5f5f5}
audio{width:100%;margin:0 1.5rem}
video{width:100%;height:100%}`;

/** The page of a sound or a film in a 16:9 box; the box stays empty for whatever else there is. */
export const renderContentMediaHtml = ({ typeContent, url, urlStream }: ContentMediaRecord) => {
  const source = linkAddress(url) ?? linkAddress(urlStream);
  const players = {
    [MediaTypeContent.MP3]: html`<audio controls><source src="${source}">Your browser does not support the audio element.</audio>`,
    [MediaTypeContent.MP4]: html`<video controls playsinline><source src="${source}" type="video/mp4">Your browser does not support the video tag.</video>`,
  };
  const player = source && players[typeContent as keyof typeof players];
  return html`<!DOCTYPE html>
<html lang="vi">
<head>
<meta charset="utf-8">${secureOnly}
<meta name="viewport" content="width=device-width, initial-scale=1.0">
${style(SHEET)}</head>
<body><div class="video-container">${player || nothing}</div></body>
</html>
`.text;
};
