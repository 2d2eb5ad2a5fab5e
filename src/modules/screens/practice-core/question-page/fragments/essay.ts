import type { DataStandard, WebViewType } from '../contract/question';
import { type Html, nothing } from '../html';

/** To write. */
export const renderEassay = (
  _question: DataStandard,
  _webViewType?: WebViewType,
  _isResult = false,
): Html => nothing;
