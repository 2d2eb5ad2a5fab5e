/*
 * Wraps generated scripts for the page, one getter for each script. The sources are fixed at
 * import, and a getter takes no data from the question but the template number in the last one.
 */
import { nothing, script } from '@/shared/pages/html';
import findWords from '../generated/scripts/findWords';
import inputs from '../generated/scripts/inputs';
import painting from '../generated/scripts/painting';
import rightWrong from '../generated/scripts/rightWrong';
import sortList from '../generated/scripts/sortList';
import sortZone from '../generated/scripts/sortZone';

export const getHtmlInputScript0 = () => script(inputs);
export const getSortDagularScript1 = () => script(sortList);
export const getPaintingColorScript3 = () => script(painting);
export const getRightWrongRadioScript5 = () => script(rightWrong);
export const getFindWordsScript7 = () => script(findWords);
/**
 * Without a template the comparison fails too, so the result is `nothing`.
 */
export const getSortDagularScript9 = (template?: number) =>
  template === 35 ? script(sortZone) : nothing;
