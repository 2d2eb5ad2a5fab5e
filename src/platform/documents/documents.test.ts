import { capture, filesOfApp, Paths } from '../uploads/fakeDevice';
import { keepFile } from '.';

test('kept recordings don’t fill the phone', async () => {
  const { File } = require('../uploads/fakeDevice');
  await new File(Paths.document, 'answers.db').write('answers');
  for (const time of [1, 22])
    await keepFile(capture('a.m4a', `at ${time}`), `speaking_${time}.m4a`);
  new File(Paths.cache, 'a.m4a').delete();
  expect(filesOfApp()).toEqual(['answers', 'at 22']);
});
