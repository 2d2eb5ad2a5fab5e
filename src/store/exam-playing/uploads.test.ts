import { presign } from '../../../stand-in/storage/routes.ts';
import { dispatchSync } from '../request/dispatchSync';
import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import { createWorkerStore } from '../testing/workerStore';
import { examPlayingApi } from './api';
import { examPlayingReducer, getSignedUrlRequest, uploadImageAnswerRequest } from './slice';
import { examPlayingSaga } from './worker';

const world = withStandIn();
const body = { extensionFile: 'jpeg', fileType: 'image/jpeg' };
const upload = () => ({
  preSignedUrl: presign(world.server.url, 'a.mp3'),
  blob: new Blob(['âm']),
  fileType: 'audio/mpeg',
});

describeEndpoints('examPlayingApi', examPlayingApi, world, {
  getSignedUrl: {
    given: [{ body }],
    sends: 'POST main/api/school-online/exam/signedUrl/answer',
    body,
    reply: { preSignedUrl: expect.any(String), urlFile: expect.any(String) },
  },
  uploadImageAnswer: {
    given: () => [upload()],
    sends: expect.stringMatching(/^PUT storage\/a\.mp3\?/),
    body: { bytes: 3, type: 'audio/mpeg' },
    bearer: false,
  },
});

test.each([201, 204, 403])('an upload answered %d is not stored', async status => {
  const { store } = createWorkerStore(examPlayingReducer, examPlayingSaga);
  const address = { token: world.token, body };
  await dispatchSync(store.dispatch, getSignedUrlRequest, address);
  expect(store.getState().isSending).toBe(true);
  world.server.faults.add({ path: '/storage/*', status });
  const outcome = dispatchSync(store.dispatch, uploadImageAnswerRequest, upload());
  await expect(outcome).rejects.toBe(`Error with status ${status}`);
  expect(store.getState().isSending).toBe(false);
});
