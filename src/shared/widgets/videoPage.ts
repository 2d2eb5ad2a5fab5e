import { URL_APP, VIDEO_EMBED } from '@/shared/settings';

/** What the page tells of its player. */
export const VIDEO_STATES = ['playing', 'paused', 'ended', 'full-screen', 'windowed'] as const;
export type VideoState = (typeof VIDEO_STATES)[number];

/**
 * Speaks both players' languages to whatever stands in the frame: each leaves the other's alone.
 * Old phones run it.
 */
const SCRIPT = `(function () {
  var frame = document.querySelector('iframe');
  var isHeard = false;
  function say(message) { frame.contentWindow.postMessage(JSON.stringify(message), '*'); }
  function tell(state) { if (state) window.ReactNativeWebView.postMessage(state); }
  function ask() {
    say({ event: 'listening', id: 1, channel: 'widget' });
    ['play', 'pause', 'ended'].forEach(function (name) {
      say({ method: 'addEventListener', value: name });
    });
  }
  var commands = {
    play: [{ event: 'command', func: 'playVideo', args: [] }, { method: 'play' }],
    pause: [{ event: 'command', func: 'pauseVideo', args: [] }, { method: 'pause' }]
  };
  var events = { play: 'playing', pause: 'paused', ended: 'ended' };
  var states = { 0: 'ended', 1: 'playing', 2: 'paused' };
  var last;
  function hear(data) {
    isHeard = true;
    var message = typeof data === 'string' ? JSON.parse(data) : data;
    if (message.event === 'ready') return ask();
    var info = message.info;
    var state = events[message.event] || (info && states[info.playerState]);
    if (state && state !== last) tell(last = state);
  }
  function receive(event) {
    if (event.source === frame.contentWindow) {
      try { hear(event.data); } catch (error) {}
    } else if (!event.source || event.source === window.parent) {
      (commands[event.data] || []).forEach(say);
    }
  }
  // iOS delivers to the window, Android to the document.
  window.addEventListener('message', receive);
  document.addEventListener('message', receive);
  // A player hears only once it has started, and says nothing until it is asked.
  frame.addEventListener('load', ask);
  var tries = 0;
  var timer = setInterval(function () {
    if (isHeard || ++tries > 40) clearInterval(timer);
    else ask();
  }, 250);
  ['fullscreenchange', 'webkitfullscreenchange'].forEach(function (name) {
    document.addEventListener(name, function () {
      tell(document.fullscreenElement || document.webkitFullscreenElement ? 'full-screen' : 'windowed');
    });
  });
})();`;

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
const BASE = URL_APP.startsWith('https:') ? URL_APP : 'https://velmora.app/';

export const videoPage = (address: string, autoplay: boolean) => ({
  baseUrl: BASE,
  html: `<!DOCTYPE html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1">
<meta name="referrer" content="strict-origin-when-cross-origin">
<style>html,body,iframe{margin:0;width:100%;height:100%;border:0;display:block;background:#000}</style>
</head><body><iframe src="${escaped(addressOf(address, autoplay))}" title="Video"
 referrerpolicy="strict-origin-when-cross-origin" allowfullscreen
 allow="autoplay; picture-in-picture; encrypted-media"></iframe>
<script>${SCRIPT}</script></body></html>`,
});
