/*
 * Serves single practices: the filters and the list, then starting one, fetching it, handing it in
 * and looking at the result. The list is computed rather than stored, and an id such as "LT-2-5"
 * is enough to rebuild the same content on every request. Only the pupil's attempt is kept, under
 * that id, by the functions from attempts.ts. The path runs from start through detail and submit
 * to done, which builds the content again with the work and so adds the marks.
 */
import { routes } from '../core/routes.ts';
import {
  answerFile,
  answerList,
  attemptOf,
  handIn,
  startAttempt,
  statusOf,
  workOf,
} from './attempts.ts';
import { practiceOf, questionsOf } from './material.ts';
import { withRecording } from './recording.ts';

/**
 * Handed to statusOf as the number for finished work. The mock tests in routes.ts pass 2 instead,
 * so the two constants can't be merged.
 */
const COMPLETED = 3;

const topics = [
  { code: 'EDUCATION', name: 'Education' },
  { code: 'ENVIRONMENT', name: 'Environment' },
  { code: 'TRAVEL', name: 'Travel' },
];
const questionTypes = [
  { code: 'CHOICE', name: 'Multiple choice' },
  { code: 'GAPS', name: 'Gap filling' },
];

/** "LT-2-5": the skill and the place in its list. */
const skillOf = (id: string) => Number(id.split('-')[1]);

/**
 * Topics rotate by three and question types by two. Index 4 gives LT-2-5 for skill 2, named
 * "Environment 2", of type CHOICE.
 */
const practicesOf = (skill: string) =>
  Array.from({ length: 24 }, (_, index) => {
    const topic = topics[index % topics.length] ?? topics[0];
    return {
      idPractice: `LT-${skill}-${index + 1}`,
      name: `${topic?.name} ${Math.floor(index / topics.length) + 1}`,
      topic: topic?.code,
      questionType: questionTypes[index % questionTypes.length]?.code,
    };
  });

// The callers send the token and no other header.
const headers = false;

export const ieltsPracticeRoutes = routes('main', {
  'GET api/ielts/practice/topic/': { headers, handle: () => ({ status: 1, data: topics }) },
  'GET api/ielts/practice/questionType/ALL/:skill': {
    headers,
    handle: () => ({ status: 1, data: questionTypes }),
  },
  'GET api/ielts/practice/part/:id': {
    headers,
    handle: () => ({ status: 1, data: [{ code: '1', name: 'Part 1' }] }),
  },
  'GET api/ielts/practice/listPractice/': {
    headers,
    query: ['type', 'num_page', '_limit'],
    handle: context => {
      const { query } = context;
      const skill = query.get('type') ?? '';
      // A filter that is absent falls back to the practice's own value, so the comparison holds
      // and nothing is dropped.
      const found = practicesOf(skill).filter(
        ({ topic, questionType }) =>
          topic === (query.get('topic') ?? topic) &&
          questionType === (query.get('questionType') ?? questionType),
      );
      const size = Number(query.get('_limit'));
      // Pages count from 1: page 2 with a limit of 10 starts at index 10.
      const from = (Number(query.get('num_page')) - 1) * size;
      const data = found.slice(from, from + size).map(({ idPractice, name }) => ({
        idPractice,
        name,
        status: statusOf(context, idPractice, COMPLETED),
        totalOption: questionsOf(practiceOf(idPractice)).length,
      }));
      // A page beyond the end is empty and answers 16 instead of 1, while totalRecords still
      // counts what the filters found.
      return { status: data.length ? 1 : 16, data, totalRecords: found.length };
    },
  },
  'POST api/ielts/practice/start/:id': {
    headers,
    handle: context => {
      startAttempt(context, context.params.id);
      return { status: 1 };
    },
  },
  'GET api/ielts/practice/detail/:id': {
    headers,
    handle: context => {
      const { id } = context.params;
      const skill = skillOf(id);
      // Built without the pupil's work, so that neither explanations nor right answers are part of
      // the reply.
      const content = practiceOf(id);
      const timeServer = Math.floor(context.now() / 1000);
      return {
        status: 1,
        data: {
          idPractice: id,
          typePractice: String(skill),
          timeServer,
          startTime: attemptOf(context, id)?.startTime,
          ...answerFile(context, id),
          data: [{ data: withRecording(context.origin, skill, content) }],
          questions: questionsOf(content),
        },
      };
    },
  },
  'PUT api/ielts/practice/submit/': {
    headers,
    body: { idPractice: 'string', typeSection: 'id', data: answerList },
    handle: context => {
      handIn(context, context.body.idPractice, context.body.data);
      return { status: 1 };
    },
  },
  'GET api/ielts/practice/detail/done/:id': {
    headers,
    handle: context => {
      const { id } = context.params;
      // Passing the work is what makes practiceOf mark each step; questionsOf then carries the
      // results into the strip of numbers.
      const content = practiceOf(id, workOf(context, id));
      return {
        status: 1,
        data: {
          idPractice: id,
          data: [{ data: withRecording(context.origin, skillOf(id), content) }],
          questions: questionsOf(content),
        },
      };
    },
  },
});
