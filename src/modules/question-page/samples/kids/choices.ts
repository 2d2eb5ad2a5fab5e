/*
 * Builds the kids' samples that are answered by picking: radio buttons, checkboxes, or a colour
 * and then a picture. Small helpers make the markup of one choice or one statement, and `kid`
 * wraps the finished body with its template, view and right answers. Everything is built once,
 * when the module loads, and most inputs draw their ids from one shared counter, so the order of
 * the samples decides the ids. In `taps`, `nth` counts from 0, while the values of numbered
 * choices count from 1.
 */
import { TypeAnswer, TypeView } from '@/shared/constants/playerEnums';
import type { Sample } from '../sample';
import { kid, picture, SOUND } from './kid';

/**
 * Shared by all samples here, so that no two inputs made by `tick` have the same id, even across
 * samples. The three choices of `template0` take 1 to 3, the six of `template7` take 4 to 9, and
 * `template17` goes on with 10. A sample put in between shifts the ids after it, so nothing should
 * refer to them by number.
 */
let last = 0;

/** An input with its label. */
const tick = (type: 'radio' | 'checkbox', value: string, label = value, kind = '') => {
  // Raised before the markup is built, because the input's `id` and the label's `for` must read
  // the same number.
  last += 1;
  // The inputs have no `name`, so the browser itself does not group the radio buttons: picking one
  // does not clear another.
  return `<input type="${type}" class="form-check-input" id="choice-${last}" value="${value}"><label class="form-check-label ${kind}" for="choice-${last}">${label}</label>`;
};

/**
 * Takes whatever `tick` takes. Arguments left out stay left out, so the defaults of `tick` still
 * apply.
 */
const check = (...of: Parameters<typeof tick>) => `<div class="form-check">${tick(...of)}</div>`;

/**
 * The value is the position from 1, not the label: for 12, 15 and 18 the right answer `['1', '3']`
 * means 12 and 18.
 */
const items = (type: 'radio' | 'checkbox', labels: string[]) =>
  labels
    .map((label, index) => `<div class="select-item">${tick(type, `${index + 1}`, label)}</div>`)
    .join('');

/**
 * Each statement adds two labels, true first. Statement n, from 0, therefore has its labels at 2n
 * and 2n + 1, and `nth=3` is the "Sai" of the second statement.
 */
const statement = (text: string) =>
  `<div class="numbrook-question"><div class="question-value">${text}</div>
<div class="numbrook-answer">${tick('radio', 'true', 'Đúng')}</div>
<div class="numbrook-answer numbrook-answer-wrong">${tick('radio', 'false', 'Sai')}</div></div>`;

/**
 * The text is put in as HTML, which is why `8 > 7` is passed with an entity. The values are the
 * words found in `right`.
 */
const statement7 = (text: string) =>
  `<div class="row numbrook-question"><div class="col-md-7">${text}</div>
<div class="col-md-5">${check('radio', 'true', 'Đ')}${check('radio', 'false', 'S')}</div></div>`;

/**
 * Like `statement7`, but the ids come from the statement's position and leave the counter alone:
 * the first one gets `numbrook-answer-1-correct` and `numbrook-answer-1-wrong`. They are unique
 * only within one list.
 */
const named = (text: string, index: number) => {
  const button = (side: string, value: boolean, label: string) => {
    // `side` goes into the id only; the answer itself is in `value`, where the boolean is written
    // out as `true` or `false`.
    const id = `numbrook-answer-${index + 1}-${side}`;
    return `<div class="form-check"><input type="radio" id="${id}" value="${value}"><label class="form-check-label" for="${id}">${label}</label></div>`;
  };
  return `<div class="row numbrook-question"><div class="col-md-7">${text}</div>
<div class="col-md-5">${button('correct', true, 'Đ')}${button('wrong', false, 'S')}</div></div>`;
};

/**
 * Made to be handed to `map`, which supplies the index. Of the five words, the second and fourth
 * are right, so `right` says 2 and 4 while the taps say `nth=1` and `nth=3`.
 */
const word = (text: string, index: number) =>
  `<div class="flex-div">${check('checkbox', `${index + 1}`, text)}</div>`;

/**
 * For statements `right` has one entry per statement, in order; for choices it lists the values to
 * pick. In `template29` it has one colour per picture, and each tap on a colour comes before the
 * picture it paints. Only `template0` sets `typeAnswer`, which replaces the default of `kid` in
 * the question but not in the answer. The taps need not complete an answer: `template7` leaves its
 * third statement open.
 */
export const choices: Record<string, Sample> = {
  template0: kid(
    `<h1>Con vật nào biết bay?</h1>
<div class="row">${[
      ['1', 'Con chim'],
      ['2', 'Con mèo'],
      ['3', 'Con cá'],
    ]
      .map(([value = '', label]) => check('radio', value, label))
      .join('')}</div>`,
    {
      template: 0,
      typeView: TypeView.Inputs,
      typeAnswer: TypeAnswer.OneText,
      right: ['1'],
      taps: ['label >> nth=0'],
    },
  ),
  template7: kid(
    `<h2>Đúng ghi Đ, sai ghi S</h2>${['5 + 4 = 9', '10 − 3 = 6', '8 &gt; 7'].map(statement7).join('')}`,
    {
      template: 7,
      typeView: TypeView.RightWrong,
      right: ['true', 'false', 'true'],
      taps: ['.form-check-label >> nth=0', '.form-check-label >> nth=3'],
    },
  ),
  template7Named: kid(['5 + 4 = 9', '10 − 3 = 6', '8 &gt; 7'].map(named).join(''), {
    template: 7,
    typeView: TypeView.Inputs,
    right: ['true', 'false', 'true'],
    taps: ['label >> nth=0', 'label >> nth=3'],
  }),
  template17: kid(
    `<h1>Hình nào có 3 cạnh?</h1><div class="col-md-12"><div>${picture('🔺', 120)}${picture('🟦', 120)}</div>
<div class="justify-content-center">${check('radio', '1', 'Hình 1')}${check('radio', '2', 'Hình 2')}</div></div>`,
    { template: 17, typeView: TypeView.Inputs, right: ['1'], taps: ['.form-check-label >> nth=0'] },
  ),
  template24: kid(
    `<div class="title">Đây là con gì?</div><div class="content"><div class="content-img">${picture('🐘', 180)}</div></div>
<div class="list-selection">${items('radio', ['Con voi', 'Con hổ', 'Con thỏ'])}</div>`,
    {
      template: 24,
      typeView: TypeView.Inputs,
      right: ['1'],
      taps: ['.select-item label >> nth=0'],
    },
  ),
  template24Many: kid(
    `<div class="title">Chọn các số chẵn</div>
<div class="list-selection vertical-sort">${items('checkbox', ['12', '15', '18'])}</div>`,
    {
      template: 24,
      typeView: TypeView.Inputs,
      right: ['1', '3'],
      taps: ['.select-item label >> nth=0', '.select-item label >> nth=2'],
    },
  ),
  template24Pictures: kid(
    `<div class="title">Quả nào màu vàng?</div>
<div class="list-selection img-content-4">${items(
      'radio',
      ['🍌', '🍓', '🍇', '🥝'].map(sign => picture(sign)),
    )}</div>`,
    {
      template: 24,
      typeView: TypeView.Inputs,
      right: ['1'],
      taps: ['.select-item label >> nth=0'],
    },
  ),
  template24Audio: kid(
    `<div class="title">Từ nào là “apple”?</div>
<div class="list-selection">${items('radio', Array(2).fill(`<div class="play-audio-option" audio="${SOUND}"></div>`))}</div>`,
    { template: 24, typeView: TypeView.Inputs, right: ['1'] },
  ),
  template26: kid(
    `<div class="content"><div class="content-img">${picture('🐠', 140)}</div></div>
<div class="content-question">${['Cá sống dưới nước.', 'Cá thở bằng phổi.', 'Cá bơi bằng vây.'].map(statement).join('')}</div>`,
    {
      template: 26,
      typeView: TypeView.RightWrong,
      right: ['true', 'false', 'true'],
      taps: ['.numbrook-answer label >> nth=0', '.numbrook-answer label >> nth=3'],
    },
  ),
  template29: kid(
    `<div class="title">Tô màu cho đúng</div><div class="content">Quả chuối màu vàng, quả táo màu đỏ.</div>
<div class="list-question">${['🍌', '🍎', '🍐'].map(sign => `<div class="answer-item numbrook-answer">${picture(sign, 72)}</div>`).join('')}</div>
<div class="list-numbrook-select"><div class="numbrook-select yellow" value="1">Vàng</div><div class="numbrook-select red" value="2">Đỏ</div><div class="numbrook-select green" value="3">Xanh</div></div>`,
    {
      template: 29,
      typeView: TypeView.Painting,
      right: ['1', '2', '3'],
      taps: ['.yellow', '.numbrook-answer >> nth=0', '.red', '.numbrook-answer >> nth=1'],
    },
  ),
  template36: kid(
    `<div class="title">Chọn các từ chỉ hoạt động</div>
<div class="content"><div class="flex-container">${['Bé', 'chạy', 'và', 'hát', 'vui'].map(word).join('')}</div></div>`,
    {
      template: 36,
      typeView: TypeView.FindWords,
      right: ['2', '4'],
      taps: ['.flex-div label >> nth=1', '.flex-div label >> nth=3'],
    },
  ),
};
