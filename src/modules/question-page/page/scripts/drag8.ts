/*
 * Puts items into the zones of numbered slots, first from the saved answer and then by dragging.
 * `put` writes the zone's value on the dropped item, or an empty one back at the source, and then
 * sends the values of all items. `fillAnswerDragDrop8` also hangs on `page` for other callers.
 */
import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts, withValue } from '../lib/answer';
import { isMockExam } from '../lib/mockExam';
import { page, type Texts } from '../lib/page';

declare const args: { isResult: boolean };

const fillAnswerDragDrop8 = (sources: JQuery, slots: JQuery, items: JQuery, answers: Texts) => {
  items.each((position, item) => {
    $(item).attr('tabindex', position);
    const answer = answers[position];
    const target = answer ? withValue(slots.find('.drop-zone'), answer).first() : $();
    // An item that has already left the source stays where it is, so a second call doesn't move
    // it.
    if (target.length === 0 || !$(item).closest(sources).length) return;
    $(item)
      .attr('value', answer ?? '')
      .appendTo(target);
  });
};

page.fillAnswerDragDrop8 = fillAnswerDragDrop8;

whenReady(() => {
  const view = $('.typeview-8');
  const question = view.find('.question-container');
  const slots = question.find(isMockExam ? '.zone-item' : '.zone-container .zone-item');
  const source = isMockExam
    ? question.find('.drop-zone').not(slots.find('.drop-zone'))
    : question.find('#scroll-box .drop-zone');
  // The numbers must stand before the saved answer is filled in, which looks for zones by them.
  if (isMockExam) slots.find('.drop-zone').attr('value', position => position + 1);
  // Collected before any item moves: this keeps the first order, by which answers are matched to
  // items, and includes those that leave the source.
  const items = source.find('.item');
  fillAnswerDragDrop8(source, slots, items, savedAnswer(view));
  if (args.isResult || items.length === 0) return;

  const put = (item: JQuery, target: JQuery, value: string) => {
    // The offsets left by the drag would push the item away from its place in the new zone.
    item.css({ top: '', left: '' }).attr('value', value).appendTo(target);
    sendTexts(items.toArray().map(each => each.getAttribute('value') ?? ''));
  };
  const accept = (item: JQuery) => !page.isLocked && items.is(item);
  items.draggable({ revert: 'invalid', zIndex: 100 });
  source.droppable({ accept, drop: (_, { draggable }) => put(draggable, source, '') });
  slots.each((_, slot) => {
    const zone = $(slot).find('.drop-zone').first();
    $(slot).droppable({
      accept,
      drop: (_event, { draggable }) => put(draggable, zone, zone.attr('value') ?? ''),
    });
  });
});
