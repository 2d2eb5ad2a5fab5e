/** A practice under way: its questions, the check of every answer, and what stands around them. */
import { wav } from '../../tools/sounds/synth.ts';
import { file, HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { presign } from '../storage/routes.ts';
import { attemptOf, figuresOf } from './attempts.ts';
import { findProblem } from './catalogue.ts';
import { assess } from './spoken.ts';
import { type Given, groupOf, isRight, marksOf, optionsOf, type Task, tasksOf } from './tasks.ts';

type Who = Pick<Context, 'db' | 'account' | 'origin'>;

const taskOf = (stepId: string, origin = ''): Task => {
  const [code = ''] = stepId.split('.');
  findProblem(code);
  const task = tasksOf(code, origin).find(one => one.stepId === stepId);
  if (!task) throw new HttpError(404, `Không có câu hỏi "${stepId}"`);
  return task;
};

const recordOf = (who: Who, code: string, task: Task) => {
  const { name, chapter } = findProblem(code);
  const { right, wrong, skipped, percentComplete } = figuresOf(who, code);
  const { stepId, number, question } = task;
  return {
    ...question,
    stepId,
    id: stepId,
    problemId: code,
    problemName: name,
    subjectId: chapter.subjectId,
    questionNumber: number,
    index: number,
    options: optionsOf(task),
    bookMarkStatus: who.db.bookmarks.get(who.account.userId)?.get(code)?.has(number) ?? false,
    totalCorrects: right,
    totalIncorrects: wrong,
    totalSkip: skipped,
    percentComplete,
  };
};

const questionOf = (who: Who, code: string, stepId: string) =>
  recordOf(who, code, taskOf(stepId, who.origin));

const detailOf = (who: Who, code: string, stepId: string) => {
  const task = taskOf(stepId, who.origin);
  const group = groupOf(tasksOf(code, who.origin), task);
  if (group.length === 0) return { typeData: 0, dataStandard: recordOf(who, code, task) };
  return {
    typeData: 1,
    dataMaterial: {
      listStep: group.map(one => recordOf(who, code, one)),
      dataMix: { contentHtml: task.passage },
    },
  };
};

const answerBody = {
  dataOptionId: 'list?',
  dataOptionText: 'list?',
  dataTextAnswer: 'any?',
  textAnswer: 'string?',
  problemId: 'string',
  stepId: 'string',
  isSkip: 'boolean?',
  studentDoRight: 'boolean?',
  testId: 'string?',
  urlAudio: 'string?',
} as const;

interface Answer extends Given {
  problemId: string;
  stepId: string;
  isSkip?: boolean | null;
}

const speakingOf = ({ right }: Task, { urlAudio }: Given, { db, origin }: Who) => {
  if (!('spoken' in right) || !urlAudio) return undefined;
  const recording = db.files.get(decodeURIComponent(urlAudio.replace(`${origin}/storage/`, '')));
  if (!recording) throw new HttpError(400, 'The recording was not uploaded');
  return { payload: assess(right.spoken, recording.bytes) };
};

const judge = (who: Who, answer: Answer) => {
  const task = taskOf(answer.stepId, who.origin);
  const speaking = speakingOf(task, answer, who);
  const score = speaking && JSON.parse(speaking.payload).utterance[0].nativeness_score;
  const isAnswer = !answer.isSkip && (score === undefined ? isRight(task, answer) : score >= 50);
  return {
    isAnswer,
    speaking,
    ...marksOf(task, answer),
    flashcardId: findProblem(answer.problemId).chapter.id,
  };
};

function grade(who: Who, answer: Answer) {
  const { problemId, stepId, isSkip } = answer;
  const judged = judge(who, answer);
  const outcome = isSkip ? 'skipped' : judged.isAnswer ? 'right' : 'wrong';
  attemptOf(who, problemId).outcomes[stepId] = outcome;
  const { status, percentComplete, next } = figuresOf(who, problemId);
  return { ...judged, status, percentComplete, nextStepId: status === 2 ? '' : next?.stepId };
}

const modelAnswer = {
  handle: ({ params, ...who }: Who & { params: { stepId: string } }) => {
    const task = taskOf(params.stepId, who.origin);
    return { status: 1, typeAnswer: task.question.typeAnswer, explain: task.explain };
  },
};

const upload = ({ origin }: Who, key: string) => ({
  preSignedUrl: presign(origin, key),
  urlFile: `${origin}/storage/${key.split('/').map(encodeURIComponent).join('/')}`,
});

export const playingRoutes = [
  ...routes('main', {
    'GET api/practice/:code/:stepId': {
      handle: ({ params, ...who }) => questionOf(who, params.code, params.stepId),
    },
    'GET api/practice/questions/detail/:code/:stepId': {
      handle: ({ params, ...who }) => detailOf(who, params.code, params.stepId),
    },
    'POST api/practice/questions/sendanswer': {
      body: answerBody,
      handle: ({ body, ...who }) => grade(who, body),
    },
    'POST api/practice/questions/studentCheckAnswer': {
      body: answerBody,
      // The status only says that the mark was taken: after the last one there is no next step.
      handle: ({ body, ...who }) => ({ ...grade(who, body), status: 1 }),
    },
    'GET api/practice/questions/NoAnswer/detail/:stepId': modelAnswer,
    'GET api/practice/questions/noanswer/detail/:stepId': modelAnswer,

    'GET api/practice/questions/testview/:stepId/:code': {
      handle: ({ params, ...who }) => questionOf(who, params.code, params.stepId),
    },
    'POST api/practice/questions/testview/sendanswer/:stepId/:code': {
      body: answerBody,
      handle: ({ body, ...who }) => ({ ...judge(who, body), status: 1, nextStepId: body.stepId }),
    },

    'POST api/practice/speaking/pre-signed-url': {
      body: { extensionFile: 'string', fileName: 'string', stepId: 'id' },
      handle: ({ body, ...who }) => {
        const { stepId, extensionFile } = body;
        const name = `${stepId}-${who.now()}.${extensionFile}`;
        return { status: 1, data: upload(who, `practice/${who.account.userId}/${name}`) };
      },
    },
    'GET api/question/pre-signed-url/report/:number': {
      handle: ({ params, ...who }) =>
        upload(who, `report/${who.account.userId}/${params.number}-${who.now()}.jpg`),
    },
    'POST api/question/report': {
      body: {
        contentReport: 'string',
        error: 'any?',
        file: 'any?',
        linkImg: 'string?',
        gradeId: 'string?',
        numberQuestion: 'id?',
        subjectId: 'string?',
      },
      handle: () => ({ status: 200, msg: 'OK' }),
    },
  }),
  ...routes('storage', {
    'GET learning/bells.wav': {
      auth: false,
      headers: false,
      handle: () =>
        file(wav([0, 0.7, 1.4, 2.1].map(at => ({ at, pitch: 81, lasts: 0.9 }))), 'audio/wav'),
    },
  }),
];
