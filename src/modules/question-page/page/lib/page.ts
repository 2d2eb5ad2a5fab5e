import type { BareEventKey, QuestionPageEvents } from '../../contract/messages';

export type Texts = (string | null)[];

export type PageData = {
  userOptionText: Texts;
  answerFreeText: Texts;
  typeview: number;
  template: number;
  appname: string | undefined;
};

/** Functions that one script of a page defines for all the others, and for the page's own HTML. */
export type PageFunctions = {
  /** This takes the place of the window's own function of that name. */
  postMessage<K extends keyof QuestionPageEvents>(key: K, value: QuestionPageEvents[K]): void;
  parseObject(text: string | null | undefined): unknown;
  getAttributeData(root: Element | JQuery | null | undefined): PageData;
  convertCountdown(seconds: number): string;
  adjustWidth(input: HTMLInputElement | JQuery): void;
  lockAnswer(isLocked: boolean): void;
  playAudio(address: string | null | undefined, rate?: number): void;
  shortContentHtml(): void;
  moreContentHtml(): void;
  onPreview(images: string, index: string): void;
  /** Only on a page that waits for its question. */
  takeDocument(text: string): Promise<void>;
};

/** Functions of scripts that only some pages carry. */
export type KindFunctions = {
  fillAnswerText(root: JQuery, answers: Texts): void;
  fillAnswerRadio(root: JQuery, answers: Texts): void;
  fillAnswerCheckbox(root: JQuery, answers: Texts): void;
  fillAnswerDragDrop8(sources: JQuery, slots: JQuery, items: JQuery, answers: Texts): void;
  fillAnswerTemplate65(root: JQuery, answerLine: JQuery | Texts): void;
  fillAnswerTemplate67(root: JQuery, answers: Texts): void;
  fillAnswerTemplate69(root: JQuery, answers: Texts): void;
  fillAnswerText72(root: JQuery, answers: Texts): void;
  clickNumberCal(digit: number | string): void;
  clickNumberSymbolCal(): void;
  clickDelNumberCal(): void;
  playVideoYoutube(code: string): void;
  onclickMicro(): void;
  onclickEar(): void;
  handleCheckFailPerMission(actionType: unknown, data: unknown): void;
  editor: {
    getData(): string;
    setData(html: string): void;
    enableReadOnlyMode(reason: string): void;
    disableReadOnlyMode(reason: string): void;
  };
  /** The answer is on its way, or checked: what a finger has begun must not change it any more. */
  isLocked: boolean;
};

/** The page's global functions: call them here, and define them by `Object.assign(page, { … })`. */
export const page = window as unknown as PageFunctions & Partial<KindFunctions>;

/** For the few frames that are a key alone. */
export const postBare = (key: BareEventKey): void => window.ReactNativeWebView?.postMessage(key);
