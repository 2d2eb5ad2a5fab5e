/** One filter of the test lists. */
export interface HashtagItem {
  /** Holds "PROV_" for a province, "EXAM_" for a kind of test. */
  code: string;
  name: string;
}

export interface TestPageRequest {
  token?: string;
  codeApp: string;
  pageIndex: number;
  pageSize: number;
  gradeId: string;
  subjectId: string;
  hashtags: readonly string[];
}
