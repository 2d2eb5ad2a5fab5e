import { describeRequests } from '../testing/requests';
import { getContentMediaRequest } from './slice';

const film = { title: 'Parabol', typeContent: 1 };

describeRequests('media lessons', {
  'a lesson': {
    action: getContentMediaRequest,
    payload: { id: 'a' },
    reply: film,
    keeps: ({ content }) => [content.contentMedia, content.loading],
    success: [film, false],
    failure: [null, false],
    refused: [null, false],
    latest: true,
  },
});
