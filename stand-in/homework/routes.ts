import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { presign } from '../storage/routes.ts';
import { sheetOf } from './answerSheets.ts';
import {
  answerFile,
  attemptOf,
  type HomeworkAttempt,
  isMarked,
  Status,
  seconds,
  startAttempt,
  statusOf,
  type Who,
  windowOf,
} from './attempts.ts';
import {
  type Assignment,
  assignmentsOf,
  classesOf,
  findAssignment,
  findClass,
} from './catalogue.ts';
import { askedQuestions, hasQuestions, hasSheet, questionsOf } from './questions.ts';
import { figuresOf, resultOf } from './results.ts';

const MINUTE = 60;
const NOT_STARTED = { status: 5, message: 'Bài tập chưa được bắt đầu', data: null };

const itemOf = (who: Who, assignment: Assignment) => ({
  assignId: assignment.assignId,
  name: assignment.name,
  status: statusOf(who, assignment),
  assignmentType: assignment.exam ? 1 : 0,
  ...windowOf(who, assignment),
});

const ofClass = (context: Context, classId: string) => ({
  status: 1,
  data: assignmentsOf(findClass(context.account, classId)).map(one => itemOf(context, one)),
});

/** What the pupil still has to do comes first, the next deadline on top. */
const suggestions = (context: Context) =>
  classesOf(context.account)
    .flatMap(assignmentsOf)
    .map(assignment => {
      const item = itemOf(context, assignment);
      return {
        ...item,
        startTime: item.timeStart,
        className: assignment.schoolClass.name,
        subjectCode: [assignment.schoolClass.subjectCode],
      };
    })
    .sort((a, b) => Number(a.status > 1) - Number(b.status > 1) || a.timeEnd - b.timeEnd);

const sheetFile = ({ origin }: Who, assignment: Assignment) =>
  `${origin}/storage/homework/${sheetOf(assignment).task}.pdf`;

const fileList = (who: Who, assignment: Assignment) =>
  hasSheet(assignment) || !hasQuestions(assignment) ? [sheetFile(who, assignment)] : [];

const infoOf = (who: Who, assignment: Assignment) => {
  const attempt = attemptOf(who, assignment);
  const { totalCorrect, accuracy, totalScore } = attempt?.submitTime
    ? figuresOf(who, assignment, attempt)
    : ({} as Partial<ReturnType<typeof figuresOf>>);
  return {
    name: assignment.name,
    status: statusOf(who, assignment),
    assignmentType: assignment.exam ? 1 : 0,
    assignmentContentType: assignment.content,
    duration: (assignment.exam ?? 0) * MINUTE,
    totalQuestion: questionsOf(assignment).length,
    ...(attempt?.submitTime &&
      isMarked(assignment, attempt) && { totalCorrect, accuracy, totalScore }),
    ...attempt?.mark,
    permissionViewResult: assignment.result ?? 0,
    listFile: fileList(who, assignment),
    logId: attempt?.logId,
    isExplain: true,
  };
};

const doingOf = (who: Who, assignment: Assignment, attempt: HomeworkAttempt) => ({
  assignId: assignment.assignId,
  name: assignment.name,
  logId: attempt.logId,
  assignmentType: assignment.exam ? 1 : 0,
  assignmentContentType: assignment.content,
  permissionViewResult: assignment.result ?? 0,
  startTime: attempt.startTime,
  duration: (assignment.exam ?? 0) * MINUTE,
  timeServer: seconds(who),
  data: askedQuestions(assignment),
  listFile: fileList(who, assignment),
  listAnswer: attempt.photos,
  ...answerFile(who, attempt),
});

function submit(context: Context, assignId: string) {
  const assignment = findAssignment(context.account, assignId);
  const attempt = attemptOf(context, assignment);
  if (!attempt) return NOT_STARTED;
  if (attempt.submitTime) return { status: 6, message: 'Bài đã được nộp' };
  const now = seconds(context);
  if (assignment.exam && now - attempt.startTime < 3 * MINUTE) {
    return { status: 15, message: 'NotSubmitCheckPoint' };
  }
  attempt.submitTime = now;
  return { status: 1, message: 'Thành công', data: { assignId } };
}

const detail = (context: Context, assignId: string) => {
  const assignment = findAssignment(context.account, assignId);
  if (assignment.waits && hasSheet(assignment)) {
    return { status: 4, message: 'Bài làm đang đợi chấm điểm', data: null };
  }
  const data = resultOf(context, assignment);
  return data ? { status: 1, data } : { status: 5, message: 'Bài tập chưa được nộp', data: null };
};

const uploadAddress = (origin: string, folder: string, extension: string) => {
  const key = `${folder}/${crypto.randomUUID()}.${extension}`;
  return { preSignedUrl: presign(origin, key), urlFile: `${origin}/storage/${key}` };
};

const doingAttempt = (context: Context, assignId: string) => {
  const attempt = attemptOf(context, findAssignment(context.account, assignId));
  if (!attempt || attempt.submitTime) throw new HttpError(400, 'Không có lượt làm bài đang mở');
  return attempt;
};

const file = { typeFile: 'number', urlFile: 'string' } as const;

export const homeworkRoutes = routes('main', {
  'GET api/school-online/class/student': { handle: ({ account }) => classesOf(account) },
  'GET api/school-online/class/config/:classId': {
    handle: ({ account, params }) => ({ status: 1, data: findClass(account, params.classId) }),
  },
  'GET api/school-online/class/config/study-planning/:classId': {
    handle: ({ account, params }) => ({
      status: 1,
      data: { ...findClass(account, params.classId), weeks: 35 },
    }),
  },

  'GET api/school-online/assignment/assign-student-suggest': {
    query: ['pageIndex', 'pageSize'],
    handle: context => ({
      status: 1,
      data: suggestions(context).slice(0, Number(context.query.get('pageSize'))),
    }),
  },
  'GET api/school-online/assignment/assign/class/:classId': {
    handle: context => ofClass(context, context.params.classId),
  },
  'GET api/school-online/assignment/assign/class/:classId/null': {
    handle: context => ofClass(context, context.params.classId),
  },

  'GET api/school-online/assignment/info/:assignId': {
    handle: context => ({
      status: 1,
      data: infoOf(context, findAssignment(context.account, context.params.assignId)),
    }),
  },
  'POST api/school-online/assignment/start/:assignId': {
    // Players of another family send none.
    body: 'record?',
    handle: context => {
      const assignment = findAssignment(context.account, context.params.assignId);
      const status = statusOf(context, assignment);
      if (status === Status.NotOpen || status >= Status.TimeOut) {
        return { status: 10, message: 'Bài tập không trong thời gian làm', data: null };
      }
      startAttempt(context, assignment);
      const data = {
        assignId: assignment.assignId,
        questionId: questionsOf(assignment)[0]?.stepId ?? '',
        status: statusOf(context, assignment),
      };
      return { status: 1, data };
    },
  },
  'GET api/school-online/assignment/doing/:assignId': {
    handle: context => {
      const assignment = findAssignment(context.account, context.params.assignId);
      const attempt = attemptOf(context, assignment);
      return attempt ? { status: 1, data: doingOf(context, assignment, attempt) } : NOT_STARTED;
    },
  },
  'GET api/school-online/assignment/question/:assignId': {
    handle: context => {
      const assignment = findAssignment(context.account, context.params.assignId);
      return { status: 1, data: askedQuestions(assignment) };
    },
  },
  'GET api/school-online/assignment/question/:assignId/:stepId': {
    handle: context => {
      const { assignId, stepId } = context.params;
      const questions = askedQuestions(findAssignment(context.account, assignId));
      const found = questions.find(({ dataStandard, dataMaterial }) =>
        [dataStandard, ...(dataMaterial?.data ?? [])].some(one => one?.stepId === stepId),
      );
      if (!found) throw new HttpError(404, `Không có câu hỏi "${stepId}"`);
      return { status: 1, data: found };
    },
  },
  'PUT api/school-online/assignment/question/send-answer': {
    body: { id: 'string', optionId: 'any?', optionText: 'any?', isSkip: 'boolean' },
    handle: () => ({ status: 1 }),
  },
  'PUT api/school-online/assignment-pmg/update-answer': {
    body: { assignId: 'string', listAnswer: ['string'] },
    handle: context => {
      doingAttempt(context, context.body.assignId).photos = context.body.listAnswer;
      return { status: 1 };
    },
  },
  'PUT api/school-online/assignment/submit/:assignId': {
    handle: context => submit(context, context.params.assignId),
  },
  'PUT api/school-online/assignment/submit/v2/:assignId': {
    handle: context => submit(context, context.params.assignId),
  },
  'PUT api/school-online/assignment/retry/check-point/:assignId': {
    handle: context => detail(context, context.params.assignId),
  },
  'GET api/school-online/assignment/detail/:assignId': {
    handle: context => detail(context, context.params.assignId),
  },

  'POST api/school-online/assignment/s3/assign/signed-url-attachment': {
    body: { extensionFile: 'string', fileType: 'string', assignId: 'string' },
    handle: ({ origin, body }) =>
      uploadAddress(origin, `homework/${body.assignId}`, body.extensionFile),
  },
  'POST api/school-online/assignment/s3/assign/signed-url-all-answer': {
    body: { assignId: 'string', assignmentIdLog: 'string' },
    handle: context => {
      const { preSignedUrlAnswer } = answerFile(
        context,
        doingAttempt(context, context.body.assignId),
      );
      return { status: 1, data: preSignedUrlAnswer };
    },
  },
  'POST api/school-online/exam/signedUrl/answer': {
    body: { extensionFile: 'string', fileType: 'string' },
    handle: ({ origin, body }) => uploadAddress(origin, 'exam/pictures', body.extensionFile),
  },

  'GET api/school-online/assignment-file-share/info/config/:assignId': {
    handle: context => {
      const assignment = findAssignment(context.account, context.params.assignId);
      return {
        name: assignment.name,
        description:
          'Chọn một cây trong sân trường, đo bóng của cây và bóng của một chiếc gậy dài 1 m. Tính chiều cao của cây rồi nộp ảnh, video hoặc bản trình bày của nhóm.',
        listFile: [
          { typeFile: 2, urlFile: sheetFile(context, assignment) },
          {
            typeFile: 3,
            urlFile: `${context.origin}/storage/homework/phieu-hoc-tap.docx?X-Amz-Expires=3600&X-Amz-Signature=5f1e`,
          },
          { typeFile: 8, urlFile: `${context.origin}/storage/homework/bai-lam.png` },
          { typeFile: 1, urlFile: `${context.origin}/web/hoc-lieu` },
        ],
      };
    },
  },
  'POST api/school-online/assignment-file-share/presign-upload': {
    body: { extensionFile: 'string' },
    handle: ({ origin, body }) => ({
      ...uploadAddress(origin, 'homework/shared', body.extensionFile),
      contentType: 'application/octet-stream',
    }),
  },
  'PUT api/school-online/assignment-file-share/submit': {
    body: { assignClassId: 'string', descriptionAnswer: 'string', listFileAnswer: [file] },
    handle: context => {
      const { assignClassId, ...shared } = context.body;
      const assignment = findAssignment(context.account, assignClassId);
      if (attemptOf(context, assignment)?.submitTime) {
        return { status: 6, message: 'Bài đã được nộp' };
      }
      const storage = `${context.origin}/storage/`;
      const lost = shared.listFileAnswer.find(
        ({ urlFile }) =>
          urlFile.startsWith(storage) && !context.db.files.has(urlFile.slice(storage.length)),
      );
      if (lost) throw new HttpError(400, `Nobody has stored "${lost.urlFile}"`);
      const attempt = startAttempt(context, assignment);
      Object.assign(attempt, { shared, submitTime: seconds(context) });
      return { status: 1, message: 'Thành công' };
    },
  },
  'GET api/school-online/assignment-file-share/detail/:assignId': {
    handle: context => {
      const attempt = attemptOf(context, findAssignment(context.account, context.params.assignId));
      if (!attempt?.shared) return { status: 0, message: 'Bài tập chưa được nộp', data: null };
      if (!attempt.mark) return { status: 5, message: 'Bài làm đang đợi chấm điểm', data: null };
      const { descriptionAnswer, listFileAnswer: listFile } = attempt.shared;
      return { status: 1, data: { status: 4, listFile, descriptionAnswer, ...attempt.mark } };
    },
  },
});
