import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { type OfSender, orElse, timed } from '../http/endpoints';
import type { ApiResponse } from '../request/types';
import { isWaiting } from './isWaiting';
import type {
  AssignmentDoingData,
  AssignmentInfo,
  AssignmentItem,
  AssignmentResultDetail,
  PictureDoingData,
  SchoolClass,
  StartedAssignment,
} from './types';

export * from './examCalls';
export * from './fileCalls';
export * from './scoreCalls';

interface OfClass {
  classId: string;
}
interface OfAssignment {
  assignId: string;
}

const ASSIGNMENT = `${API_BASE}api/school-online/assignment/`;
const theError = (error: unknown) => error as Error;

export const getListClassUser = timed<object, SchoolClass[]>({
  url: () => `${API_BASE}api/school-online/class/student`,
});
export const getListHomeWork = timed<OfClass, ApiResponse<AssignmentItem[]>>({
  url: ({ classId }) => address`${ASSIGNMENT}assign/class/${classId}/null`,
});

export const getInfoAssignment = timed<OfAssignment, ApiResponse<AssignmentInfo>>({
  url: ({ assignId }) => address`${ASSIGNMENT}info/${assignId}`,
  only200: true,
});
export const getCreateAssignments = timed<OfAssignment, ApiResponse<StartedAssignment>>({
  method: 'POST',
  url: ({ assignId }) => address`${ASSIGNMENT}start/${assignId}`,
  anyStatus: true,
});

const doing = <Data>() =>
  timed<OfAssignment, ApiResponse<Data>>({
    url: ({ assignId }) => address`${ASSIGNMENT}doing/${assignId}`,
    hasClock: true,
  });
export const getAssignmentDoing = orElse(doing<AssignmentDoingData>(), () => null);
export const getDoingPmg = doing<PictureDoingData>();

export const getListQuestionAssign = timed<OfAssignment, object>({
  url: ({ assignId }) => address`${ASSIGNMENT}question/${assignId}`,
});
export const getContentQuestion = timed<OfAssignment & { stepId: string }, object>({
  url: ({ assignId, stepId }) => address`${ASSIGNMENT}question/${assignId}/${stepId}`,
});
/** The whole list of photo addresses each time. */
export const updateAnswerPmg = timed<
  OfSender & OfAssignment & { listAnswer: string[] },
  ApiResponse
>({
  method: 'PUT',
  url: () => `${API_BASE}api/school-online/assignment-pmg/update-answer`,
});
/** Only `status` 1 means handed in; `submitProblem` tells the pupil about the others. */
export const submitV2Assignment = timed<OfSender & OfAssignment, ApiResponse>({
  method: 'PUT',
  url: ({ assignId }) => address`${ASSIGNMENT}submit/v2/${assignId}`,
  body: 'none',
  timeout: 30_000,
  anyStatus: reply => reply?.status !== undefined,
});
export const retryCheckPointCompetition = orElse(
  timed<OfAssignment, AssignmentResultDetail>({
    method: 'PUT',
    url: ({ assignId }) => address`${ASSIGNMENT}retry/check-point/${assignId}`,
    body: 'none',
  }),
  theError,
);
export const getResultDetail = orElse(
  timed<OfAssignment, AssignmentResultDetail>({
    url: ({ assignId }) => address`${ASSIGNMENT}detail/${assignId}`,
    anyStatus: isWaiting,
  }),
  theError,
);

// Nothing here calls these: they belong to the module's public interface.
const nothing = () => undefined;
export const getListClassOfStudent = getListClassUser;
export const getInfoClassOfStudent = orElse(
  timed<OfClass>({
    url: ({ classId }) => address`${API_BASE}api/school-online/class/config/${classId}`,
  }),
  theError,
);
export const getStudyPlanning = orElse(
  timed<OfClass>({
    url: ({ classId }) =>
      address`${API_BASE}api/school-online/class/config/study-planning/${classId}`,
  }),
  nothing,
);
export const getListAssignmentsOfClass = orElse(
  timed<OfClass, ApiResponse<AssignmentItem[]>>({
    url: ({ classId }) => address`${ASSIGNMENT}assign/class/${classId}`,
  }),
  nothing,
);
export const sendAnswer = timed<
  OfSender & {
    id: string;
    optionId: unknown;
    optionText: unknown;
    isSkip: boolean;
  },
  unknown
>({
  method: 'PUT',
  url: () => `${ASSIGNMENT}question/send-answer`,
});
export const submitAssignment = timed<OfSender & OfAssignment, ApiResponse>({
  method: 'PUT',
  url: ({ assignId }) => address`${ASSIGNMENT}submit/${assignId}`,
  body: 'none',
  anyStatus: true,
});
