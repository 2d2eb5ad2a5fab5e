/*
 * Wraps the generated scripts that take an answer, one function for each. `getRegularJs` picks
 * among the first four by answer type and leaves them out of result pages, while
 * `getScriptEventJs` adds the image preview to both.
 */
import { script } from '@/shared/pages/html';
import editorAndMedia from '../generated/scripts/editorAndMedia';
import imagePreview from '../generated/scripts/imagePreview';
import singleChoice from '../generated/scripts/singleChoice';
import textBox from '../generated/scripts/textBox';
import trueFalse from '../generated/scripts/trueFalse';

export const getAnOptionEvent = () => script(singleChoice);
export const getManyOptionEvent = () => script(trueFalse);
export const textAreaOption = () => script(textBox);
export const getScriptMediaAndEditor = () => script(editorAndMedia);
export const getScriptShowImagePreview = () => script(imagePreview);
