import { Platform } from 'react-native';
import { capture, filesOfApp, Paths } from '../uploads/fakeDevice';
import { keepFile } from '.';

/** What the picker copies by itself, on Android while nothing is drawn. */
const mockCopied: string[] = [];
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async ({ copyToCacheDirectory = true }) => {
    const uri = require('../uploads/fakeDevice').capture('acc=1;doc=2', 'a paper');
    if (copyToCacheDirectory) mockCopied.push(uri);
    return { assets: [{ name: 'Đề ôn.pdf', uri, mimeType: 'application/pdf', size: 7 }] };
  },
}));

test('kept recordings don’t fill the phone', async () => {
  const { File } = require('../uploads/fakeDevice');
  await new File(Paths.document, 'answers.db').write('answers');
  for (const time of [1, 22])
    await keepFile(capture('a.m4a', `at ${time}`), `speaking_${time}.m4a`);
  new File(Paths.cache, 'a.m4a').delete();
  expect(filesOfApp()).toEqual(['answers', 'at 22']);
});

test('Android goes on drawing while a paper comes out of a cloud', async () => {
  jest.resetModules();
  jest.replaceProperty(Platform, 'OS', 'android');
  const { pickDocuments } = require('.') as typeof import('.');
  const [paper] = await pickDocuments(['application/pdf']);
  expect(mockCopied).toEqual([]);
  expect(paper).toMatchObject({
    name: 'Đề ôn.pdf',
    address: expect.stringMatching(/^file:.*\.pdf$/),
  });
  const { File } = require('expo-file-system');
  expect(await new File(paper?.address).text()).toBe('a paper');
});
