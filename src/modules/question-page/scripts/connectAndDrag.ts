/*
 * Wraps the scripts for connecting and dragging, and tells each one through `isResult` whether the
 * page shows a result. For the connect scripts `connector` puts jsPlumb first, because scripts run
 * in page order and the code needs the library.
 */
import { html, include, script } from '@/shared/pages/html';
import connect2 from '../generated/scripts/connect2';
import connect10 from '../generated/scripts/connect10';
import drag4 from '../generated/scripts/drag4';
import drag8 from '../generated/scripts/drag8';

/** Only pages that draw connectors load their library. */
const connector = (code: string, isResult: boolean) =>
  html`${include('jsplumb.min.js')}${script(code, { isResult })}`;

export const getConnectJsPlumb2 = (isResult: boolean) => connector(connect2, isResult);
export const getConnectJsPlumb10 = (isResult: boolean) => connector(connect10, isResult);
export const getDragDropScript4 = (isResult: boolean) => script(drag4, { isResult });
export const getDragDropScript8 = (isResult: boolean) => script(drag8, { isResult });
