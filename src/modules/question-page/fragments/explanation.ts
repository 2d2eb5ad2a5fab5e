import { TypeAnswer, TypeApp } from '@/shared/constants/playerEnums';
import { type Html, html, nothing } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import { type DataStandard, WebViewType } from '../contract/question';
import { isK12, isKids } from '../kinds';

export const renderExplain = (
  typeApp: TypeApp,
  question: DataStandard,
  isPractice?: boolean,
  webViewType?: WebViewType,
): Html => {
  const text = served(question.explainQuestion || question.explain);
  const isDue = isPractice === true || question.rightAnswer !== undefined;
  switch (typeApp) {
    case TypeApp.Velmora:
      return isDue || webViewType === WebViewType.Assigment ? renderExplainVelmora(text) : nothing;
    case TypeApp.Corvane:
      return isDue ? renderExplainCorvane(text) : nothing;
    case TypeApp.Tarv:
      return isDue ? renderExplainTarv(text) : nothing;
    case TypeApp.Kids:
      return renderExplainKids(text, question);
    default:
      return nothing;
  }
};

export const renderExplainVelmora = (
  text: Html,
): Html => html`<div id="explain" class="rect-container explain-velmora">
<div class="panel-explain"><b class="title">Giải đáp</b></div>
<div class="content-explain">${text}</div>
</div>
`;

const withBulb =
  (edition: string) =>
  (text: Html): Html =>
    html`<div id="explain" class="rect-container explain-${edition}">
<div class="panel-explain panel-${edition}"><i class="far fa-lightbulb" style="margin-right:10px"></i><b>Hướng dẫn giải</b></div>
<div class="content-explain">${text}</div>
</div>
`;

export const renderExplainCorvane = withBulb('corvane');
export const renderExplainTarv = withBulb('tarv');

export const renderExplainKids = (text: Html, question: DataStandard): Html => {
  const { typeAnswer, rightAnswer } = question;
  const checked = String(rightAnswer) === 'true' ? '#C7F6DF' : '#F8D4DD';
  const color = typeAnswer === TypeAnswer.AIEnglish ? '#c3bcf5' : checked;
  return html`<div id="explain" class="rect-container explain explain-kids" style="background:${color}">
<div class="panel-explain panel-kids"><img src="icon_brain.png" alt="" style="width:20px;height:20px"><b>Hướng dẫn giải</b></div>
<div class="ex-content-container"><div class="side-explain"></div><div class="content-explain">${text}</div></div>
</div>
`;
};

/** Its numbers come with the answer check. */
export const renderStatistatic = (typeApp: TypeApp, typeAnswer?: number): Html =>
  typeApp === TypeApp.Velmora && isK12(typeAnswer)
    ? html`<div id="explain-statistatic" class="rect-container" style="justify-content:space-around">
<span style="color:#4CAF79"><i class="fa fa-pencil-alt" style="color:#4CAF79"></i> <b id="people-answerd">?</b> người đã trả lời</span>
<span style="color:#4CAF79"><i class="fa fa-bolt" style="color:#ffc107"></i> <b id="people-percent-answerd">?%</b> trả lời đúng</span>
</div>
`
    : nothing;

export const renderButtonExplain = (typeApp: TypeApp, typeAnswer?: number): Html =>
  typeApp === TypeApp.Velmora && !isKids(typeAnswer) ? renderButtonExplainVelmora() : nothing;

const BUTTON =
  'display:none;margin:0 5px;padding:10px 14px;border:1px solid #eaeaea;border-radius:15px;background:#fff;font:inherit';

/** Hidden here: pages of spoken answers carry no sheet that would hide them. */
export const renderButtonExplainVelmora =
  (): Html => html`<div id="button-explain-container" style="display:none;justify-content:center;margin:14px 0 10px">
<button type="button" id="review" style="${BUTTON};color:#1caff6"><i class="fa fa-sync"></i> Xem lại khái niệm</button>
<button type="button" id="lesson" style="${BUTTON};color:#c06d94"><i class="fa fa-video"></i> Xem bài giảng</button>
</div>
`;
