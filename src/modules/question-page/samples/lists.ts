/** What browser tests and tools build lists of questions with. */
export { renderHtmlExamOnlineResult } from '../exam/renderHtmlExamOnlineResult';
export { renderBookmarks, renderListBookmark } from '../exam/renderListBookmark';
