/*
 * Runs questions answered with text boxes, radios, checkboxes or text areas. For each kind the
 * saved answer is filled in before its listener is added, and the listener sends the current
 * values. The fill functions take a root and hang on `page`, so that they can serve other copies
 * of a question. Text areas come last, because they are filled only if no other input has taken
 * the answer.
 */
import { whenReady } from '@/shared/pages/page/lib/signals';
import {
  fillTexts,
  savedAnswer,
  sendTexts,
  setChecked,
  textInputs,
  valuesOf,
  withoutLastBreak,
  withValue,
} from '../lib/answer';
import { fillRows, judgeRows, STATEMENTS, tickAll } from '../lib/marks';
import { page, type Texts } from '../lib/page';
import { onWritten } from '../lib/textBox';

const TRUE_OR_FALSE = '1';
const GROUP = 'question-answer';

const fillAnswerText = (root: JQuery, answers: Texts) => fillTexts(textInputs(root), answers);

const fillAnswerRadio = (root: JQuery, answers: Texts) => {
  if (answers.length === 0) return;
  // The answers are one value here: "3" and "5" look for a radio of the value "3,5", not for two
  // radios.
  const chosen = withValue(root.find(':radio'), answers.join(','));
  setChecked(chosen, true);
  // As after a tap: some sheets go by it.
  const holders = chosen.parent();
  holders.add(holders.find('label')).addClass('selected');
};

const fillAnswerCheckbox = (root: JQuery, answers: Texts) =>
  tickAll(root.find<HTMLInputElement>(':checkbox'), answers);

const playAudio = (address: string | null | undefined, rate = 1) => {
  const player = document.getElementById('audio') as HTMLAudioElement | null;
  if (!address || !player) return;
  $('#audioSource').attr('src', address);
  // A new source counts only after `load`, which also resets the speed; the rate must therefore be
  // set after it.
  player.load();
  player.playbackRate = rate;
  player.play().catch(() => {});
};

Object.assign(page, { fillAnswerText, fillAnswerRadio, fillAnswerCheckbox, playAudio });

whenReady(() => {
  const view = $('.typeview-0');
  const saved = savedAnswer(view);
  // The explanation may show the same boxes once more.
  const question = view.is('#container-fluid') ? view.find('.question-container') : view;

  // The elements are kept: a checked page shows the question once more, with the right answer.
  const texts = textInputs(question);
  fillAnswerText(question, saved);
  onWritten(texts, () => sendTexts(valuesOf(texts)));

  if (view.attr('type-answer') !== TRUE_OR_FALSE) {
    const statements = question.find(STATEMENTS);
    fillRows(statements, 'statement', saved);
    judgeRows(statements);
    // Radios of statement rows are left out: under the common name given below, a tick in one row
    // would clear the others.
    const radios = question.find(':radio').not(statements.find(':radio'));
    fillAnswerRadio(radios.parent(), saved);
    radios.attr('name', GROUP).on('click', function () {
      const holders = radios.parent();
      // The look of a chosen option sits on holders and labels, so it is cleared there, neighbours
      // included, before the tapped one gets it.
      holders.siblings().add(holders).add(holders.find('label')).removeClass('selected');
      const holder = $(this).parent();
      holder.add(holder.find('label')).addClass('selected');
      setChecked(radios, false);
      setChecked($(this), true);
      sendTexts(valuesOf($(this)));
    });
  }

  const boxes = question.find(':checkbox');
  fillAnswerCheckbox(question, saved);
  boxes.attr('name', GROUP).on('click', () => sendTexts(valuesOf(boxes.filter(':checked'))));

  const areas = question.find<HTMLInputElement>('textarea[type=text]');
  // Any other input would have shown the answer by now.
  if (texts.length === 0 && question.find('input:checked').length === 0) fillTexts(areas, saved);
  onWritten(areas, () => sendTexts(valuesOf(areas).map(withoutLastBreak)));
});
