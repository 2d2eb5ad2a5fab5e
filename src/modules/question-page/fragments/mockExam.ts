import { type Html, html } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import type { PageMode } from '../contract/question';
import { isViewOnly } from '../kinds';

/** The passage stands whole, above each question of its group. */
export const renderMaterial = (contentHtml?: string): Html =>
  html`${contentHtml && html`<div class="q_material">${served(contentHtml)}</div>\n`}`;

export const renderViewOnlyNotice = (typeMarking: PageMode['typeMarking']): Html =>
  html`${
    isViewOnly(typeMarking) &&
    html`<div class="view-only">Chú ý ! đây là bài thi chỉ xem đề, học sinh không thực hiện làm bài trên hệ thống.</div>\n`
  }`;

/** For icons that mock exams name as they were called before. */
export const OLDER_ICONS = html`<link rel="stylesheet" href="fontawesome/css/v4-shims.min.css" disabled>\n`;
