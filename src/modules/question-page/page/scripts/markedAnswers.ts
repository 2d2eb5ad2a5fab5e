/** Puts the pupil's answers, and the right ones, back into questions that bring their own inputs. */
import type { ScriptedTemplate } from '@/shared/constants/playerEnums';
import { whenReady } from '@/shared/pages/page/lib/signals';
import type { KidsTemplate } from '../../generated/styles/kids';
import { setChecked, textInputs, withValue } from '../lib/answer';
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
const named = (root: JQuery, position: number) => withId(root, `numbrook-answer-${position + 1}`);

/** What the first of these selectors finds that finds anything. */
const findFirst = (root: JQuery, selectors: string[]): JQuery =>
  selectors.map(selector => root.find(selector)).find(({ length }) => length > 0) ?? $();

const labelOf = (input: JQuery) => input.nextAll('label').first();

/** Boxes for texts go by their names, or by their place where they have none. */
const boxesAt = (root: JQuery, position: number) => {
  const boxes = textInputs(root);
  if (boxes.is('[id^="numbrook-answer-"]')) return boxes.filter(named(root, position));
  return boxes.not(EXPLAINED).eq(position).add(boxes.filter(EXPLAINED).eq(position));
};

/** The explanation shows what would have been right, never what the pupil wrote. */
const inputs: Restore = ({ root, given, right }) => {
  const fill = (texts: Texts, isExplained: boolean) =>
    texts.forEach((text, position) => {
      boxesAt(root, position)
        .filter((_, box) => $(box).is(EXPLAINED) === isExplained)
        .val(text ?? '');
    });
  fill(given, false);
  fill(right, true);
};

const wideInputs: Restore = question => {
  inputs(question);
  question.given.forEach((_, position) => {
    boxesAt(question.root, position).first().width(100);
  });
};

const selections: Restore = question => {
  const { root, given, right } = question;
  [given, right].forEach((values, list) => {
    const options = root.find('.list-selection').eq(list).find('input');
    // Of several that may be ticked, each has its value; of others only the first counts.
    const chosen = options.filter((_, option) =>
      values
        .slice(0, $(option).is(':checkbox') ? undefined : 1)
        .includes(option.getAttribute('value')),
    );
    setChecked(chosen, true);
    chosen.each((_, option) => {
      labelOf($(option)).css('background', ORANGE);
    });
  });
  wideInputs(question);
};

/** Each item's answer is the number of its box. */
const moved =
  (boxes: string[], items: string[]): Restore =>
  ({ root, given }) => {
    const all = findFirst(root, items).toArray();
    const places = findFirst(root, boxes);
    given.forEach((box, position) => {
      const item = all[position];
      if (!item || !['1', '2', '3'].includes(String(box))) return;
      if ($(item).is('img')) $(item).width(100);
      places.eq(Number(box) - 1).append(item);
    });
  };

const YES = ['1', 'đúng', 'true'];
const NO = ['0', '', 'sai', 'false'];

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

/**
 * An answer names its input, as "answer3", or is the input's value. The right one is marked where it
 * is another.
 */
const choice =
  ([chosen, correct]: [Look, Look]): Restore =>
  ({ root, given, right }) => {
    const mark = (text: string, look: Look) => {
      const [, number] = /answer(\d+)/.exec(text) ?? [];
      const input = number ? named(root, Number(number) - 1) : withValue(root.find(':radio'), text);
      labelOf(input).css(look);
    };
    mark(String(given), chosen);
    if (String(given) !== String(right)) mark(String(right), correct);
  };

const colours: Restore = ({ root, given }) =>
  given.forEach((value, position) => {
    const swatch = withValue(root.find('.list-numbrook-select .numbrook-select'), value).first();
    if (swatch.length === 0) return;
    const color = swatch.attr('color');
    const cell = named(root, position).parent();
    (cell.length > 0 ? cell : root.find('.numbrook-answer').eq(position)).css(
      'background-color',
      color ? `#${color}` : swatch.css('background-color'),
    );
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

const NAMES = { given: ['one', 'two', 'three'], right: ['four', 'five', 'six'] };
type Answers = keyof typeof NAMES;

/** A digit counts the cards of a side. Some questions number them, others name them. */
const cardAt = (root: JQuery, answers: Answers, side: 'left' | 'right', digit = '') => {
  const [own, explained] = side === 'left' ? [1, 3] : [2, 4];
  const all = root.find(`.${side}-pointer, .group${own} .cardx, .group${explained} .cardx`);
  const repeated = all.filter(`${EXPLAINED}, .group${explained} .cardx`);
  const cards = answers === 'right' ? repeated : all.not(repeated);
  if (cards.length > 0) {
    return withValue(cards.not(`.${side}-pointer`), digit)[0] ?? cards[Number(digit) - 1];
  }
  const name = `${NAMES[answers][Number(digit) - 1]}-${side}`;
  // Some templates misspell one of them.
  const names = name === 'two-left' ? [name, 'wto-left'] : [name];
  return findFirst(
    root,
    names.map(one => `[id="${one}"], .${one}`),
  )[0];
};

/**
 * Two digits name the ends of a line. A line whose ends aren't both there isn't drawn, nor is any of a
 * template that `JOINED` (exam/renderHtmlExamOnlineResult.ts) lacks: the page has no library for it.
 */
const lines =
  (...sides: Side[]): Restore =>
  ({ root, place, given, right }) => {
    const join = (pairs: Texts, answers: Answers) => {
      for (const pair of pairs) {
        const ends = (['left', 'right'] as const).map((side, at) => {
          const card = cardAt(root, answers, side, pair?.[at]);
          if (!card) return '';
          // Every question has cards of the same names.
          if (card.id) card.classList.add(card.id);
          card.id = `joined-${place}-${answers}-${side}-${pair?.[at]}`;
          return card.id;
        });
        const [from, to] = ends;
        if (from && to) connect(from, to, sides, 'rgb(16, 137, 255)');
      }
    };
    join(right, 'right');
    join(given, 'given');
  };

const joined = lines('Left', 'Right');
const joinedUpright = lines('Top', 'Bottom');

/** Some questions of these templates have cards in place of boxes. */
const inputsOrCards =
  (restore: Restore): Restore =>
  question =>
    (question.root.find('.group1 .cardx').length > 0 ? joinedUpright : restore)(question);

/** Some have no sheet. */
type Template = KidsTemplate | 1 | 18 | 19 | 20 | 31;

/** Where nothing is put back, the server's HTML stands as it comes. */
const TEMPLATES: Record<Exclude<Template, ScriptedTemplate>, Restore | undefined> = {
  0: undefined,
  1: inputs,
  2: inputs,
  3: inputs,
  4: inputs,
  5: inputs,
  6: moved(['.box-dragula'], ['.list-drag > *', '.dragula img', '.dragula li']),
  7: rows,
  8: joined,
  9: undefined,
  10: inputs,
  11: undefined,
  12: inputs,
  13: undefined,
  16: undefined,
  17: choice(filled),
  18: choice(framed),
  19: choice(framed),
  20: choice(filled),
  23: inputs,
  24: selections,
  26: rowsAndRight,
  29: colours,
  31: wideInputs,
  32: moved(
    ['#center-panel .drop-zone', '.zone-item .drop-zone'],
    ['.doing-actions', '.drop-zone > *'],
  ),
  33: inputsOrCards(wideInputs),
  35: order,
  36: words,
  40: joined,
  41: joined,
  42: joinedUpright,
  43: inputsOrCards(inputs),
};

/** They show the right answer even where the pupil gave none. */
const ALWAYS = [17, 18, 19, 20];

const listOf = (block: Element, name: string): Texts => {
  const list: Texts = JSON.parse(block.getAttribute(name) ?? '[]');
  return list.map(text => (text === null ? null : String(text)));
};

whenReady(() => {
  $('.question-block[template]').each((place, block) => {
    const template = Number(block.getAttribute('template')) as keyof typeof TEMPLATES;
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
