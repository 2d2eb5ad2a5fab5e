/**
 * The page around an outside player. It speaks both players' languages to whatever stands in the
 * frame: each leaves the other's alone.
 */
import type { VideoState } from '../../videoStates';
import { onCommand } from '../lib/commands';

const frame = document.querySelector('iframe');

const say = (...messages: object[]) => {
  for (const message of messages) frame?.contentWindow?.postMessage(JSON.stringify(message), '*');
};

const COMMANDS: Record<string, [func: string, method: string]> = {
  play: ['playVideo', 'play'],
  pause: ['pauseVideo', 'pause'],
};
onCommand(key => {
  const [func, method] = COMMANDS[key] ?? [];
  if (func) say({ event: 'command', func, args: [] }, { method });
});

const EVENTS: Record<string, VideoState> = { play: 'playing', pause: 'paused', ended: 'ended' };
const STATES: Record<number, VideoState> = { 0: 'ended', 1: 'playing', 2: 'paused' };

let last: VideoState | undefined;
const tell = (state: VideoState | undefined) => {
  if (!state || state === last) return;
  last = state;
  window.ReactNativeWebView?.postMessage(state);
};

/** A player says nothing until it is asked, and hears only once it has started. */
const ask = () =>
  say(
    { event: 'listening', id: 1, channel: 'widget' },
    ...Object.keys(EVENTS).map(value => ({ method: 'addEventListener', value })),
  );
let tries = 40;
const timer = setInterval(() => {
  tries -= 1;
  if (tries > 0) ask();
  else clearInterval(timer);
}, 250);
frame?.addEventListener('load', ask);

type Message = { event?: string; info?: { playerState?: number } | null };

const read = (data: unknown): Message => {
  try {
    return (typeof data === 'string' ? JSON.parse(data) : data) ?? {};
  } catch {
    return {};
  }
};

window.addEventListener('message', ({ data, source }) => {
  if (!frame || source !== frame.contentWindow) return;
  const { event = '', info } = read(data);
  clearInterval(timer);
  // The only one that begins to speak by itself.
  if (event === 'ready') ask();
  else tell(EVENTS[event] ?? STATES[info?.playerState ?? -1]);
});

for (const name of ['fullscreenchange', 'webkitfullscreenchange']) {
  document.addEventListener(name, () => {
    const { fullscreenElement, webkitFullscreenElement } = document as Document & {
      webkitFullscreenElement?: Element;
    };
    const state = fullscreenElement || webkitFullscreenElement ? 'full-screen' : 'windowed';
    window.ReactNativeWebView?.postMessage(state);
  });
}
