import { API_BASE } from '@/shared/settings';
import { plain } from '../http/endpoints';
import { testApi } from '../test/api';
import { testPlayingApi } from '../test-playing/api';
import type { HashtagItem, TestPageRequest } from './types';

interface OneTest {
  token?: string;
  testId: string;
}

/** The key goes with an empty value: the service wants it so. */
export const getHashtagsListApi = plain<object, HashtagItem[]>({
  url: () => `${API_BASE}api/hashtag?codeApp=`,
});
export const getExamsListApi = (page: TestPageRequest) =>
  testApi.getListExemByHashtag(
    page.token,
    page.hashtags,
    page.pageIndex,
    page.pageSize,
    page.gradeId,
    page.subjectId,
    page.codeApp,
  );
export const getExamInfoApi = ({ token, testId }: OneTest) => testApi.testInfo(token, testId);
export const startExamApi = ({ token, testId }: OneTest) =>
  testPlayingApi.getTestStart({ token, params: { testId } });
