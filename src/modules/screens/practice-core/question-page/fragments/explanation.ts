import type { TypeApp } from '@/shared/constants/playerEnums';
import type { DataStandard, WebViewType } from '../contract/question';
import { type Html, html, nothing, raw } from '../html';

/** To write: the other editions and the rules by page mode. */
export const renderExplain = (
  _typeApp: TypeApp,
  question: DataStandard,
  _isPractice?: boolean,
  _webViewType?: WebViewType,
): Html => html`<div id="explain" class="rect-container explain-velmora">
<div class="panel-explain"><b class="title">Giải đáp</b></div>
<div class="content-explain">${raw(question.explainQuestion || question.explain)}</div>
</div>
`;

/** To write. */
export const renderStatistatic = (_typeApp: TypeApp, _typeAnswer?: number): Html => nothing;

/** To write. */
export const renderButtonExplain = (_typeApp: TypeApp, _typeAnswer?: number): Html => nothing;
