/** Puts the pupil's answers, and the right ones, back into questions that bring their own inputs. */
import { whenReady } from '@/shared/pages/page/lib/signals';
import { setChecked, withValue } from '../lib/answer';
import { connect, repaintWhenMoved, type Side } from '../lib/connectors';
import type { Texts } from '../lib/page';

type Marked = {
  /** The question's block, and its place on the page. */
  root: JQuery;
  place: number;
  given: Texts;
  right: Texts;
};
type Restore = (question: Marked) => void;

const ORANGE = '#ffa500';
const GREY = '#eee';

/** The explanation repeats the question, ids included. */
const EXPLAINED = '.answer *';
const withId = (root: JQuery, id: string) => root.find(`[id="${id}"]`);
const answerInputs = (root: JQuery, position: number) =>
  withId(root, `numbrook-answer-${position + 1}`);
const labelOf = (input: JQuery) => input.nextAll('label').first();

const fill = (root: JQuery, texts: Texts, within = '*') =>
  texts.forEach((text, position) => {
    answerInputs(root, position)
      .filter(within)
      .val(text ?? '');
  });

const inputs: Restore = ({ root, given }) => fill(root, given);

/** The explanation shows what would have been right. */
const inputsAndRight: Restore = question => {
  inputs(question);
  fill(question.root, question.right, EXPLAINED);
};

const wideInputs: Restore = question => {
  inputs(question);
  question.given.forEach((_, position) => {
    answerInputs(question.root, position).first().width(100);
  });
};

const selections: Restore = question => {
  const { root, given, right } = question;
  [given, right].forEach(([value], list) => {
    const chosen = withValue(root.find('.list-selection').eq(list).find('input'), value);
    setChecked(chosen, true);
    labelOf(chosen).css('background', ORANGE);
  });
  wideInputs(question);
};

/** Each item's answer is the number of its box. */
const moved =
  (boxes: string, items: string, orElse = items): Restore =>
  ({ root, given }) => {
    const named = root.find(items);
    const all = (named.length > 0 ? named : root.find(orElse)).toArray();
    const places = root.find(boxes);
    given.forEach((box, position) => {
      const item = all[position];
      if (!item || !['1', '2', '3'].includes(String(box))) return;
      if ($(item).is('img')) $(item).width(100);
      places.eq(Number(box) - 1).append(item);
    });
  };

const YES = ['1', 'đúng'];
const NO = ['0', '', 'sai'];

const paintPair = (radios: JQuery, answer: string | null | undefined) => {
  // No answer at all is neither.
  if (!YES.concat(NO).includes(answer ?? '?')) return;
  const [chosen, other] = YES.includes(answer ?? '') ? [0, 1] : [1, 0];
  labelOf(radios.eq(chosen)).css('background', ORANGE);
  labelOf(radios.eq(other)).css('background', GREY);
};

const rows: Restore = ({ root, given }) =>
  root.find('.numbrook-question').each((position, row) => {
    paintPair($(row).find(':radio'), given[position]);
  });

const rowsAndRight: Restore = ({ root, given, right }) => {
  const all = root.find('.numbrook-question');
  const explained = all.filter(EXPLAINED);
  const paint = (questions: JQuery, answers: Texts) =>
    questions.each((position, row) => {
      paintPair($(row).find('.numbrook-answer .form-check-input'), answers[position]);
    });
  paint(all.not(explained), given);
  paint(explained, right);
};

type Look = Record<string, string>;
const FRAME = { borderRadius: '6px' };
const filled: [Look, Look] = [{ background: '#1e9f98' }, { background: '#ff7300' }];
const framed: [Look, Look] = [
  { border: '3px solid rgb(255, 185, 83)', ...FRAME },
  { border: '3px solid red', ...FRAME },
];

/** An answer names its input, as "answer3". The right one is marked where it is another. */
const choice =
  ([chosen, correct]: [Look, Look]): Restore =>
  ({ root, given, right }) => {
    const mark = (text: string, look: Look) => {
      const [, number] = /answer(\d+)/.exec(text) ?? [];
      if (number) labelOf(answerInputs(root, Number(number) - 1)).css(look);
    };
    mark(String(given), chosen);
    if (String(given) !== String(right)) mark(String(right), correct);
  };

const colours: Restore = ({ root, given }) =>
  given.forEach((value, position) => {
    const swatch = withValue(root.find('.list-numbrook-select .numbrook-select'), value).first();
    if (swatch.length === 0) return;
    const color = swatch.attr('color');
    answerInputs(root, position)
      .parent()
      .css('background-color', color ? `#${color}` : swatch.css('background-color'));
  });

const order: Restore = ({ root, given }) => {
  const left = [...given];
  root
    .find('.drop-zone')
    .first()
    .find('.item')
    .each((_, item) => {
      const place = left.indexOf(item.getAttribute('value'));
      if (place >= 0) left[place] = null;
      item.style.order = String(place);
    });
};

const words: Restore = ({ root, given }) => {
  const boxes = root
    .find('.flex-div .form-check .form-check-input')
    .not(EXPLAINED)
    .filter((_, box) => given.includes(box.getAttribute('value')));
  setChecked(boxes, true);
  boxes.each((_, box) => {
    labelOf($(box)).css({ color: ORANGE, borderBottom: '2px solid orange' });
  });
};

const GIVEN = ['one', 'two', 'three'];
const RIGHT = ['four', 'five', 'six'];

/** Two digits name the ends of a line. A line whose ends aren't both there isn't drawn. */
const lines =
  (...sides: Side[]): Restore =>
  ({ root, place, given, right }) => {
    const idOf = (names: string[], digit: string | undefined, side: string) => {
      const name = `${names[Number(digit) - 1]}-${side}`;
      // Some templates misspell one of them.
      const card = root
        .find(`[id="${name}"], .${name}`)
        .add(name === 'two-left' ? root.find('[id="wto-left"], .wto-left') : [])[0];
      if (!card) return '';
      // Every question has cards of these names.
      card.id = `joined-${place}-${name}`;
      card.classList.add(name);
      return card.id;
    };
    const join = (pairs: Texts, names: string[]) => {
      for (const pair of pairs) {
        const [from, to] = [idOf(names, pair?.[0], 'left'), idOf(names, pair?.[1], 'right')];
        if (from && to) connect(from, to, sides, 'rgb(16, 137, 255)');
      }
    };
    join(right, RIGHT);
    join(given, GIVEN);
  };

const joined = lines('Left', 'Right');

const TEMPLATES: Record<number, Restore | undefined> = {
  1: inputsAndRight,
  2: inputsAndRight,
  3: inputsAndRight,
  4: inputsAndRight,
  5: inputsAndRight,
  6: moved('.box-dragula', '.list-drag > *'),
  7: rows,
  8: joined,
  10: inputsAndRight,
  12: inputs,
  17: choice(filled),
  18: choice(framed),
  19: choice(framed),
  20: choice(filled),
  23: inputs,
  24: selections,
  26: rowsAndRight,
  29: colours,
  31: wideInputs,
  32: moved('#center-panel .drop-zone', '.doing-actions', '.drop-zone > *'),
  33: wideInputs,
  35: order,
  36: words,
  40: joined,
  41: joined,
  42: lines('Top', 'Bottom'),
  43: inputs,
};

/** They show the right answer even where the pupil gave none. */
const ALWAYS = [17, 18, 19, 20];

const listOf = (block: Element, name: string): Texts => {
  const list: Texts = JSON.parse(block.getAttribute(name) ?? '[]');
  return list.map(text => (text === null ? null : String(text)));
};

whenReady(() => {
  $('.question-block[template]').each((place, block) => {
    const template = Number(block.getAttribute('template'));
    const given = listOf(block, 'user-option-text');
    if (given.every(text => text === null) && !ALWAYS.includes(template)) return;
    TEMPLATES[template]?.({
      root: $(block),
      place,
      given,
      right: listOf(block, 'answer-free-text'),
    });
  });
  repaintWhenMoved();
});
