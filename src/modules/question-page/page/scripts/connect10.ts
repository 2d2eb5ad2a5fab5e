/*
 * Lets the pupil join cards of two groups by lines, and keeps the pairs as a list of texts that is
 * sent after each change. Cards first get values and ids, then saved pairs and right answers are
 * drawn, and only then do taps count. The answer list, the map of partners and the two picks are
 * shared by all handlers and must change together.
 */
import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts, withValue } from '../lib/answer';
import { connect, jsPlumb, removeConnectors, repaintWhenMoved, type Side } from '../lib/connectors';
import { isMockExam } from '../lib/mockExam';
import { page, type Texts } from '../lib/page';

declare const args: { isResult: boolean };

/** Templates with one group above the other. */
const UPRIGHT = isMockExam ? [33, 42, 43] : [42];
const GREY = '#999';

/** So long a pupil may still change a pick before it is joined. */
const JOIN_AFTER = 100;

whenReady(() => {
  const view = $('.typeview-10');
  const { template, answerFreeText } = page.getAttributeData(view);
  const anchors: Side[] = UPRIGHT.includes(template) ? ['Top', 'Bottom'] : ['Left', 'Right'];
  const draw = (left: string, right: string) => connect(left, right, anchors, GREY);

  // Those of the explanation have ids of their own, by which the right answers find them.
  const cards = view.find('.cardx').not('#explain .cardx, .group3 .cardx, .group4 .cardx');
  const leftCards = cards.filter((_, card) => $(card).parent().hasClass('group1'));
  const rightCards = cards.not(leftCards);
  for (const group of [leftCards, rightCards]) {
    group.not('[value]').each((_, card) => {
      // A card without a value is named by its place in its group, from 1.
      card.setAttribute('value', String(group.index(card) + 1));
    });
  }
  const idOf = (card: Element) => card.getAttribute('value') ?? '';
  // Must come before the first line is drawn, as connect is given ids, not elements.
  for (const card of leftCards.toArray()) card.id = `left-${idOf(card)}`;
  for (const card of rightCards.toArray()) card.id = `right-${idOf(card)}`;

  const answer: Texts = [];
  /** The card at the other end of each card's line. */
  const partners = new Map<Element, Element>();
  const join = (left: Element, right: Element) => {
    draw(left.id, right.id);
    partners.set(left, right).set(right, left);
    // The left card decides the place in the list: 3 joined to 1 puts "31" at index 2, and places
    // skipped before it are filled with null. A left value that gives no position is added at the
    // end.
    const position = Number.parseInt(idOf(left), 10) - 1;
    const pair = idOf(left) + idOf(right);
    if (position >= 0) {
      while (answer.length < position) answer.push(null);
      answer[position] = pair;
    } else {
      answer.push(pair);
    }
  };
  for (const pair of savedAnswer(view)) {
    const left = withValue(leftCards, pair?.[0])[0];
    const right = withValue(rightCards, pair?.[1])[0];
    if (left && right) join(left, right);
  }
  // Right answers join the explanation's cards and never enter the pupil's list.
  for (const pair of answerFreeText) if (pair) draw(`eleft-${pair[0]}`, `eright-${pair[1]}`);
  repaintWhenMoved();
  // A result shows its lines, but takes no taps.
  if (args.isResult) return;

  const picks: { left?: Element; right?: Element } = {};
  const joinPicks = () => {
    const { left, right } = picks;
    // Each pick starts a timer of its own. The first that finds both sides filled joins them and
    // empties the picks, so a later one finds nothing to do. If the page was locked meanwhile,
    // nothing is joined.
    if (!left || !right || page.isLocked) return;
    picks.left = undefined;
    picks.right = undefined;
    join(left, right);
    sendTexts(answer);
  };

  const separate = (card: Element, partner: Element) => {
    for (const end of [card, partner]) {
      jsPlumb()?.removeAllEndpoints(end);
      partners.delete(end);
      $(end).removeClass('selected');
    }
    // Either end may have been tapped, but the list holds the left value first.
    const [left, right] = leftCards.is(card) ? [card, partner] : [partner, card];
    const position = answer.indexOf(idOf(left) + idOf(right));
    // Set to null instead of cut out, or the pairs behind it would move to other left cards'
    // places.
    if (position >= 0) answer[position] = null;
    sendTexts(answer);
  };

  cards.on('click', function () {
    const partner = partners.get(this);
    if (partner) {
      // A tap on a joined card only undoes its line; a new pick takes another tap.
      separate(this, partner);
      return;
    }
    const isLeft = leftCards.is(this);
    picks[isLeft ? 'left' : 'right'] = this;
    // A second pick on the same side replaces the first.
    (isLeft ? leftCards : rightCards).removeClass('selected');
    $(this).addClass('selected');
    setTimeout(joinPicks, JOIN_AFTER);
  });

  $('#reset').on('click', () => {
    removeConnectors();
    cards.removeClass('jtk-endpoint-anchor jtk-connected selected');
    partners.clear();
    picks.left = undefined;
    picks.right = undefined;
    // Emptied in place, since join and separate hold on to this same array.
    answer.length = 0;
    sendTexts(answer);
  });
});
