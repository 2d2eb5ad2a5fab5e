/**
 * A browser asks for a page's libraries each time, though it has them. While the line is down a question
 * would open without them, and hear nothing of what is answered. So the app keeps what its pages load.
 */
const kept = new Map<string, string>();

const keep = (address: string): void => {
  if (kept.has(address) || !address.startsWith(`${location.origin}/`)) return;
  kept.set(address, '');
  // Out of the browser's own store: the line may be slow.
  fetch(address, { cache: 'only-if-cached', mode: 'same-origin' })
    .then(async reply => kept.set(address, reply.ok ? await reply.text() : ''))
    .catch(() => kept.delete(address));
};

Object.assign(window, { velmoraLibraries: { keep, get: (address: string) => kept.get(address) } });

/** True in a page that has to do without one of its scripts. */
export const LACKS_SCRIPT = 'velmoraLacksScript';

/**
 * For the head of a page. What doesn't come is replaced at the moment when it would have run: scripts
 * behind it find it there, and it finds its own address.
 */
export const KEEP_LIBRARIES = `(function (libraries) {
  document.addEventListener('load', function (event) {
    if (event.target.tagName === 'SCRIPT') libraries.keep(event.target.src);
  }, true);
  document.addEventListener('error', function (event) {
    var lost = event.target;
    if (lost.tagName !== 'SCRIPT') return;
    var text = libraries.get(lost.src);
    if (!text) {
      window.${LACKS_SCRIPT} = true;
      return;
    }
    event.stopImmediatePropagation();
    var script = document.createElement('script');
    script.text = text;
    Object.defineProperty(script, 'src', { value: lost.src });
    lost.parentNode.insertBefore(script, lost);
    lost.dispatchEvent(new Event('load'));
  }, true);
})(window.parent.velmoraLibraries);`;
