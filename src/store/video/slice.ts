import { createAction, type PayloadAction } from '@reduxjs/toolkit';
import {
  asList,
  failureForms,
  requestAction,
  requestActions,
  requestReducer,
} from '../request/slice';
import type {
  CourseTopic,
  CourseTopics,
  VideoCourse,
  VideoLesson,
  VideoSubject,
  VideoTopic,
  VideoTopicDetail,
} from './types';

type Id = string | number;

const subjectActions = requestActions('subjectVideoSlice/', failureForms.record);
export const subjects = subjectActions<{ token?: string }, VideoSubject[]>(
  'getListSubjectVideo',
  'getListSubjectVideoSuccess',
  'getListSubjectVideoFaild',
);

const videoActions = requestActions('videoSlice/', failureForms.error);

/** Of these a failure looks like a reply without content, so they have no action for it. */
const neverFailing = <Args extends object, Reply, Kept = Reply>(
  request: string,
  success: string,
) => ({
  action: requestAction<Args, Reply>(`videoSlice/${request}`),
  success: createAction<Kept>(`videoSlice/${success}`),
});

interface OfTopic {
  topicId: Id;
}
interface OfSubTopic extends OfTopic {
  subTopicId: Id;
}
type SubTopics = OfTopic & { data: VideoTopic<VideoLesson>[] };
type Lessons = OfSubTopic & { data: VideoLesson[] };

export const topics = neverFailing<
  { token?: string; courseId: string },
  CourseTopics,
  { topics: CourseTopic[]; courseIntro: string }
>('getDataVideoFromCourseId', 'getDataVideoFromCourseIdSuccess');
export const subTopics = neverFailing<OfTopic & { token?: string }, SubTopics['data'], SubTopics>(
  'getVideoSubTopicV2',
  'getDataVideoSubTopicSuccess',
);
export const lessons = neverFailing<OfSubTopic & { token?: string }, Lessons['data'], Lessons>(
  'getDataListVideoTopic',
  'getDataListVideoTopicSuccess',
);
export const lesson = videoActions<
  OfSubTopic & { token?: string; idDataTopic: string },
  VideoTopicDetail
>(
  'fetchVideoDetailFromCourseidAction',
  'fetchVideoDetailFromCourseidSuccessAction',
  'fetchVideoDetailFromCourseidFaildAction',
);

/** What the older course screen asked for, in four requests. */
export const older = {
  course: neverFailing<{ token?: string; subjectId: string }, VideoCourse[]>(
    'fetchCourseidFromSubjectIdAction',
    'fetchCourseidFromSubjectIdSuccess',
  ),
  topics: neverFailing<{ token?: string; courseId: string }, CourseTopic[]>(
    'fetchVideoFromCourseidAction',
    'fetchVideoFromCourseidSuccessAction',
  ),
  subTopics: videoActions<OfTopic & { token?: string }, SubTopics['data'], SubTopics>(
    'getSubVideoTopic',
    'getSubVideoTopicSuccess',
    'getSubVideoTopicFailed',
  ),
  lessons: videoActions<OfSubTopic & { token?: string }, Lessons['data'], Lessons>(
    'getDataVideoTopic',
    'getDataVideoTopicSuccess',
    'getDataVideoTopicFailed',
  ),
};

export const { action: getListSubjectVideo } = subjects;
export const { action: getDataVideoFromCourseId } = topics;
export const { action: getVideoSubTopicV2 } = subTopics;
export const { action: getDataListVideoTopic } = lessons;
export const { action: fetchVideoDetailFromCourseidAction } = lesson;

/** Courses that the video grid leaves to other parts of the app. */
const HIDDEN_COURSES = new Set([
  'TIENGANHLD',
  'ANHLD',
  'ANHTHPT',
  'ANHGENERAL',
  'TIENGANHVAO10',
  'VATLILD',
  'HOALD',
  'SINHLD',
  'LICHSULD',
  'DIALILD',
  'GDCDLD',
  'TOANLD',
  'IELTSBASIC',
  'IELTSINTER1',
  'IELTSINTER2',
  'IELTSADVANCED',
]);

interface SubjectVideoState {
  data: VideoSubject[];
  // Nothing here reads these: they belong to the store's public shape.
  loading: boolean;
  error: Error | null;
}

export const subjectVideoReducer = requestReducer<SubjectVideoState>(
  { data: [], loading: true, error: null },
  on => {
    on(subjects, {
      busy: 'loading',
      success: reply => ({
        data: asList(reply)
          .filter(({ id }) => !HIDDEN_COURSES.has(id))
          .sort((a, b) => a.order - b.order),
      }),
      failure: ({ error }) => ({ data: [], error }),
    });
  },
);

interface VideoState {
  courseId: string;
  /** Topics, their sub-topics, and the lessons of those, filled in as they are opened. */
  data: CourseTopic[];
  isLoading: boolean;
  // Nothing here reads these: they belong to the store's public shape.
  courseIntro: string;
  videoData: Partial<VideoTopicDetail & { idDataTopic: string }>;
  /** Id of that lesson's video at the video service. */
  videoDataId: string | undefined;
}

const initialState: VideoState = {
  courseId: '',
  courseIntro: '',
  data: [],
  videoData: {},
  videoDataId: '',
  isLoading: true,
};

/** Fills one topic of a list. An id may be a number here and its text there. */
const fill = <Content>(
  list: VideoTopic<Content>[],
  topicId: Id,
  contentOf: (topic: VideoTopic<Content>) => Content[] | undefined,
): VideoTopic<Content>[] =>
  list.map(topic =>
    String(topic.topicId) === String(topicId) ? { ...topic, dataTopics: contentOf(topic) } : topic,
  );

const fillTopic = (state: VideoState, { payload }: PayloadAction<SubTopics>) => {
  state.data = fill(state.data, payload.topicId, () => asList(payload.data));
};

const fillSubTopic = (state: VideoState, { payload }: PayloadAction<Lessons>) => {
  const { topicId, subTopicId, data } = payload;
  state.data = fill(
    state.data,
    topicId,
    ({ dataTopics }) => dataTopics && fill(dataTopics, subTopicId, () => asList(data)),
  );
};

export const videoReducer = requestReducer(initialState, (on, builder) => {
  on(lesson, {
    busy: 'isLoading',
    success: (reply, _, { idDataTopic }) => ({
      videoData: { ...reply, idDataTopic },
      videoDataId: reply.data?.url,
    }),
    failure: { videoData: {}, videoDataId: '' },
  });
  builder
    .addCase(topics.action, (state, { payload }) => {
      state.isLoading = true;
      // No other course's topics may stand there meanwhile.
      state.courseId = payload.courseId;
      state.data = [];
    })
    .addCase(topics.success, (state, { payload }) => {
      state.isLoading = false;
      state.data = asList(payload.topics);
      state.courseIntro = payload.courseIntro;
    })
    .addCase(subTopics.success, fillTopic)
    .addCase(lessons.success, fillSubTopic)
    .addCase(older.course.action, state => {
      state.isLoading = true;
    })
    .addCase(older.course.success, (state, { payload: [course] }) => {
      state.isLoading = false;
      state.courseId = course?.courseId ?? '';
      state.courseIntro = course?.courseIntro ?? '';
    })
    .addCase(older.topics.success, (state, { payload }) => {
      state.isLoading = false;
      state.data = asList(payload);
    })
    .addCase(older.subTopics.success, fillTopic)
    .addCase(older.lessons.success, fillSubTopic);
});
