import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { timed } from '../http/endpoints';
import type { ApiResponse } from '../request/types';
import type { IeltsAssignment, IeltsConfig, IeltsGroup, IeltsTests } from './types';

export const ieltsApi = {
  getGroupIelts: timed<object, ApiResponse<IeltsGroup[]>>({
    url: () => `${API_BASE}api/ielts/groups/IELTS`,
  }),
  getDetailIelts: timed<{ id: string }, ApiResponse<IeltsTests>>({
    url: ({ id }) => address`${API_BASE}api/ielts/data/${id}`,
  }),
  getConfigIelts: timed<{ ieltsId: string }, ApiResponse<IeltsConfig>>({
    url: ({ ieltsId }) => address`${API_BASE}api/ielts/config/${ieltsId}`,
  }),
  /** Its `typeSectionNow` is the section to open. */
  getConfigAssignIelts: timed<
    { ieltsId: string; configId: string },
    ApiResponse<{ typeSectionNow: number }>
  >({
    url: ({ configId, ieltsId }) =>
      address`${API_BASE}api/ielts/assignment/config/${configId}/${ieltsId}`,
  }),
  problemHierachy: timed<object, unknown[]>({ url: () => `${API_BASE}api/toefl/problemHierachy` }),
  category: timed<object, unknown[]>({ url: () => `${API_BASE}api/toefl/category` }),
  listAssign: timed<object, ApiResponse<IeltsAssignment[]>>({
    url: () => `${API_BASE}api/ielts/assignment/student/list-assign`,
  }),
  startIeltsSchool: timed<{ id: string }>({
    url: ({ id }) => address`${API_BASE}api/ielts/assignment/student/start/${id}`,
  }),

  // Nothing here calls these: they belong to the module's public interface.
  getDataPractice: timed<{ type: string; page?: number }>({
    url: ({ type, page = 1 }) =>
      address`${API_BASE}api/ielts/practice/listPractice/?type=${type}&num_page=${page}&_limit=10`,
  }),
  startPractice: timed<{ idPractice: string }>({
    method: 'POST',
    url: ({ idPractice }) => address`${API_BASE}api/ielts/practice/start/${idPractice}`,
    body: 'none',
  }),
};
