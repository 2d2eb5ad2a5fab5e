import { TypeAnswer } from '@/shared/constants/playerEnums';
import type { DataStandard, OptionRecord, WebViewType } from '../contract/question';
import { classes, type Html, html, nothing, raw } from '../html';
import { isSubjectMathJax } from '../kinds';

export const letterOf = (position: number): string => 'ABCDEFGH'[position] ?? 'TL';

/** An option without any id is known by its position. */
export const idOf = (option: OptionRecord, position: number) =>
  option.idOption ?? option.id ?? position;

/** To write: test and school-exam lists, true/false rows, the speaking block. */
export const renderOptions = (
  question: DataStandard,
  _webViewType?: WebViewType,
  isResult = false,
): Html => renderOptionsPractice(question, isResult);

export const renderOptionsPractice = (question: DataStandard, _isResult: boolean): Html => {
  if (question.typeAnswer !== TypeAnswer.AnOption) return nothing;
  const row = classes(
    'option-container option',
    isSubjectMathJax(question.subjectId) && 'option-mathjax',
  );
  return html`<div class="rect-options options">
${(question.options ?? []).map(
  (option, position) => html`<div class="${row}" value="${idOf(option, position)}">
<div class="hight-light-answer">Câu trả lời của bạn</div>
<div class="ans-container"><span class="ans-text">${letterOf(position)}</span></div>
<div class="option-content">${raw(option.name || option.content)}</div>
</div>
`,
)}</div>
`;
};
