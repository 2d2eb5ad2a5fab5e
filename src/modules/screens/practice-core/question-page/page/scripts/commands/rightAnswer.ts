import type { ShowAnswerPayload } from '../../../contract/messages';
import { connect, type Side } from '../../lib/connectors';
import { page, type Texts } from '../../lib/page';
import { putInOrder, visibleText } from '../../lib/sortable';

const SPOKEN = 7;

/** A second answer shown on the same page must not share its cards' ids with the first. */
let copies = 0;

const connectPairs = (wrapper: JQuery, pairs: Texts) => {
  const prefix = copies > 1 ? `copy${copies}-` : '';
  wrapper.find('.cardx').each((_, card) => {
    const isLeft = card.id.includes('left') || $(card).parent().hasClass('group1');
    card.id = `${prefix}${isLeft ? 'left_' : 'right_'}${card.getAttribute('value')}`;
  });
  const isUpright = Number($('#container-fluid').attr('template')) === 42;
  const sides: Side[] = isUpright ? ['Top', 'Bottom'] : ['Left', 'Right'];
  for (const pair of pairs) {
    if (!pair) continue;
    const [left, right] = pair;
    connect(`${prefix}left_${left}`, `${prefix}right_${right}`, sides, 'rgb(16, 137, 255)');
  }
};

const fill = (wrapper: JQuery, answers: Texts) => {
  const root = $('#container-fluid');
  switch (Number(root.attr('type-view'))) {
    case 0:
      page.fillAnswerText?.(wrapper, answers);
      page.fillAnswerRadio?.(wrapper, answers);
      page.fillAnswerCheckbox?.(wrapper, answers);
      break;
    // Left as they came, these would show a wrong order as the right one.
    case 1:
      putInOrder(wrapper.find('.dragula').children(), answers, visibleText);
      break;
    case 9:
      putInOrder(wrapper.find('.drop-zone .item'), answers, item => item.getAttribute('value'));
      break;
    case 8: {
      const zones = wrapper.find('.drop-zone');
      zones.first().hide();
      page.fillAnswerDragDrop8?.(zones, wrapper.find('.zone-item'), zones.find('.item'), answers);
      break;
    }
    case 10:
      connectPairs(wrapper, answers);
      break;
    case 24:
      switch (Number(root.attr('template'))) {
        case 65:
          page.fillAnswerTemplate65?.(wrapper, answers);
          break;
        case 67:
          page.fillAnswerTemplate67?.(wrapper, answers);
          break;
        case 69:
          page.fillAnswerTemplate69?.(wrapper, answers);
          break;
        case 72:
          page.fillAnswerText72?.(wrapper, answers);
          break;
      }
  }
};

/** Pages of the kids' edition show the question once more, filled with the right answer. */
export const showRightAnswer = (answer: ShowAnswerPayload): void => {
  if ($('#container-fluid').attr('app-name') !== 'Kids') return;
  copies += 1;
  const wrapper = $('<div class="rect-container right-answer-container">');
  if (answer.typeAnswer !== SPOKEN) wrapper.append($('<div class="answer-label">').text('Đáp án'));
  wrapper.append($.parseHTML(answer.content ?? '', document, true));
  wrapper.appendTo('.question-container');
  fill(wrapper, answer.answerFreeText ?? []);
  // It is there to read. Its labels would tick the pupil's own answer, whose ids they share.
  wrapper.find('input, textarea, select, label').css('pointer-events', 'none');
};
