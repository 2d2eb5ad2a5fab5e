import { page, type Texts } from './page';

type SortableParts = { _isFloating(item: JQuery): boolean };

const standsInRow = (item: JQuery): boolean => {
  const list = item.parent();
  const isFlexRow = /flex/.test(list.css('display')) && /^row/.test(list.css('flex-direction'));
  return isFlexRow || /inline|table-cell/.test(item.css('display')) || item.css('float') !== 'none';
};

/** A list whose items are sorted by finger or mouse. It tells of every drag, also of vain ones. */
export const makeSortable = (
  list: JQuery,
  onEnd: (sorted: JQuery, isChanged: boolean) => void,
): void => {
  if (list.length === 0) return;
  // The library takes the items of a flexible row for a column: sideways, nothing would move.
  const { sortable } = $.ui as unknown as { sortable: { prototype: SortableParts } };
  sortable.prototype._isFloating = standsInRow;
  let isChanged = false;
  list
    .sortable({
      tolerance: 'pointer',
      start: () => {
        isChanged = false;
      },
      update: () => {
        isChanged = true;
      },
      stop() {
        const sorted = $(this as unknown as HTMLElement);
        if (page.isLocked) sorted.sortable('cancel');
        else onEnd(sorted, isChanged);
      },
    })
    .disableSelection();
};

// biome-ignore lint/performance/useDomNodeTextContent: a set formula hides its source there
export const visibleText = (item: HTMLElement): string => item.innerText.trim();

/** Moves the named items behind all others of their list, in the order given. False if one lacks. */
export const putInOrder = (
  items: JQuery,
  names: Texts,
  nameOf: (item: HTMLElement) => string | null,
): boolean => {
  const left = items.toArray();
  let isWhole = true;
  for (const name of names) {
    const position = left.findIndex(item => nameOf(item) === name);
    const [item] = position < 0 ? [] : left.splice(position, 1);
    item?.parentElement?.appendChild(item);
    isWhole = isWhole && item !== undefined;
  }
  return isWhole;
};
