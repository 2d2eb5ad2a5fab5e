/** The engines, for everyone outside: screens by their route. */
export { HomeWorkPDF2025, HomeWorkPdf } from './players/homework/pdf/PdfHomework';
export { SchoolResultPDF } from './players/homework/pdf/result/SchoolResultPDF';
export { SchoolResultPDF2025 } from './players/homework/pdf/result/SchoolResultPDF2025';
export { HomeWorkCamera } from './players/homework/photos/HomeWorkCamera';
export { SchoolResultPmg } from './players/homework/photos/SchoolResultPmg';
export { AssigmentCorePlaying } from './players/homework/questions/AssigmentCorePlaying';
export { AssigmentCoreResult } from './players/homework/questions/AssigmentCoreResult';
export { ExamOnlinePlaying } from './players/mock-exam/ExamOnlinePlaying';
export { QuestionList, type QuestionListHandle } from './players/mock-exam/QuestionList';
export { ExamOnlineResult } from './players/mock-exam/result/ExamOnlineResult';
export { PracticeCorePlaying } from './players/practice/PracticeCorePlaying';
export { SchoolCoreResult } from './players/school-exam/result/SchoolCoreResult';
export { SchoolCorePlaying } from './players/school-exam/SchoolCorePlaying';
export { TestCorePlaying } from './players/test/TestCorePlaying';
export { TestCoreResult } from './players/test/TestCoreResult';
export { BOOKMARKS_A_PAGE, renderBookmarks, renderListBookmark } from './question-page';
export { VideoLessonCore } from './video-lesson/VideoLessonCore';
export { GoogleDrive, Vimeo, YouTubeVideo } from './video-lesson/viewers';
