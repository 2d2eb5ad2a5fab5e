import { acceptData, acceptField, isWithheld } from '../request/accept';
import { asList } from '../request/slice';
import { row, watchRequests } from '../request/worker';
import * as classRoomApi from './api';
import * as room from './slice';

/** Nobody waits for these: screens read the slice. */
const quiet = { settle: 'none' } as const;
/** And a class that the pupil has left must not come back. */
const latest = { settle: 'none', mode: 'latest' } as const;

const rows = [
  row(room.classes, {
    ...latest,
    call: classRoomApi.getClassOnline,
    accept: reply => {
      if (reply.count !== 0) acceptField(reply, 'classList');
    },
  }),
  row(room.schedule, {
    ...latest,
    call: async ({ classId, page = 0, pages = 1 }) => {
      const ask = (_: unknown, place: number) =>
        classRoomApi.getClassRoom({ classId, page: page + place });
      const replies = await Promise.all(Array.from({ length: pages }, ask));
      return {
        ...replies[0],
        listSchedule: replies.flatMap(reply =>
          reply.count === 0 ? [] : asList(acceptField(reply, 'listSchedule')),
        ),
      };
    },
  }),
  row(room.history, { ...latest, call: classRoomApi.getClassHistory }),
  row(room.recents, { ...latest, call: classRoomApi.getRecentsOnline }),
  row(room.virtualClasses, {
    ...latest,
    call: classRoomApi.vitualClassin,
    accept: reply => {
      if (!reply.data && !isWithheld(reply)) acceptData(reply);
    },
  }),
  row(room.join, {
    call: classRoomApi.vitualJoinClass,
    mode: 'latest',
    settle: 'res',
    rejectWith: () => room.FAILED,
  }),
  row(room.tube, { ...quiet, call: classRoomApi.listVidlune }),
  row(room.tubeSubjects, { ...quiet, call: classRoomApi.listSubject }),
  row(room.hashtags, {
    call: ({ gradeCode, subjectCode }) =>
      subjectCode
        ? classRoomApi.listHashTagBySubjectCode({ gradeCode, subjectCode })
        : classRoomApi.listHashTag({ gradeCode }),
    rejectWith: () => room.FAILED,
  }),
  row(room.highlights, { ...quiet, call: classRoomApi.listLighLights }),
  row(room.filtered, { ...latest, call: classRoomApi.listData }),
  row(room.found, { ...latest, call: classRoomApi.listSearch }),
];

export const watchClassRoomAsync = watchRequests(rows);
