/*
 * Runs the link handling of deepLink.ts with the device, the link service and the lookup request
 * replaced by mocks. Tests change the mutable `mock…` objects and `signedIn`, then call `open`,
 * which plays one opening the way the service reports it: start, then completion. What reaches the
 * `show` mock is read back as paths. Fake timers let the 1.5-second wait before the second reading
 * pass without real time.
 */
import type { LinkParams } from '@/platform/links';
import { getDataBranchUrlInfo } from '@/store/deep-link/api';
import { createDeepLinks, toDeepLinkInfo } from './deepLink';

/**
 * Jest lifts `jest.mock` above the imports, and its factories may refer to outer variables whose
 * names start with `mock`. The getters below read this object at the moment of use, so one test
 * can be Android 14 and the next iOS 18.1.
 */
const mockDevice = { platformName: 'android', systemVersion: '14' };
const mockLinks = { latest: {} as LinkParams, first: {} as LinkParams, open: jest.fn() };

jest.mock('@/platform/device-info', () => ({
  get platformName() {
    return mockDevice.platformName;
  },
  get systemVersion() {
    return mockDevice.systemVersion;
  },
}));
// These functions read `mockLinks` when called, so a `latest` set between two openings, or during
// the wait, is what the next reading finds.
jest.mock('@/platform/links', () => ({
  getLatestReferringParams: async () => mockLinks.latest,
  getFirstReferringParams: async () => mockLinks.first,
  openLink: (address: string) => mockLinks.open(address),
}));
jest.mock('@/store/deep-link/api', () => ({ getDataBranchUrlInfo: jest.fn() }));

/**
 * Without the clicked flag, `onOpenComplete` would drop the record before offering it.
 */
const link = (path: string): LinkParams => ({
  '+clicked_branch_link': true,
  $canonical_url: `https://velmora.vn/${path}`,
});
const lookUp = jest.mocked(getDataBranchUrlInfo);
const show = jest.fn();
/**
 * The first piece is the host: `['velmora.vn', 'tests', '7']` becomes `tests/7`.
 */
const shown = () => show.mock.calls.map(([info]) => info.data.slice(1).join('/'));

let signedIn: boolean;
let links: ReturnType<typeof createDeepLinks>;

/**
 * Neither promise is awaited, because completion may sit in its 1.5-second delay. Advancing by 0
 * lets settled promises run on but leaves that delay pending.
 */
const open = async (address: string) => {
  void links.onOpenStart(address);
  void links.onOpenComplete({ address });
  await jest.advanceTimersByTimeAsync(0);
};

// A new `createDeepLinks` starts with nothing offered, held or opened. `clearAllMocks` forgets the
// calls but keeps implementations, so a test that relies on an answer sets its own.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Object.assign(mockDevice, { platformName: 'android', systemVersion: '14' });
  Object.assign(mockLinks, { latest: {}, first: {} });
  signedIn = true;
  links = createDeepLinks(() => signedIn, show);
});
afterEach(() => jest.useRealTimers());

// The web address is taken in the order canonical, desktop, fallback, passing over empty text and
// values that aren't text. An address without a scheme gives nothing. `toEqual` treats a missing
// `marketing_title` and an undefined one alike.
test.each([
  [
    { $canonical_url: 'https://velmora.vn/tests/7', $marketing_title: 'Đề 7' },
    {
      url: 'https://velmora.vn/tests/7',
      data: ['velmora.vn', 'tests', '7'],
      marketing_title: 'Đề 7',
    },
  ],
  [
    { $canonical_url: '', $desktop_url: 'https://a.vn', $fallback_url: 'https://b.vn' },
    { url: 'https://a.vn', data: ['a.vn'] },
  ],
  [
    { $canonical_url: 7, $desktop_url: 'https://a.vn', $marketing_title: { vi: 'Đề 7' } },
    { url: 'https://a.vn', data: ['a.vn'] },
  ],
  [{ $canonical_url: 'velmora.vn/tests/7' }, undefined],
  [{}, undefined],
])('%j', (record, info) => {
  expect(toDeepLinkInfo(record)).toEqual(info);
});

// `onOpenStart` clears the last offered address; without that the second opening would count as a
// repeated report.
test('a link shows at once for who is signed in, and again when it is opened again', async () => {
  mockLinks.latest = link('tests/7');
  await open('https://go.velmora.vn/x');
  await open('https://go.velmora.vn/x');
  expect(shown()).toEqual(['tests/7', 'tests/7']);
});

// `held` has room for one link, so `tests/2` replaces `tests/1`. The first `showHeld` empties it
// and the second finds nothing.
test('signed out, the last link waits', async () => {
  signedIn = false;
  for (const path of ['tests/1', 'tests/2']) {
    mockLinks.latest = link(path);
    await open(`https://go.velmora.vn/${path}`);
  }
  expect(shown()).toEqual([]);
  signedIn = true;
  links.showHeld();
  links.showHeld();
  expect(shown()).toEqual(['tests/2']);
});

test('an app opened without a link shows nothing', async () => {
  await links.onOpenComplete({});
  await links.onOpenComplete({ error: 'No network', address: 'https://go.velmora.vn/x' });
  expect(mockLinks.open).not.toHaveBeenCalled();
  expect(shown()).toEqual([]);
});

test('a link that the service has not understood yet is opened once more', async () => {
  await open('https://go.velmora.vn/x');
  expect(mockLinks.open.mock.calls).toEqual([['https://go.velmora.vn/x']]);
  mockLinks.latest = link('tests/7');
  await jest.advanceTimersByTimeAsync(1_500);
  expect(shown()).toEqual(['tests/7']);
});

// The mock reports the reopened address as a new opening, as a service might. By then it equals
// `openedAgain`, which ends the circle after one call.
test('an address that is none of its links is not opened for ever', async () => {
  mockLinks.open.mockImplementation(address => void open(address));
  await open('https://elsewhere.vn');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(mockLinks.open).toHaveBeenCalledTimes(1);
});

describe('iOS', () => {
  beforeEach(() => Object.assign(mockDevice, { platformName: 'ios', systemVersion: '18.1' }));

  // The lookup and the referring parameters both offer the same address within one opening; the
  // second offer is dropped.
  test('shows a link that was looked up only once', async () => {
    lookUp.mockResolvedValue({ data: link('tests/7') });
    mockLinks.latest = link('tests/7');
    await open('https://go.velmora.vn/x');
    expect(lookUp.mock.calls).toEqual([['https://go.velmora.vn/x']]);
    expect(shown()).toEqual(['tests/7']);
  });

  // Version 14 is below 15, so a lookup needs `hasOpened` to be false, and the first completion
  // sets it. The rejected lookup is swallowed, and both links arrive through the referring
  // parameters instead.
  test('before version 15 looks up the first link alone; the others show all the same', async () => {
    mockDevice.systemVersion = '14.8';
    lookUp.mockRejectedValue(new Error('Error with status 404'));
    for (const path of ['tests/1', 'tests/2']) {
      mockLinks.latest = link(path);
      await open(`https://go.velmora.vn/${path}`);
    }
    expect(lookUp).toHaveBeenCalledTimes(1);
    expect(shown()).toEqual(['tests/1', 'tests/2']);
  });
});
