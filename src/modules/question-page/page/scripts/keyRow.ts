/*
 * Builds a row of keys from a list on the page and writes with them into the box that carries the
 * `selected` attribute. That is the first box at the start and then the one tapped last. A key
 * changes the box's text, adjusts its width and sends the values of all inputs. Without a list no
 * keys are built.
 */
import { whenReady } from '@/shared/pages/page/lib/signals';
import { fillTexts, savedAnswer, sendTexts, textInputs, valuesOf } from '../lib/answer';
import { page } from '../lib/page';
import { readConfig } from '../lib/tiles';

page.fillAnswerText72 = (root, answers) => {
  if (answers.length === 0) return;
  const inputs = textInputs(root).attr('spellcheck', 'false');
  fillTexts(inputs, answers);
  inputs.each((_, input) => page.adjustWidth(input));
};

whenReady(() => {
  const view = $('.template-72').first();
  const holder = $('#config');
  const texts = readConfig<string[]>(holder);
  if (!Array.isArray(texts)) return;

  const inputs = textInputs(view.find('.question-container'));
  // `inputmode` none keeps the screen keyboard closed, as the keys replace it. Number inputs are
  // left out and can't be selected, but their values are sent with the rest.
  const boxes = inputs.not('[type=number]').attr({ inputmode: 'none', spellcheck: 'false' });
  const select = (box: HTMLInputElement | undefined) => {
    boxes.removeAttr('selected');
    box?.setAttribute('selected', '');
  };
  select(boxes[0]);
  page.fillAnswerText72?.(view, savedAnswer(view));

  const send = () => sendTexts(valuesOf(inputs));
  // A keyboard that is plugged in still writes into the boxes.
  inputs.on('change', send);
  boxes.on('click', function () {
    select(this);
  });

  const write = (change: (text: string) => string) =>
    function (this: HTMLElement) {
      const box = boxes.filter('[selected]')[0];
      if (!box || $(this).prop('disabled')) return;
      box.value = change(box.value);
      page.adjustWidth(box);
      // A value set by a script raises no change event, so the answer must be sent from here.
      send();
    };
  const key = (text: string) =>
    $('<div class="keyoption">')
      .attr('data-value', text)
      .text(text)
      .on(
        'click',
        write(written => written + text),
      );
  // Erasing empties the whole box, not just its last character.
  const erase = $('<div class="keyoption backspace">').on(
    'click',
    write(() => ''),
  );
  // The keys take the place of the list in the same element, which is why the list is read before.
  holder.empty().append($('<div class="keynumbers">').append(texts.map(key), key(' '), erase));

  view
    .find('.dashed-line span')
    .filter((_, { innerHTML }) => innerHTML.includes('&nbsp;') || innerHTML.trim() === '')
    .css('min-width', '1.5rem');
});
