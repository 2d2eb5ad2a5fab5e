import { TypeApp } from '@/shared/constants/playerEnums';
import { LESSONS } from '@/shared/pages/formulas';
import { OLD_ICONS, renderWebReview } from '@/shared/pages/renderWebReview';
import type { QuestionPageCommand, ShowAnswerPayload } from '../contract/messages';
import { type DataStandard, type PageMode, WebViewType } from '../contract/question';
import { renderMathJaxSchoolOnline } from '../exam/question';
import { renderHtml } from '../renderHtml';
import { renderTestResult } from '../renderTestResult';

/** A question to look at and to test with. Its name is its key in `samples`. */
export type Sample = {
  question: DataStandard;
  typeApp?: TypeApp;
  mode?: PageMode;
  /** Shown as the read-only page of a result screen. */
  isResult?: boolean;
  /** Its `content` is a lesson to read; there is no question. */
  isLesson?: boolean;
  /** A question of a mock exam; its saved answer stands in the record. */
  isMockExam?: boolean;
  /** Selectors tapped one after another, for the picture of the answered page. */
  taps?: string[];
  /** The reply to the answer check, for a third picture. */
  answer?: ShowAnswerPayload;
  /** Further commands to try in the workbench. */
  commands?: QuestionPageCommand[];
};

export const PRACTICE: PageMode = { isPractice: true, webViewType: WebViewType.Default };
export const TEST: PageMode = { isPractice: false, webViewType: WebViewType.Default };
export const HOMEWORK: PageMode = { isPractice: false, webViewType: WebViewType.Assigment };
export const SCHOOL_EXAM: PageMode = { isPractice: true, webViewType: WebViewType.School };

const mockExam = (record: DataStandard, typeMarking: PageMode['typeMarking']) => {
  const { index = 1, userOptionId, userOptionText, imageAnswer, question, content } = record;
  return renderMathJaxSchoolOnline(
    { ...record, typeMarking },
    'TOAN',
    index,
    false,
    question ?? content,
    record.dataMix?.contentHtml,
    2,
    index,
    { dataOptionId: userOptionId, dataOptionText: userOptionText, imageAnswer },
  );
};

export const documentOf = (sample: Sample) => {
  const { question, typeApp = TypeApp.Velmora, mode, isResult, isLesson, isMockExam } = sample;
  if (isLesson) return renderWebReview(question.content, typeApp, LESSONS, OLD_ICONS);
  if (isMockExam) return mockExam(question, mode?.typeMarking);
  return isResult
    ? renderTestResult(question, typeApp, mode ?? {})
    : renderHtml(question, typeApp, mode ?? PRACTICE);
};
