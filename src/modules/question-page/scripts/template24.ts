import { type Html, nothing, script } from '@/shared/pages/html';
import dropDowns from '../generated/scripts/dropDowns';
import keyRow from '../generated/scripts/keyRow';
import numberKeypad from '../generated/scripts/numberKeypad';
import recordButtons from '../generated/scripts/recordButtons';
import tilesToLine from '../generated/scripts/tilesToLine';
import tilesToSlots from '../generated/scripts/tilesToSlots';

/** The kids templates of view type 24 that have a script of their own. */
export const getKidsScript24 = (template: number | undefined, isResult: boolean): Html => {
  switch (template) {
    case 65:
      return script(tilesToLine);
    case 66:
      return script(tilesToSlots);
    case 67:
      return script(dropDowns);
    case 68:
      return script(recordButtons);
    case 69:
      return script(numberKeypad, { isResult });
    case 72:
      return script(keyRow);
    default:
      return nothing;
  }
};
