/*
 * Fills a copy of the question with its right answer and says whether the copy now shows all of
 * it. The type-view and template attributes of the page's container choose one filler from two
 * tables; it gets the copy, the list of answers and a prefix for ids. Several fillers lean on
 * functions that other scripts may have put on the page object. Nearly all check their result by
 * counting or looking up what stands in the copy afterwards, so that a caller can drop a half
 * filled one.
 */
import { ScriptedTemplate, TypeView } from '@/shared/constants/playerEnums';
import { textInputs, valuesOf } from '../../lib/answer';
import { connect, type Side } from '../../lib/connectors';
import { fillRows, paintAll, STATEMENTS, tickAll } from '../../lib/marks';
import { page, type Texts } from '../../lib/page';
import { putInOrder, visibleText } from '../../lib/sortable';
import { showTiles } from '../../lib/tiles';

/** Puts the right answer into a copy of the question. False if the copy doesn't show all of it. */
type Fill = (copy: JQuery, answers: Texts, prefix: string) => boolean;

/** For kinds whose right answer is nothing to fill in. */
const asServed: Fill = () => true;

const BLUE = 'rgb(16, 137, 255)';

const isWritten = (copy: JQuery) => valuesOf(textInputs(copy)).some(value => value !== '');

const given = (answers: Texts) => answers.filter(answer => answer);

/** Each pair names its two cards by one character each. Draws all lines or none. */
const connectAll = (
  pairs: Texts,
  sides: Side[],
  idOf: (side: 'left' | 'right', name: string) => string,
) => {
  // The pair "13" joins left card 1 to right card 3. Empty answers draw no line.
  const lines = given(pairs).map(pair => [
    idOf('left', pair?.[0] ?? ''),
    idOf('right', pair?.[1] ?? ''),
  ]);
  // All ends are looked up before the first line is drawn: one missing card must not leave half an
  // answer. An empty list passes.
  if (!lines.every(ends => ends.every(id => document.getElementById(id)))) return false;
  for (const [left = '', right = ''] of lines) connect(left, right, sides, BLUE);
  return true;
};

const judgeAll = (rows: JQuery, answers: Texts, prefix: string) => {
  fillRows(rows, `${prefix}right`, answers);
  // Ticks are counted over all rows together: four statements need four ticks.
  return rows.find(':checked').length === rows.length;
};

const fillInputs: Fill = (copy, answers, prefix) => {
  const statements = copy.find(STATEMENTS);
  // Rows of statements are judged by their ticks alone; none of the fillers below runs for them.
  if (statements.length > 0) return judgeAll(statements, answers, prefix);
  page.fillAnswerText?.(copy, answers);
  page.fillAnswerRadio?.(copy, answers);
  page.fillAnswerCheckbox?.(copy, answers);
  // Looked up only now, since the calls above may have ticked something.
  const choices = copy.find(':radio:checked');
  const boxes = copy.find(':checkbox');
  // With checkboxes in the copy their number decides: three answers that aren't empty need three
  // ticks, and text areas are not looked at.
  if (boxes.length > 0) return boxes.filter(':checked').length === given(answers).length;
  const areas = copy.find('textarea[type=text]');
  areas.each((position, area) => {
    $(area).val(answers[position] ?? '');
  });
  // Without checkboxes one sign is enough: a ticked radio button, a text area, or a text input
  // that isn't empty.
  return choices.length + areas.length > 0 || isWritten(copy);
};

const connectColumns: Fill = (copy, answers, prefix) => {
  for (const side of ['left', 'right']) {
    copy.find(`.${side}-pointer`).each((position, card) => {
      // Ids count from 1 in the order of the page, as the answers do: "21" joins left_2 to
      // right_1. The prefix keeps a second copy's cards apart from the first one's.
      card.id = `${prefix}${side}_${position + 1}`;
    });
  }
  return connectAll(answers, ['Left', 'Right'], (side, place) => `${prefix}${side}_${place}`);
};

const connectGroups: Fill = (copy, answers, prefix) => {
  copy.find('.cardx').each((_, card) => {
    // Read before the next line overwrites the id it looks at. Here a card goes by its value
    // attribute, not by its place.
    const isLeft = card.id.includes('left') || $(card).parent().hasClass('group1');
    card.id = `${prefix}${isLeft ? 'left_' : 'right_'}${card.getAttribute('value')}`;
  });
  // In this template one group stands above the other, so lines leave at the top and bottom
  // instead of the sides.
  const isUpright = Number($('#container-fluid').attr('template')) === 42;
  const sides: Side[] = isUpright ? ['Top', 'Bottom'] : ['Left', 'Right'];
  return connectAll(answers, sides, (side, value) => `${prefix}${side}_${value}`);
};

const paintCells: Fill = (copy, answers) => {
  const cells = copy.find('.numbrook-answer');
  const swatches = copy.find('.numbrook-select');
  paintAll(cells, swatches, answers);
  swatches.hide();
  // A painted cell is known by its value attribute; there must be as many as answers that aren't
  // empty.
  return cells.filter('[value]').length === given(answers).length;
};

const putIntoZones: Fill = (copy, answers) => {
  const zones = copy.find('.dropable-number .item-less .box-dragula');
  const pictures = copy.find('.dragula img').toArray();
  return pictures.every((picture, position) => {
    // The answer at a picture's position is the number of its zone, counted from 1: "2" puts it
    // into zones.eq(1). A picture without a number stays where it is. For a zone that doesn't
    // exist nothing is appended, the closest zone is missing, and the filling ends as failed.
    const number = answers[position];
    return (
      !number ||
      $(picture)
        .appendTo(zones.eq(Number(number) - 1))
        .closest(zones).length > 0
    );
  });
};

const putIntoSlots: Fill = (copy, answers) => {
  const zones = copy.find('.drop-zone');
  const slots = copy.find('.zone-item');
  zones.first().hide();
  page.fillAnswerDragDrop8?.(zones, slots, zones.find('.item'), answers);
  // Also false when the page has no such filler while answers are given: the slots then stay
  // without items.
  return slots.find('.item').length === given(answers).length;
};

const BY_TEMPLATE: Record<ScriptedTemplate, Fill> = {
  [ScriptedTemplate.TilesToLine]: (copy, answers) => {
    page.fillAnswerTemplate65?.(copy, answers);
    return true;
  },
  [ScriptedTemplate.TilesToSlots]: (copy, answers) => {
    showTiles(copy, answers);
    return true;
  },
  [ScriptedTemplate.DropDowns]: (copy, answers) => {
    page.fillAnswerTemplate67?.(copy, answers);
    // A select without a chosen value, or with an empty one, makes the copy incomplete.
    return copy
      .find('select')
      .toArray()
      .every(select => $(select).val());
  },
  [ScriptedTemplate.RecordButtons]: asServed,
  [ScriptedTemplate.NumberKeypad]: (copy, answers) => {
    page.fillAnswerTemplate69?.(copy, answers);
    return isWritten(copy);
  },
  [ScriptedTemplate.KeyRow]: (copy, answers) => {
    page.fillAnswerText72?.(copy, answers);
    return isWritten(copy);
  },
};

const BY_VIEW: Record<Exclude<TypeView, typeof TypeView.ByTemplate>, Fill> = {
  [TypeView.Inputs]: fillInputs,
  [TypeView.SortList]: (copy, answers) =>
    putInOrder(copy.find('.dragula').children(), answers, visibleText),
  [TypeView.ConnectColumns]: connectColumns,
  [TypeView.Painting]: paintCells,
  [TypeView.DragPictures]: putIntoZones,
  [TypeView.RightWrong]: (copy, answers, prefix) =>
    judgeAll(copy.find('.numbrook-question'), answers, prefix),
  [TypeView.Dots]: asServed,
  [TypeView.FindWords]: (copy, answers) => {
    const boxes = copy.find<HTMLInputElement>(':checkbox');
    tickAll(boxes, answers);
    // Empty answers count here too: the ticks must match the whole length of the list.
    return boxes.filter(':checked').length === answers.length;
  },
  [TypeView.DragItems]: putIntoSlots,
  // Sorted like the list above, but items are recognised by their value attribute instead of their
  // visible text.
  [TypeView.SortZone]: (copy, answers) =>
    putInOrder(copy.find('.drop-zone .item'), answers, item => item.getAttribute('value')),
  [TypeView.ConnectCards]: connectGroups,
};

export const fillRightAnswer: Fill = (copy, answers, prefix) => {
  // Kind and template are those of the page itself; the copy is only what gets filled.
  const root = $('#container-fluid');
  const view = Number(root.attr('type-view')) as TypeView;
  const fill =
    view === TypeView.ByTemplate
      ? BY_TEMPLATE[Number(root.attr('template')) as ScriptedTemplate]
      : BY_VIEW[view];
  // A missing or unknown kind finds no entry in the table. The copy then stays as it came and
  // counts as complete.
  return (fill ?? asServed)(copy, answers, prefix);
};
