import { type RequestRow, watchRequests } from '../request/worker';
import * as classRoomApi from './api';
import * as room from './slice';
import type { OnlineClassList } from './types';

/** Nobody waits for these: screens read the slice. */
const quiet = { settle: 'none' } as const;
/** And a class that the pupil has left must not come back. */
const latest = { settle: 'none', mode: 'latest' } as const;

const rows: RequestRow[] = [
  {
    ...room.classes,
    ...latest,
    call: classRoomApi.getClassOnline,
    accept: ({ count, classList }: OnlineClassList) => {
      if (count !== 0 && !Array.isArray(classList)) throw new Error('No class list');
    },
  },
  { ...room.schedule, ...latest, call: classRoomApi.getClassRoom },
  { ...room.history, ...latest, call: classRoomApi.getClassHistory },
  { ...room.recents, ...latest, call: classRoomApi.getRecentsOnline },
  { ...room.virtualClasses, ...latest, call: classRoomApi.vitualClassin },
  {
    ...room.join,
    call: classRoomApi.vitualJoinClass,
    mode: 'latest',
    settle: 'res',
    rejectWith: () => room.FAILED,
  },
  { ...room.tube, ...quiet, call: classRoomApi.listVidlune },
  { ...room.tubeSubjects, ...quiet, call: classRoomApi.listSubject },
  {
    ...room.hashtags,
    call: payload =>
      payload.subjectCode
        ? classRoomApi.listHashTagBySubjectCode(payload)
        : classRoomApi.listHashTag(payload),
    rejectWith: () => room.FAILED,
  },
  { ...room.highlights, ...quiet, call: classRoomApi.listLighLights },
  { ...room.filtered, ...latest, call: classRoomApi.listData },
  { ...room.found, ...latest, call: classRoomApi.listSearch },
];

export const watchClassRoomAsync = watchRequests(rows);
