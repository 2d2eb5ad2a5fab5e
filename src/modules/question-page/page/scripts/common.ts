/*
 * Gives the shared page object its basic tools: posting messages to the app around the page,
 * reading the question's attributes, writing times and sizing inputs. Other scripts call them
 * through that object, so this must have run before they do.
 */
import { jsonField } from '@/shared/messages/codec';
import { page, type Texts } from '../lib/page';

const SEPARATOR = '---';

const parse = (text: string | null | undefined): unknown => {
  try {
    return JSON.parse(text ?? '[]');
  } catch {
    return [];
  }
};

const twoDigits = (value: number) => `0${value}`.slice(-2);

const element = <T extends Element>(of: T | JQuery | null | undefined): T | undefined =>
  (of instanceof Element ? of : of?.get(0)) as T | undefined;

Object.assign(page, {
  postMessage: (key, value) =>
    window.ReactNativeWebView?.postMessage(key + SEPARATOR + jsonField(value)),

  parseObject: parse,

  getAttributeData: root => {
    const read = (name: string) => element(root)?.getAttribute(name) ?? undefined;
    const list = (name: string): Texts => {
      const value = parse(read(name));
      // Valid JSON need not be a list: "null" would come through parse as null.
      return Array.isArray(value) ? value : [];
    };
    return {
      userOptionText: list('user-option-text'),
      answerFreeText: list('answer-free-text'),
      typeview: Number(read('type-view')),
      template: Number(read('template')),
      appname: read('app-name'),
    };
  },

  convertCountdown: seconds => {
    const hours = Math.floor(seconds / 3600);
    // 3725 seconds become "01:02:05", and 65 become "01:05": hours show only when there are some.
    const rest = [Math.floor(seconds / 60) % 60, seconds % 60];
    return (hours > 0 ? [hours, ...rest] : rest).map(twoDigits).join(':');
  },

  adjustWidth: of => {
    const input = element(of) as HTMLInputElement | undefined;
    if (!input) return;
    // An input can't tell how wide its text is. A hidden span in the same font can, but only while
    // it is in the document; "pre" keeps spaces that would otherwise collapse.
    const ruler = document.createElement('span');
    const { font, letterSpacing } = getComputedStyle(input);
    Object.assign(ruler.style, { position: 'absolute', visibility: 'hidden', whiteSpace: 'pre' });
    Object.assign(ruler.style, { font, letterSpacing });
    ruler.textContent = input.value;
    document.body.appendChild(ruler);
    input.style.width = `${Math.max(15, ruler.offsetWidth + 8)}px`;
    ruler.remove();
  },
} as Partial<typeof page>);
