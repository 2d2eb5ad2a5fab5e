import { platformName } from '@/platform/device-info';
import { TypeApp } from '@/shared/constants/playerEnums';
import { escapeHtml } from './html';
import { OLD_ICONS, renderWebReview } from './renderWebReview';

/** Puts a text into the first bold element that holds the placeholder. */
const fill = (advice: string, placeholder: string, text: string) => {
  const inner = '(?:(?!</\\2>)[\\s\\S])*?';
  const element = new RegExp(
    `(<(b|strong)(?:\\s[^>]*)?>)${inner}\\{\\{${placeholder}\\}\\}${inner}</\\2>`,
    'i',
  );
  return advice.replace(
    element,
    (_all, start: string, tag: string) => `${start}${escapeHtml(text)}</${tag}>`,
  );
};

// Links of the advice sell courses, which an app from the App Store may not do.
const HIDDEN_LINKS = platformName === 'ios' ? '<style>a{display:none}</style>' : '';

/** What the services advise after a test, with its title and score filled in. */
export const renderAdvicePage = (advice: string, title: string, score: number | string): string => {
  const titled = fill(advice, 'title', `Chúc mừng em đã hoàn thành bài ${title}`);
  const whole = fill(titled, 'totalScore', `Điểm số bài thi của em là: ${score}`);
  return renderWebReview(HIDDEN_LINKS + whole, TypeApp.Velmora, undefined, OLD_ICONS);
};
