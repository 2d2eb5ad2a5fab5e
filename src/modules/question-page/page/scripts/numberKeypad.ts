import { whenReady } from '@/shared/pages/page/lib/signals';
import { fillTexts, savedAnswer, sendTexts, textInputs, valuesOf } from '../lib/answer';
import { page } from '../lib/page';

declare const args: { isResult: boolean };

const boxesIn = (root: JQuery) => textInputs(root).not('[type=number]');
const boxes = boxesIn($('.question-container'));
const symbol = ($('.answer-input').attr('symbol') ?? '').trim();
let focused = boxes[0];

const focus = (box: HTMLInputElement | undefined) => {
  focused = box;
  boxes.css('border-color', '#2b4182');
  if (box) box.style.borderColor = 'rgb(255, 165, 0)';
};

const send = () => sendTexts(valuesOf(boxes));

const write = (text: string) => {
  if (!focused) return;
  focused.value = text;
  page.adjustWidth(focused);
  send();
};

const type = (character: string) => {
  if (args.isResult || !focused || character === '') return;
  const limit = Number(focused.getAttribute('limit')) || Number.POSITIVE_INFINITY;
  if (focused.value.length < limit) write(focused.value + character);
};

page.clickNumberCal = digit => type(String(digit));
page.clickNumberSymbolCal = () => type(symbol);
page.clickDelNumberCal = () => {
  if (!args.isResult && focused?.value) write(focused.value.slice(0, -1));
};

page.fillAnswerTemplate69 = (root, answers) => {
  const inputs = boxesIn(root);
  fillTexts(inputs, answers);
  inputs.each((_, input) => page.adjustWidth(input));
};

const key = (text: string, press: () => void, kind = '') =>
  $('<div>').addClass(`numberkey ${kind}`.trim()).text(text).on('click', press);

const digit = (value: number) => key(String(value), () => page.clickNumberCal?.(value));

const rows = [
  [1, 2, 3].map(digit),
  [4, 5, 6].map(digit),
  [7, 8, 9].map(digit),
  [
    key(symbol, () => page.clickNumberSymbolCal?.(), 'symbol'),
    digit(0),
    key('', () => page.clickDelNumberCal?.(), 'backspace').attr('title', 'Xoá'),
  ],
];

// A keyboard that is plugged in still writes into the boxes.
boxes.attr('inputmode', 'none').on({
  click() {
    focus(this as HTMLInputElement);
  },
  change: send,
});
focus(focused);
$('<div class="caculator">')
  .append(
    $('<div class="message hidden">').text('Hãy chọn một ô cần nhập!'),
    $('<div class="keynumbers">').append(rows.map(keys => $('<div class="rowkeys">').append(keys))),
  )
  .appendTo($('.app-container .question-container').first());

whenReady(() => {
  $('.template-69').each((_, view) => page.fillAnswerTemplate69?.($(view), savedAnswer($(view))));
});
