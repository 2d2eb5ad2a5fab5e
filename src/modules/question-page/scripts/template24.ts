/*
 * Picks the script for a template number and wraps it with `script`. The number keypad's script is
 * also given `isResult`; the others get nothing but their source. A missing or unlisted number
 * yields `nothing`.
 */
import { ScriptedTemplate } from '@/shared/constants/playerEnums';
import { type Html, nothing, script } from '@/shared/pages/html';
import dropDowns from '../generated/scripts/dropDowns';
import keyRow from '../generated/scripts/keyRow';
import numberKeypad from '../generated/scripts/numberKeypad';
import recordButtons from '../generated/scripts/recordButtons';
import tilesToLine from '../generated/scripts/tilesToLine';
import tilesToSlots from '../generated/scripts/tilesToSlots';

/** The kids templates of view type 24 that have a script of their own. */
export const getKidsScript24 = (template: number | undefined, isResult: boolean): Html => {
  // The cast checks nothing at run time, so numbers outside the enum still reach `default`.
  const known = template as ScriptedTemplate | undefined;
  switch (known) {
    case ScriptedTemplate.TilesToLine:
      return script(tilesToLine);
    case ScriptedTemplate.TilesToSlots:
      return script(tilesToSlots);
    case ScriptedTemplate.DropDowns:
      return script(dropDowns);
    case ScriptedTemplate.RecordButtons:
      return script(recordButtons);
    case ScriptedTemplate.NumberKeypad:
      return script(numberKeypad, { isResult });
    case ScriptedTemplate.KeyRow:
      return script(keyRow);
    case undefined:
      return nothing;
    default:
      // A new enum member without a case stops the type check here.
      known satisfies never;
      return nothing;
  }
};
