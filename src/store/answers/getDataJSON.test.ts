import { withStandIn } from '../testing/standIn';
import { getDataJSON } from './getDataJSON';

const world = withStandIn();

test.each([
  ['a list', {}, []],
  ['an error record', { status: 404 }, expect.objectContaining({ status: 404 })],
  ['no JSON', { malformed: true }, { error: 'Lỗi 503', status: 200 }],
  ['no line', { drop: 'request' } as const, { error: 'Lỗi 503', status: undefined }],
])('a file may give %s', async (_name, fault, reply) => {
  const file = { bytes: Buffer.from('[]'), type: 'application/json' };
  world.server.db.files.set('answers/a.json', file);
  if (Object.keys(fault).length) world.server.faults.add({ path: '/storage/*', ...fault });
  expect(await getDataJSON(`${world.server.url}/storage/answers/a.json`)).toEqual(reply);
});
