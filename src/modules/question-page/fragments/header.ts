import { TypeAnswer } from '@/shared/constants/playerEnums';
import { type Html, html, nothing } from '@/shared/pages/html';
import { getRightAnswerStatus } from '@/store/players/rightAnswer';
import { type DataStandard, WebViewType } from '../contract/question';

const isExam = (webViewType?: WebViewType): boolean =>
  webViewType === WebViewType.School || webViewType === WebViewType.MockExam;

export const isShowNumberQuestion = (webViewType?: WebViewType): boolean => !isExam(webViewType);

export const isShowWarning = isShowNumberQuestion;

export const isShowBookMark = (webViewType?: WebViewType, isPractice?: boolean): boolean =>
  webViewType === WebViewType.Default && isPractice === true;

export const isShowReviewLate = (webViewType?: WebViewType, isPractice?: boolean): boolean =>
  webViewType === WebViewType.Default && !isPractice;

/** Sheets hide both until the answer check shows one; a result's icon shows itself. */
const icon = (isRight: boolean, display?: string): Html => {
  const [kind, color] = isRight
    ? ['check-circle fa-correct', '#68c721']
    : ['times-circle fa-wrong', '#eb5054'];
  return html`<i class="fa fa-${kind}" style="color:${color}${display}"></i>\n`;
};

const resultIcon = ({ rightAnswer, typeAnswer, userOptionText }: DataStandard): Html => {
  const status = getRightAnswerStatus(rightAnswer, typeAnswer, userOptionText);
  return typeof status === 'boolean'
    ? icon(status, ';display:inline')
    : html`<i class="fa fa-question-circle" style="color:#FFBA49"></i>\n`;
};

const scoreOf = (question: DataStandard, webViewType?: WebViewType): Html => {
  const { typeAnswer, score, scoreTeacher, scoreOption } = question;
  if (!question.maxScore) return nothing;
  const isSchool = webViewType === WebViewType.School;
  const isScored = isSchool ? (scoreOption ?? scoreTeacher) !== undefined : score || scoreTeacher;
  if (!isScored) return nothing;

  const earned = isSchool ? scoreOption?.score : score;
  const points = typeAnswer === TypeAnswer.NoAnswer ? (scoreTeacher ?? earned) : earned;
  const most = (isSchool && scoreOption?.maxScore) || question.maxScore;
  return html`<span style="color:#2B4182">(${points ?? 0} / ${most}) đ</span>\n`;
};

export const renderHeader = (
  question: DataStandard,
  isPractice?: boolean,
  webViewType?: WebViewType,
  isResult = false,
): Html => {
  const place = question.index || (question.stepIndex ?? Number.NaN) + 1 || '';
  const number = question.questionNumber || question.numberQuestion || '';
  const { bookMarkStatus, statusStep } = question;
  const markColor = bookMarkStatus === true ? 'orange' : '#AEAEAE';
  const starColor = statusStep === 2 || statusStep === 4 ? 'orange' : '#AEAEAE';
  return html`<div class="header-container">
<span class="question-index">Câu ${place}</span>
${isPractice ? [icon(true), icon(false)] : isResult && resultIcon(question)}${
  isShowNumberQuestion(webViewType) &&
  html`<span class="seprator">|</span>
<span class="number-question" id="spanIdNumber">#${number}</span>
`
}${isResult && scoreOf(question, webViewType)}${
  isShowWarning(webViewType) &&
  html`<span class="warning" id="warningStart"><a class="report-answer" id="warning" role="button"><i class="fa fa-exclamation-triangle"></i> <span class="text">Báo lỗi</span> <span class="seprator">|</span></a></span>
`
}${
  isShowBookMark(webViewType, isPractice) &&
  html`<span class="bookmark-container" id="bookmark" role="button" aria-label="Đánh dấu câu hỏi" value="${number}" bookmark-status="${String(bookMarkStatus)}"><i class="fa fa-bookmark" style="font-size:0.8em;color:${markColor}"></i></span>
`
}${
  isShowReviewLate(webViewType, isPractice) &&
  html`<span class="bookmark-container" id="review-late" role="button" aria-label="Xem lại sau"><i class="fa fa-star" style="font-size:0.8em;color:${starColor}"></i></span>
`
}${webViewType === WebViewType.MockExam && html`<span class="seprator">|</span>\n`}</div>
${
  webViewType === WebViewType.MockExam &&
  question.typeAnswer === TypeAnswer.ManyOption &&
  html`<div class="rect-container" style="margin-bottom:10px">Trong mỗi ý ở câu dưới đây, hãy chọn đúng hoặc sai.</div>\n`
}`;
};
