import type { DataStandard, WebViewType } from '../contract/question';
import { type Html, html } from '../html';

/** To write: bank number, score, report link, bookmark, star, result icon. */
export const renderHeader = (
  question: DataStandard,
  isPractice?: boolean,
  _webViewType?: WebViewType,
  _isResult = false,
): Html => {
  const place = question.index || (question.stepIndex ?? Number.NaN) + 1 || '';
  const icons =
    isPractice &&
    html`<i class="fa fa-check-circle fa-correct" style="color:#68c721"></i>
<i class="fa fa-times-circle fa-wrong" style="color:#eb5054"></i>`;
  return html`<div class="header-container">
<span class="question-index">Câu ${place}</span>
${icons}
</div>
`;
};
