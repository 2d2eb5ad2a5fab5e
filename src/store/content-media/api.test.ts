import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import { contentMediaApi } from './api';

describeEndpoints('contentMediaApi', contentMediaApi, withStandIn(), {
  getContentMedia: {
    sends: 'GET main/api/content-media/film-TOAN-C9-1-1',
    given: [{ id: 'film-TOAN-C9-1-1' }],
    reply: { title: expect.any(String), typeContent: 1, url: expect.stringMatching(/mp4$/) },
  },
});
