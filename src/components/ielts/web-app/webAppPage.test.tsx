/*
 * Checks which token ends up in the page's script when the storage and the store disagree.
 */
import { renderScreen } from '@/components/common/testing/renderScreen';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { settled } from '@/shared/testing/settled';
import { tokenWith } from '@/shared/testing/token';
import { IeltsExamResult } from './IeltsExamPages';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockScripts: string[] = [];
jest.mock('@/platform/web-view', () => ({
  takesScripts: () => true,
  WebView: ({ injectedJavaScript }: { injectedJavaScript: string }) => {
    mockScripts.push(injectedJavaScript);
    return null;
  },
}));

test('a page of the web app opens as whoever is signed in, though a full phone keeps the last pupil’s token', async () => {
  const [last, present] = ['last', 'present'].map(userId => tokenWith({ userId }));
  // Saved before the screen is drawn, so the old token is there to be picked up.
  await deviceStorage.saveToken(last ?? '');
  await renderScreen(IeltsExamResult, { token: present, params: { ieltsId: 'starter-1' } });
  await settled();
  // The newest script must hold the present token, and no script from any drawing the last one.
  expect(mockScripts.at(-1)).toContain(present);
  expect(mockScripts.join()).not.toContain(last);
});
