import { URL_APP } from '@/shared/settings';
import { jsonForScript } from '@/shared/text/jsonForScript';

type Page = { token: string; url: string };

const post = (text: string) => `window.ReactNativeWebView.postMessage(${text});`;

/**
 * Ends the script on pages of others, before anything there can see the token: a page may put its own
 * `indexOf` or `localStorage` in the place of the browser's, but not its own origin.
 */
const OWN_PAGES = `
  if (location.origin !== ${jsonForScript(URL_APP.split('/').slice(0, 3).join('/'))}) return;
  var base = ${jsonForScript(URL_APP)};
  if (location.href.indexOf(base) !== 0) return;`;

/** Elements of the web app that make no sense inside ours. */
const CLEAN_UP = `
  var steps = [
    function () { document.getElementById('hubspot-messages-iframe-container').remove(); },
    function () { document.querySelector('.popup-mobile').parentNode.remove(); },
    function () { document.querySelector('.fb_dialog_mobile').remove(); },
    function () { document.querySelector('.fb_dialog').remove(); },
    function () { document.getElementById('fb-root').remove(); }
  ];
  ['.header-container', '.css-center-text.ng-star-inserted', '.header-right', '.title', '.ripple', '.nav-left']
    .forEach(function (selector) {
      steps.push(function () { document.querySelector(selector).style.display = 'none'; });
    });
  steps.forEach(function (step) { try { step(); } catch (absent) {} });`;

/**
 * Signs a page of the web app in with the app's token, then reports every address it goes to.
 * The busy wait is meant: the page's own scripts must not run with the old token.
 */
export const getMyInjectedJsAddToken = ({ token, url }: Page): string => `
(function () {${OWN_PAGES}
  var token = ${jsonForScript(token)};
  if (localStorage.getItem('token') !== token) {
    localStorage.removeItem('token');
    var start = Date.now();
    while (Date.now() - start < 1000) {}
    localStorage.setItem('token', token);
    location.href = ${jsonForScript(url)};
    ${post("'loginDone'")}
  }
  if (location.href !== base + 'login') { ${post("'loginDone'")} }
  var last = location.href;
  ${post("'currentURL---' + last")}
  setInterval(function () {
    if (location.href !== last) {
      last = location.href;
      ${post("'currentURL---' + last")}
    }
    ${CLEAN_UP}
  }, 500);
})();
true;`;

/** Signs one page of the web app in, and says "done" as soon as it has gone elsewhere. */
export const getSignedInPageScript = ({ token, url }: Page): string => `
(function () {${OWN_PAGES}
  var token = ${jsonForScript(token)};
  if (localStorage.getItem('token') !== token) {
    localStorage.setItem('token', token);
    location.href = ${jsonForScript(url)};
    ${post("'loginDone'")}
  }
  if (location.href !== base + 'login') { ${post("'loginDone'")} }
  var first = location.href;
  var timer = setInterval(function () {
    if (location.href === first) return;
    clearInterval(timer);
    ${post("'done'")}
  }, 500);
})();
true;`;

/** Lets a page of the web app lay itself out as on a desktop. */
export const layOutWide = (): string => `
setTimeout(function () {
  var meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=1024';
  meta.setAttribute('charset', 'UTF-8');
  document.head.appendChild(meta);
}, 1000);
true;`;

/** Hides the web app's header and chat once; the screen injects it again every second. */
export const hideHeader = (): string => `
setTimeout(function () {
  [
    function () { document.getElementById('hubspot-messages-iframe-container').remove(); },
    function () { document.querySelector('.header-container').style.display = 'none'; },
    function () { document.querySelector('.nav-left').style.display = 'none'; }
  ].forEach(function (step) { try { step(); } catch (absent) {} });
}, 500);
true;`;
