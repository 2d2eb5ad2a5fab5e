type SortableParts = { _isFloating(item: JQuery): boolean };

const standsInRow = (item: JQuery): boolean => {
  const list = item.parent();
  const isFlexRow = /flex/.test(list.css('display')) && /^row/.test(list.css('flex-direction'));
  return isFlexRow || /inline|table-cell/.test(item.css('display')) || item.css('float') !== 'none';
};

/** A list whose items are sorted by finger or mouse. */
export const makeSortable = (list: JQuery, options: JQueryUI.SortableOptions): void => {
  // The library takes the items of a flexible row for a column: sideways, nothing would move.
  const { sortable } = $.ui as unknown as { sortable: { prototype: SortableParts } };
  sortable.prototype._isFloating = standsInRow;
  list.sortable({ tolerance: 'pointer', ...options }).disableSelection();
};
