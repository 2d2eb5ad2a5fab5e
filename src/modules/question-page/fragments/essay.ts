import { AssignmentContentType } from '@/shared/constants/enums';
import { TypeAnswer } from '@/shared/constants/playerEnums';
import { type Html, html, nothing } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import { type DataStandard, WebViewType } from '../contract/question';
import { renderAttached, renderEassayImageAnswer, renderEassayPictures } from './attachments';

const textOf = ({ userOptionText = [] }: DataStandard): string => userOptionText.join(',');

export const renderEassay = (
  question: DataStandard,
  webViewType?: WebViewType,
  isResult = false,
): Html => {
  switch (question.typeAnswer) {
    case TypeAnswer.TextOption:
    case TypeAnswer.NoAnswer:
      if (webViewType === WebViewType.School) return renderEassayExamShool(question, isResult);
      if (webViewType === WebViewType.Assigment)
        return renderEassayWithEditorAssigment(question, isResult);
      if (webViewType === WebViewType.MockExam) return renderEassayMockExam(question);
      return renderEassayDefault(question);
    case TypeAnswer.ManyText:
      return question.assigmentContenType === AssignmentContentType.docx2025
        ? renderEassayDocx2025(question)
        : nothing;
    default:
      return nothing;
  }
};

const textBox = (question: DataStandard, placeholder = 'Nhập đáp án'): Html => {
  const text = textOf(question);
  // Browsers drop a line break that opens the box.
  const start = text.startsWith('\n') && '\n';
  return html`<textarea id="text-area" class="text-area" rows="4" style="width:100%;box-sizing:border-box" placeholder="${placeholder}">${start}${text}</textarea>\n`;
};

export const renderEassayDefault = (question: DataStandard): Html =>
  html`<div class="rect-container" style="margin-top:10px">${textBox(question)}</div>\n`;

export const renderEassayWithEditorAssigment = (question: DataStandard, isResult = false): Html =>
  question.typeAnswer === TypeAnswer.NoAnswer
    ? html`${renderEassayLink(question)}${isResult ? renderWritten(question) : renderEassayEditor()}`
    : renderEassayDefault(question);

export const renderEassayLink = ({ linkAnswer }: DataStandard): Html =>
  html`<div class="rect-container"><div class="wrap-link">
<input type="text" class="input-link" placeholder="Nhập đường dẫn" value="${linkAnswer}"><span class="label">Đường dẫn</span>
</div></div>
`;

export const renderEassayEditor = (): Html => html`<div class="rect-container">
<button type="button" id="bt-add-image-ckeditor" class="button" onclick="postMessage('sendImage', null)">Thêm ảnh</button>
<div class="block-image-choosed"></div>
<div id="editor"></div>
</div>
`;

const WRITTEN_STYLE =
  '<style>body{margin:0;font:16px/1.5 sans-serif;color:#333;overflow-wrap:anywhere}p{margin:0 0 8px}img{max-width:100%}figure{margin:8px 0}</style>';

/** The essay in a frame of its own, where nothing runs: it is HTML from a pupil's hand. */
const renderWritten = (question: DataStandard): Html => {
  const written = textOf(question);
  if (!written) return nothing;
  return html`<div class="rect-container">
<iframe title="Bài làm" sandbox="allow-same-origin" srcdoc="${WRITTEN_STYLE}${written}" style="display:block;width:100%;border:0" onload="this.style.height=this.contentDocument.documentElement.scrollHeight+'px'"></iframe>
</div>
`;
};

export const renderEassayExamShool = (question: DataStandard, isResult = false): Html =>
  isResult
    ? renderEassayExplain(question)
    : html`${renderEassayDefault(question)}${renderEassayImageAnswer(question.imageAnswer, question.stepId)}`;

/** Pictures go beside the text, under a control of their own. */
const renderEassayMockExam = (question: DataStandard): Html => {
  const { typeAnswer, imageAnswer, stepId } = question;
  const isRich = typeAnswer === TypeAnswer.NoAnswer;
  return html`<div class="rect-container" style="margin-top:10px">${isRich ? html`<div id="editor"></div>` : textBox(question, 'Nhập câu trả lời')}</div>
${renderEassayPictures(imageAnswer, stepId)}`;
};

export const renderEassayExplain = (
  question: DataStandard,
): Html => html`<div class="rect-container eassay-explain">
<div><i class="fa fa-map-signs"></i> <span class="title">Lời giải</span></div>
<div class="box-explain">${served(question.explain)}</div>
<div><i class="fa fa-list"></i> <b class="title">Bài làm của học sinh</b></div>
<div class="box-user-answer">
${renderTextAnswerUser(question)}${renderAttached(question.imageAnswer)}</div>
</div>
`;

export const renderTextAnswerUser = (question: DataStandard): Html =>
  question.userOptionText?.length ? textBox(question) : nothing;

export const renderEassayDocx2025 = (
  question: DataStandard,
): Html => html`<div class="rect-container" style="display:flex;justify-content:center;align-items:center">
<label for="text-area" style="margin-right:10px">Đáp án</label>
<input type="text" id="text-area" class="text-area" style="width:100px;padding:6px;color:inherit;font:inherit;text-align:center;border:2px solid #D7E1FF" value="${textOf(question)}">
</div>
`;
