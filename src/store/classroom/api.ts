import { API_BASE, API_SCHOOL } from '@/shared/settings';
import { address } from '../http/address';
import { authed } from '../http/endpoints';
import type { ApiResponse } from '../request/types';
import type {
  JoinReply,
  OnlineClassList,
  ScheduleList,
  TubeQuery,
  TubeVideo,
  VirtualClassWeek,
} from './types';

const CLASSROOM = `${API_BASE}api/classroom/`;
const VIRTUAL = `${API_SCHOOL}virtual-class/schedule/`;
const TUBE = `${API_BASE}api/vidlune/`;

export const getClassOnline = authed<object, OnlineClassList>({
  url: () => `${CLASSROOM}class/studentclass`,
});
export const getClassRoom = authed<{ classId: string; page?: number }, ScheduleList>({
  url: ({ classId, page = 0 }) => address`${CLASSROOM}schedule/classschedule/${classId}/${page}`,
});
export const getClassHistory = authed<{ classId: string; userId: string }, ScheduleList>({
  url: ({ classId, userId }) => address`${CLASSROOM}student/getjoinschedule/${classId}/${userId}`,
});
export const getRecentsOnline = authed<{ classId: string }, ScheduleList>({
  url: ({ classId }) => address`${CLASSROOM}schedule/recentschedule/${classId}`,
});

export const vitualClassin = authed<{ start: number; end: number }, ApiResponse<VirtualClassWeek>>({
  url: ({ start, end }) => address`${VIRTUAL}list/student/${start}/${end}`,
});
export const vitualJoinClass = authed<{ scheduleId: string }, JoinReply>({
  url: ({ scheduleId }) => address`${VIRTUAL}get-login/${scheduleId}`,
});

/** The video library. */
export const listVidlune = authed<TubeQuery & { hashtag: string }, TubeVideo[]>({
  method: 'POST',
  url: () => `${TUBE}list-group-video`,
});
export const listSubject = authed<{ gradeCode: string }, object[]>({
  url: ({ gradeCode }) => address`${TUBE}listsubject/${gradeCode}`,
});
export const listHashTag = authed<{ gradeCode: string }, object[]>({
  url: ({ gradeCode }) => address`${TUBE}listhashtag/${gradeCode}`,
});
export const listHashTagBySubjectCode = authed<
  { gradeCode: string; subjectCode: string },
  object[]
>({
  url: ({ gradeCode, subjectCode }) => address`${TUBE}hashtag/${gradeCode}/${subjectCode}`,
});
export const listLighLights = authed<
  { gradeCode: string; numPage: number; pageSize: number },
  TubeVideo[]
>({
  url: ({ gradeCode, numPage, pageSize }) =>
    address`${TUBE}listhighlights?gradeCode=${gradeCode}&numPage=${numPage}&pageSize=${pageSize}`,
});
export const listData = authed<
  TubeQuery & { subjectCode: string; hashtag: string; textString: string },
  TubeVideo[]
>({
  method: 'POST',
  url: () => `${TUBE}listdata`,
});
export const listSearch = authed<TubeQuery & { textString: string }, TubeVideo[]>({
  method: 'POST',
  url: () => `${TUBE}listdata`,
});
