import { describeEndpoints } from '../testing/endpoints';
import { type World, withStandIn } from '../testing/standIn';
import { ieltsPracticeApi } from './api';

const world = withStandIn();
const answers = [
  {
    isSkip: true as const,
    studentDoRight: null,
    stepId: 'LT-2-1.1',
    dataOptionText: ['To slow the water down'],
  },
];
/** Work that the server knows of, handed in or not. */
const begun =
  <Args extends unknown[]>(id: string, handedIn: boolean, ...args: Args) =>
  ({ server }: World): Args => {
    const attempt = { startTime: 0, file: 'answers.json', ...(handedIn && { answers }) };
    server.db.ieltsAttempts.set(`1209 ${id}`, attempt);
    return args;
  };

const practice = { idPracetice: 'LT-2-1' };
const submitted = { idPractice: 'LT-2-1', typeSection: '2', data: answers };
const section = { ieltsId: 'starter-1', typeSection: 2, data: answers };
const speaking = 'main/api/english/practice-speaking';
const recording = {
  logQuestionId: 'log-SP-1.1.1',
  partIndex: 1,
  practiceId: 'SP-1',
  extensionFile: 'ogg',
};
const spoken = { questionId: 'SP-1.1.1', partIndex: 1, practiceId: 'SP-1', urlAudio: 'noi.ogg' };
// Whatever goes wrong, the callers get null.
const offline = null;

describeEndpoints('ieltsPracticeApi', ieltsPracticeApi, world, {
  getTopicListIelts: { sends: 'GET main/api/ielts/practice/topic/', offline },
  getQuestionTypesIeltsById: {
    sends: 'GET main/api/ielts/practice/questionType/ALL/2',
    given: [{ id: '2', token: world.token }],
    offline,
  },
  getListPracticesIelts: {
    sends: 'GET main/api/ielts/practice/listPractice/?type=2&num_page=1&_limit=20&topic=TRAVEL',
    given: [{ id: '2', page: 1, size: 20, questionType: '', topic: 'TRAVEL', token: world.token }],
    reply: { status: 1, totalRecords: 8 },
    offline,
  },
  getPartPraceticeIelts: {
    sends: 'GET main/api/ielts/practice/part/2',
    given: [{ id: '2', token: world.token }],
    offline,
  },
  postStartPraceticeIelts: {
    sends: 'POST main/api/ielts/practice/start/LT-2-1',
    given: [{ ...practice, token: world.token }],
    offline,
  },
  getDetailPraceticeIelts: {
    sends: 'GET main/api/ielts/practice/detail/LT-2-1',
    given: begun('LT-2-1', false, { ...practice, token: world.token }),
    reply: { data: { typePractice: '2' } },
    offline,
  },
  putSubmitPracticeIelts: {
    sends: 'PUT main/api/ielts/practice/submit/',
    given: begun('LT-2-1', false, { ...submitted, token: world.token }),
    body: submitted,
    reply: { status: 1 },
    offline,
  },
  getDonePracticeIetls: {
    sends: 'GET main/api/ielts/practice/detail/done/LT-2-1',
    given: begun('LT-2-1', true, { idPractice: 'LT-2-1', token: world.token }),
    reply: { status: 1 },
    offline,
  },
  postListPracticesIeltsSpeakingAI: {
    sends: `POST ${speaking}/code-app`,
    given: [{ page: 1, size: 20, token: world.token }],
    body: { codeApp: 'VELMORA', pageIndex: 1, pageSize: 20 },
    reply: { status: 1, totalRecords: 4 },
    offline,
  },
  startPracticeIeltsSpeakingAI: {
    sends: `GET ${speaking}/start/SP-1`,
    given: [{ idPracetice: 'SP-1', token: world.token }],
    offline,
  },
  getDetailPraceticeIeltsSpeakingAI: {
    sends: `GET ${speaking}/detail/SP-1`,
    given: [{ idPracetice: 'SP-1', token: world.token }],
    reply: { data: { part1: { questionData: [{ stepId: 'SP-1.1.1' }, {}] } } },
    offline,
  },
  getDetailPraceticeIeltsSpeakingAIQuestion: {
    sends: `GET ${speaking}/detail/question/SP-1.1.1`,
    given: [{ stepId: 'SP-1.1.1', token: world.token }],
    offline,
  },
  postPresignedPracticeSpeaking: {
    sends: `POST ${speaking}/pre-signed-url`,
    given: [{ ...recording, token: world.token }],
    body: recording,
    reply: { status: 1, data: { preSignedUrl: expect.any(String), urlFile: expect.any(String) } },
    offline,
  },
  postSubmitQsPracticeSpeaking: {
    sends: `POST ${speaking}/submit-question/`,
    given: ({ server }) => {
      server.db.files.set('noi.ogg', { bytes: Buffer.from(''), type: 'audio/ogg' });
      return [{ ...spoken, token: world.token }];
    },
    body: { ...spoken, relevanceContext: '' },
    reply: { status: 1 },
    offline,
  },
  getPartResultPraceticeSpeakingIeltsAI: {
    sends: `GET ${speaking}/part-result/SP-1/1`,
    given: ({ server }) => {
      for (const step of [1, 2]) server.db.spokenAnswers.set(`1209 SP-1.1.${step}`, 'noi.ogg');
      return [{ idPracetice: 'SP-1', partIndex: 1, token: world.token }];
    },
    reply: { data: { scoreIelts: { fluency: expect.any(Number) } } },
    offline,
  },
  getSectionDetailExam: {
    sends: 'GET main/api/ielts/section/detail/starter-1/2',
    given: [{ id: 'starter-1', type: 2, token: world.token }],
    reply: { status: 1, data: { duration: 60 } },
    offline,
  },
  putSubmitSectionExam: {
    sends: 'PUT main/api/ielts/section/answer',
    given: begun('starter-1.2', false, { ...section, token: world.token }),
    body: section,
    reply: { status: 1 },
    offline,
  },
  getDoneExamIelts: {
    sends: 'GET main/api/ielts/detail/done/starter-1',
    given: begun('starter-1.2', true, { ieltsId: 'starter-1', token: world.token }),
    reply: { data: { sectionReading: { totalCorrect: 0 } } },
    offline,
  },
});
