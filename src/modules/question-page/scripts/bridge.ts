import common from '../generated/scripts/common';
import formulas from '../generated/scripts/formulas';
import readOnly from '../generated/scripts/readOnly';
import { include, script } from '@/shared/pages/html';

export const getCommonPostMessageJs = () => script(common);

const LIBRARIES = [
  'jquery.min.js',
  'jquery-ui.min.js',
  'jquery-pull-touch.js',
  'MathJax.min.js',
  'ckeditor.js',
];

export const getLibraryJs = () => LIBRARIES.map(include);

/** Keeps the page invisible until its formulas are set. Pages with `#container-fluid` only. */
export const configsMathJaxJs = () => script(formulas);

/**
 * Result pages only lose their inputs. An inert page (`isInert`) takes no answer of any kind,
 * while its sounds and videos still play.
 */
export const disabledInputEvent = (isInert = false) => script(readOnly, { isInert });
