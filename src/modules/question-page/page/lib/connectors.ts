import { whenMoved } from '@/shared/pages/page/lib/layout';

/** Lines between two cards, drawn by jsPlumb (loaded only by pages that connect). */
type JsPlumb = {
  init(): void;
  connect(options: object): unknown;
  repaintEverything(): void;
  removeAllEndpoints(element: Element | string): void;
  deleteEveryConnection(): void;
  deleteEveryEndpoint(): void;
};

export type Side = 'Top' | 'Bottom' | 'Left' | 'Right';

export const jsPlumb = (): JsPlumb | undefined => {
  const library = (window as { jsPlumb?: JsPlumb }).jsPlumb;
  // By itself it starts a little after the page is ready, when saved lines are long due.
  library?.init();
  return library;
};

/** Cards are named by their ids. A pair whose cards aren't both on the page draws nothing. */
export const connect = (from: string, to: string, sides: Side[], stroke: string): unknown => {
  if (!document.getElementById(from) || !document.getElementById(to)) return undefined;
  return jsPlumb()?.connect({
    source: from,
    target: to,
    anchors: [sides, sides],
    // A finger on its end would pull the line off, and the answer would still hold the pair.
    detachable: false,
    connector: ['Bezier', { stub: 1, curviness: 25 }],
    paintStyle: { stroke, strokeWidth: 2 },
    endpoint: ['Dot', { radius: 3, hoverClass: 'myEndpointHover', cssClass: 'myCssClass' }],
  });
};

/** Lines alone: the question has pictures of its own. */
export const removeConnectors = (): void => {
  jsPlumb()?.deleteEveryConnection();
  jsPlumb()?.deleteEveryEndpoint();
};

const repaint = (): void => jsPlumb()?.repaintEverything();

export const repaintWhenMoved = (): void => whenMoved(repaint);
