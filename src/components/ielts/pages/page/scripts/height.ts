/**
 * Tells the app how high the content is, again with each picture that arrives. Never by `scrollHeight`:
 * that is at least the frame's, which would only ever grow.
 */
import '@/shared/pages/page/lib/commands';

let told = 0;
const tell = () => {
  const height = Math.ceil(document.body.getBoundingClientRect().height);
  if (height === told) return;
  told = height;
  window.ReactNativeWebView?.postMessage(String(height));
};

document.addEventListener('DOMContentLoaded', tell);
// A picture's own event goes no further than the picture, but is heard on its way down.
document.addEventListener('load', tell, true);
window.addEventListener('resize', tell);
if (typeof ResizeObserver !== 'undefined') new ResizeObserver(tell).observe(document.body);
