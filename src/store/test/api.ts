import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { authed, plain, timed } from '../http/endpoints';
import type { ApiResponse } from '../request/types';
import type { TestConfigItem, TestDetail, TestInfo, TestSubject } from './types';

type Token = string | null | undefined;

const info = timed<{ testId: string }, TestInfo>({
  url: ({ testId }) => address`${API_BASE}api/tests/info/${testId}`,
  only200: true,
});

interface TestPage {
  hashtags: readonly string[];
  pageIndex: number;
  pageSize: number;
  gradeCode: string;
  subjectId: string;
  codeApp: string;
}
const page = plain<TestPage, ApiResponse<TestConfigItem[]>>({
  url: ({ codeApp, subjectId, pageIndex, pageSize, gradeCode, hashtags }) =>
    address`${API_BASE}api/tests/config/${codeApp}/${subjectId}?pageIndex=${pageIndex}&pageSize=${pageSize}&gradeCode=${gradeCode}` +
    hashtags.map(hashtag => address`&hashtags=${hashtag}`).join(''),
});

const category = plain<
  { testCategoryId: string; level: string | null; pageIndex: number },
  ApiResponse<TestConfigItem[]>
>({
  url: ({ testCategoryId, level, pageIndex }) =>
    address`${API_BASE}api/tests/category/detail/${testCategoryId}/${level}/${pageIndex}`,
});

export const testApi = {
  testInfo: (token: Token, testId: string) => info({ token, testId }),
  getListExemByHashtag: (
    token: Token,
    hashtags: readonly string[],
    pageIndex: number,
    pageSize: number,
    gradeCode: string,
    subjectId: string,
    codeApp: string,
  ) => page({ token, hashtags, pageIndex, pageSize, gradeCode, subjectId, codeApp }),
  /** Null when there is nothing to show, whatever the reason. */
  getCategoryDetailByTestCategoryId: (
    token: Token,
    testCategoryId: string,
    level: string | null | undefined,
    pageIndex: number,
  ) => category({ token, testCategoryId, level: level ?? null, pageIndex }).catch(() => null),
  getListSubject: plain<object, TestSubject[]>({ url: () => `${API_BASE}api/test/subject` }),
  getListSubjectMore: plain<{ gradeId: string }, TestSubject[]>({
    url: ({ gradeId }) => address`${API_BASE}api/test/subject/${gradeId}`,
  }),
  testDetail: authed<{ testId: string }, TestDetail>({
    url: ({ testId }) => address`${API_BASE}api/tests/detail/${testId}`,
  }),
};
