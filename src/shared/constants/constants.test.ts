import { URL_APP } from '@/shared/settings';
import { tokenWith } from '../testing/token';
import { getDataCourseAmc, getMyInjectedJsAddToken, knowledge, problemsAMC } from './const';
import { getSignedInPageScript } from './pageScripts';

const { JSDOM } = require('jsdom') as { JSDOM: new (html: string) => { window: Window } };
let document: Document;

/** Runs the script as the web view would, in a page that stands at `href`. */
const runIn = (href: string, script: string, stored: string | null) => {
  const posted: string[] = [];
  const items = new Map(stored === null ? [] : [['token', stored]]);
  const localStorage = {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, value: string) => void items.set(key, value),
    removeItem: (key: string) => void items.delete(key),
  };
  const window = { ReactNativeWebView: { postMessage: (text: string) => posted.push(text) } };
  const location = { href, origin: new URL(href).origin };
  new Function('window', 'document', 'location', 'localStorage', script)(
    window,
    document,
    location,
    localStorage,
  );
  return { posted, token: items.get('token'), location };
};

beforeEach(() => {
  document = new JSDOM('').window.document;
  jest.useFakeTimers({ doNotFake: ['Date'] });
});
afterEach(() => jest.useRealTimers());

test("the web app is signed in with the app's token, whatever characters it holds", () => {
  const token = `a"</script>\u2028'b`;
  const script = getMyInjectedJsAddToken({ token, url: `${URL_APP}ielts/1` });
  expect(script).not.toContain('</script>');
  const page = runIn(`${URL_APP}login`, script, 'old');
  expect(page.token).toBe(token);
  expect(page.location.href).toBe(`${URL_APP}ielts/1`);
  expect(page.posted).toContain('loginDone');
});

test('a page that holds the token reports its address, then each new one, without chat and header', () => {
  const script = getMyInjectedJsAddToken({ token: 't', url: URL_APP });
  document.body.innerHTML =
    '<i class="header-container"></i><i id="fb-root"></i><b class="css-center-text ng-star-inserted"></b>';
  const page = runIn(`${URL_APP}ielts/1`, script, 't');
  expect(page.posted).toEqual(['loginDone', `currentURL---${URL_APP}ielts/1`]);
  page.location.href = `${URL_APP}ielts/2`;
  jest.advanceTimersByTime(1_000);
  expect(page.posted.slice(2)).toEqual([`currentURL---${URL_APP}ielts/2`]);
  expect(document.body.innerHTML).toBe(
    '<i class="header-container" style="display: none;"></i><b class="css-center-text ng-star-inserted" style="display: none;"></b>',
  );
});

test.each([getMyInjectedJsAddToken, getSignedInPageScript])(
  'a foreign page never sees the token, even if it claims to be ours',
  scriptOf => {
    const script = scriptOf({ token: 't', url: URL_APP });
    jest.spyOn(String.prototype, 'indexOf').mockReturnValue(0);
    const { token, posted } = runIn('https://other.vn/', script, null);
    jest.restoreAllMocks();
    expect([token, posted]).toEqual([undefined, []]);
  },
);

test.each([
  ['C8', 'AMC8'],
  [undefined, 'AMC8'],
  ['C10', 'AMC10'],
  ['C12', 'AMC12'],
])('the contest level of grade %s is %s', (GradeId, level) => {
  expect(getDataCourseAmc(tokenWith({ GradeId }))).toBe(level);
});

test('every contest test has an id of its own', () => {
  const ids = [...problemsAMC, ...knowledge.flatMap(({ listTest }) => listTest)].map(
    ({ url }) => url.split('info/')[1],
  );
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids.every(id => /^[0-9a-f]{24}$/.test(id ?? ''))).toBe(true);
});
