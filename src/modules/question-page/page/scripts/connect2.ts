/*
 * Lets cards of two columns be joined in pairs by tapping and sends the pairs as short texts. A
 * tap fills its side of `picks`; `join` turns a full pair into a line and an entry of `answer`,
 * and `used` bars both cards from a second line. Saved lines go through the same `join`, so they
 * count like tapped ones.
 */
import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts } from '../lib/answer';
import { connect, removeConnectors, repaintWhenMoved } from '../lib/connectors';
import { isMockExam } from '../lib/mockExam';

declare const args: { isResult: boolean };

const COLORS = ['rgb(16, 137, 255)', '#9b269b', '#50ac30', '#bbac3c', '#c23952'];

/** In mock exams only these templates begin with lines, and with so many. */
const RESTORED = '.template-8, .template-42';
const MOST_RESTORED = 3;

const start = () => {
  const view = $('.typeview-2');
  const question = view.find('.question-container');
  const columns = [question.find('.left-pointer'), question.find('.right-pointer')] as const;
  let picks: [left?: Element, right?: Element] = [];
  let answer: string[] = [];
  const used = new Set<Element>();

  // A refused pair leaves `picks` as it was, so the next tap can replace one side of it.
  const join = () => {
    const [left, right] = picks;
    if (!left || !right || used.has(left) || used.has(right)) return false;
    const color = COLORS[answer.length % COLORS.length] ?? '';
    connect(left.id, right.id, ['Left', 'Right'], color);
    // Places count from 1, left first: the second card on the left and the third on the right give
    // "23".
    answer.push(`${columns[0].index(left) + 1}${columns[1].index(right) + 1}`);
    answer.sort();
    used.add(left).add(right);
    picks = [];
    return true;
  };

  columns.forEach((cards, side) => {
    cards.each((position, card) => {
      card.id = card.id || `pointer-${side}-${position}`;
    });
    cards.on('click', function () {
      $(this).addClass('selected');
      picks[side] = this;
      if (join()) sendTexts(answer);
    });
  });

  $('#reset').on('click', () => {
    removeConnectors();
    $('.cardx').removeClass('selected');
    used.clear();
    picks = [];
    answer = [];
    sendTexts(answer);
  });
  repaintWhenMoved();

  const saved = savedAnswer(view);
  const begun = view.is(RESTORED) ? saved.slice(0, MOST_RESTORED) : [];
  for (const line of isMockExam ? begun : saved) {
    // "23" finds the cards at 1 and 2. A missing digit finds none, and `join` then refuses the
    // line.
    const ends = columns.map((cards, side) => cards[Number(line?.[side]) - 1]);
    picks = ends as typeof picks;
    if (!join()) continue;
    $(ends as Element[]).addClass('selected');
    if (isMockExam) sendTexts(answer);
  }
  // A saved line that was refused has left its ends here; the first tap would be paired with them.
  picks = [];
};

if (!args.isResult) whenReady(start);
