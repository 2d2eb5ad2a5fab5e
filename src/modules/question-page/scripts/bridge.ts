import { include, script } from '@/shared/pages/html';
import common from '../generated/scripts/common';
import readOnly from '../generated/scripts/readOnly';

export const getCommonPostMessageJs = () => script(common);

const LIBRARIES = [
  'jquery.min.js',
  'jquery-ui.min.js',
  'jquery-pull-touch.js',
  'MathJax.min.js',
  'ckeditor.js',
];

export const getLibraryJs = () => LIBRARIES.map(include);

/**
 * Result pages only lose their inputs. An inert page (`isInert`) takes no answer of any kind,
 * while its sounds and videos still play.
 */
export const disabledInputEvent = (isInert = false) => script(readOnly, { isInert });
