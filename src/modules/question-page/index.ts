export * from './contract/examMessages';
export * from './contract/messages';
export * from './contract/question';
export { renderMathJaxSchoolOnline, renderMockExamWaitingPage } from './exam/question';
export { questionsOf, renderHtmlExamOnlineResult } from './exam/renderHtmlExamOnlineResult';
export {
  BOOKMARKS_A_PAGE,
  renderBookmarks,
  renderListBookmark,
} from './exam/renderListBookmark';
export { isK12, isKids, isKidsByGradde, isNumBrook, isSubjectMathJax, isViewOnly } from './kinds';
export { renderHtml } from './renderHtml';
export { renderTestResult } from './renderTestResult';
export { renderWaitingPage, TAKE_DOCUMENT } from './renderWaitingPage';
export { getLibraryJs } from './scripts/bridge';
