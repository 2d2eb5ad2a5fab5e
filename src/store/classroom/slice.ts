import { asList, requestActions, requestReducer } from '../request/slice';
import type { ApiResponse } from '../request/types';
import type {
  JoinReply,
  OnlineClass,
  OnlineClassList,
  OnlineClassSchedule,
  ScheduleList,
  TubeQuery,
  TubeVideo,
  VirtualClassWeek,
} from './types';

export const FAILED = 'Có lỗi xảy ra!';
/** Whatever went wrong. */
const actions = requestActions('classOnlineSlice/', () => ({ error: FAILED }));

export const classes = actions<
  { token?: string; page?: number; isLoadingClass?: boolean },
  OnlineClassList
>(
  'fetchOnlineFromCourseidAction',
  'fetchOnlineFromCourseidSuccess',
  'fetchOnlineFromCourseidFaild',
);
export const schedule = actions<
  {
    token?: string;
    classId: string;
    page?: number;
    /** So many at once, in place of those that are shown. These stay until then, and after a failure. */
    pages?: number;
    isLoadingClassRoom: boolean;
  },
  ScheduleList
>(
  'fetchRoomOnlineFromCourseidAction',
  'fetchRoomOnlineFromCourseidSuccess',
  'fetchRoomOnlineFromCourseidFaild',
);
export const history = actions<{ token?: string; classId: string; userId: string }, ScheduleList>(
  'fetchHistoryOnlineFromCourseidAction',
  'fetchHistoryOnlineFromCourseidSuccess',
  'fetchHistoryOnlineFromCourseidFaild',
);
export const recents = actions<
  { token?: string; classId: string; isLoadingClassRoom: boolean },
  ScheduleList
>(
  'fetchRecentsOnlineFromCourseidAction',
  'fetchRecentsOnlineFromCourseidSuccess',
  'fetchRecentsOnlineFromCourseidFaild',
);
export const virtualClasses = actions<
  { token?: string; start: number; end: number },
  ApiResponse<VirtualClassWeek>
>('fetchViatualClassRoomAction', 'fetchViatualClassRoomSuccess', 'fetchViatualClassRoomFaild');
export const join = actions<{ token?: string; scheduleId: string }, JoinReply>(
  'fetchViatualJoinClassAction',
  'fetchViatualJoinClassSuccess',
  'fetchViatualJoinClassFaild',
);

/** The video library. */
export const tube = actions<TubeQuery & { hashtag: string }, TubeVideo[]>(
  'fetchListVidluneAction',
  'fetchListVidluneSuccess',
  'fetchListVidluneFaild',
);
export const tubeSubjects = actions<{ gradeCode: string }, object[]>(
  'fetchListSubjectAction',
  'fetchListSubjectSuccess',
  'fetchListSubjectFaild',
);
export const hashtags = actions<{ gradeCode: string; subjectCode?: string }, object[]>(
  'fetchHashTagAction',
  'fetchHashTagSuccess',
  'fetchHashTagFaild',
);
export const highlights = actions<
  { gradeCode: string; numPage: number; pageSize: number },
  TubeVideo[]
>('fetchHighLightAction', 'fetchHighLightSuccess', 'fetchHighLightFaild');
export const filtered = actions<
  TubeQuery & { subjectCode: string; hashtag: string; textString: string },
  TubeVideo[]
>('fetchListDataAction', 'fetchListDataSuccess', 'fetchListDataFaild');
export const found = actions<TubeQuery & { textString: string }, TubeVideo[]>(
  'fetchListSearchAction',
  'fetchListSearchSuccess',
  'fetchListSearchFaild',
);

export const { action: fetchOnlineFromCourseidAction } = classes;
export const { action: fetchRoomOnlineFromCourseidAction } = schedule;
export const { action: fetchHistoryOnlineFromCourseidAction } = history;
export const { action: fetchRecentsOnlineFromCourseidAction } = recents;
export const { action: fetchViatualClassRoomAction } = virtualClasses;
export const { action: fetchViatualJoinClassAction } = join;

/** Stands in the class list while it loads. */
type Placeholder = number;
const LOADING: Placeholder[] = [0, 1, 2, 3, 4];

interface ClassOnlineState {
  listClass: (OnlineClass | Placeholder)[];
  /** The pupil has no class: screens introduce the classes instead. */
  checkRegister: boolean;
  loadingMore: boolean;
  notMoreData: boolean;
  classErrors: string | null;
  scheduleList: OnlineClassSchedule[];
  isLoadingClassRoom: boolean;
  recents: OnlineClassSchedule[];
  joinClass: JoinReply & { error?: string };
  // Nothing here reads these: they belong to the store's public shape.
  isLoadingClass: boolean;
  error: string | null;
  /** The lessons that the pupil joined. */
  studentId: OnlineClassSchedule[];
  isLoadingHistory: boolean;
  isLoadingRecents: boolean;
  virtual: Partial<VirtualClassWeek>;
  isLoadVirtual: boolean;
  isJoinClass: boolean;
  listTube: TubeVideo[];
  isVidlune: boolean;
  subjectTube: object[];
  isSubject: boolean;
  hashTag: object[];
  isHashTag: boolean;
  highLights: TubeVideo[];
  isHighLight: boolean;
  listData: TubeVideo[];
  isListData: boolean;
  listSearch: TubeVideo[];
  isListSearch: boolean;
}

const initialState: ClassOnlineState = {
  listClass: LOADING,
  checkRegister: true,
  isLoadingClass: true,
  loadingMore: false,
  notMoreData: true,
  classErrors: null,
  error: null,
  scheduleList: [],
  isLoadingClassRoom: true,
  studentId: [],
  isLoadingHistory: true,
  recents: [],
  isLoadingRecents: true,
  virtual: [] as object,
  isLoadVirtual: true,
  joinClass: {},
  isJoinClass: true,
  listTube: [],
  isVidlune: true,
  subjectTube: [],
  isSubject: true,
  hashTag: [],
  isHashTag: true,
  highLights: [],
  isHighLight: true,
  listData: [],
  isListData: true,
  listSearch: [],
  isListSearch: true,
};

const classListAfter = (
  { count, classList }: OnlineClassList,
  listClass: ClassOnlineState['listClass'],
): Partial<ClassOnlineState> => {
  const loaded = listClass.filter(item => typeof item !== 'number');
  // The count decides, whatever the list holds.
  const more = count === 0 ? [] : asList(classList);
  if (more.length > 0) return { listClass: [...loaded, ...more], checkRegister: false };
  const isWithoutClass = count === 0 && loaded.length === 0;
  return {
    listClass: loaded,
    notMoreData: true,
    ...(isWithoutClass && { checkRegister: true }),
  };
};

export const classOnlineReducer = requestReducer(initialState, on => {
  on(classes, {
    request: ({ isLoadingClass }) =>
      isLoadingClass
        ? { listClass: LOADING, isLoadingClass: true, notMoreData: false, classErrors: null }
        : { classErrors: null, loadingMore: true },
    success: (reply, { listClass }) => ({
      ...classListAfter(reply, listClass),
      isLoadingClass: false,
      loadingMore: false,
      classErrors: null,
    }),
    failure: ({ error }) => ({
      listClass: [],
      checkRegister: false,
      isLoadingClass: false,
      loadingMore: false,
      classErrors: error,
      error,
    }),
  });

  on(schedule, {
    request: ({ isLoadingClassRoom }) => ({
      ...(isLoadingClassRoom && { scheduleList: [] }),
      isLoadingClassRoom,
      loadingMore: true,
    }),
    success: ({ count, listSchedule }, { scheduleList }, { page }) => {
      const more = asList(listSchedule);
      const isOver = count === 0;
      return {
        scheduleList: isOver ? [] : page ? [...scheduleList, ...more] : more,
        notMoreData: isOver || more.length === 0,
        isLoadingClassRoom: false,
        loadingMore: false,
      };
    },
    failure: ({ error }, { scheduleList }, { pages }) => ({
      error,
      scheduleList: pages ? scheduleList : [],
      isLoadingClassRoom: false,
      loadingMore: false,
    }),
  });
  on(history, {
    busy: 'isLoadingHistory',
    success: ({ listSchedule }) => ({ studentId: asList(listSchedule) }),
    failure: ({ error }) => ({ error, studentId: [] }),
  });
  on(recents, {
    request: ({ isLoadingClassRoom }) => ({
      ...(isLoadingClassRoom && { recents: [] }),
      isLoadingRecents: isLoadingClassRoom,
    }),
    success: ({ listSchedule }) => ({ recents: asList(listSchedule), isLoadingRecents: false }),
    failure: ({ error }) => ({ error, recents: [], isLoadingRecents: false }),
  });

  on(virtualClasses, {
    busy: 'isLoadVirtual',
    success: ({ data }) => ({ virtual: data ?? ([] as object) }),
    failure: { virtual: [] as object },
  });
  on(join, {
    busy: 'isJoinClass',
    success: reply => ({ joinClass: reply }),
    failure: joinClass => ({ joinClass }),
  });

  on(tube, { busy: 'isVidlune', keeps: 'listTube' });
  on(tubeSubjects, { busy: 'isSubject', keeps: 'subjectTube' });
  on(hashtags, { busy: 'isHashTag', keeps: 'hashTag' });
  on(highlights, { busy: 'isHighLight', keeps: 'highLights' });
  on(filtered, { busy: 'isListData', keeps: 'listData' });
  on(found, { busy: 'isListSearch', keeps: 'listSearch' });
});
