/*
 * Ties the custom properties that stylesheets read to picture addresses. The badge is a data
 * address built in code and needs no request; the others join a base from the settings with a file
 * name.
 */
import { cssUrl } from '@/shared/pages/html';
import { KIDS_WEB_ASSET_BASE, TEMPLATE_ICON_BASE } from '@/shared/settings';
import { iconNative } from '../scripts/speakingPictures';

/**
 * The two parts are joined as they are: no slash is put between them.
 */
const template = (file: string) => cssUrl(`${TEMPLATE_ICON_BASE}${file}`);

/** Pictures that stylesheets draw. A page loads those alone that it shows. */
export const pictures = {
  '--speaker': template('icon-speaker.svg'),
  '--wave': template('icon-wave.svg'),
  '--snail': template('icon-snail.svg'),
  '--micro': template('question-template/icon-micro.svg'),
  '--ear': template('question-template/icon-ear.svg'),
  '--ear-listening': template('question-template/icon-ear-listening.svg'),
  '--backspace': template('question-template/icon-backspace.svg'),
  '--book-spine': cssUrl(`${KIDS_WEB_ASSET_BASE}assets/learn/practices/icon-spine-book.svg`),
  '--score-badge': cssUrl(iconNative),
};
