import { whenReady } from '@/shared/pages/page/lib/signals';
import { sendTexts } from '../lib/answer';
import { connect, removeConnectors, repaintWhenMoved } from '../lib/connectors';

declare const args: { isResult: boolean };

const COLORS = ['rgb(16, 137, 255)', '#9b269b', '#50ac30', '#bbac3c', '#c23952'];

const start = () => {
  const question = $('.typeview-2 .question-container');
  const columns = [question.find('.left-pointer'), question.find('.right-pointer')] as const;
  let picks: [left?: Element, right?: Element] = [];
  let answer: string[] = [];
  const used = new Set<Element>();

  const join = () => {
    const [left, right] = picks;
    if (!left || !right || used.has(left) || used.has(right)) return;
    const color = COLORS[answer.length % COLORS.length] ?? '';
    connect(left.id, right.id, ['Left', 'Right'], color);
    answer.push(`${columns[0].index(left) + 1}${columns[1].index(right) + 1}`);
    answer.sort();
    used.add(left).add(right);
    picks = [];
    sendTexts(answer);
  };

  columns.forEach((cards, side) => {
    cards.on('click', function () {
      $(this).addClass('selected');
      picks[side] = this;
      join();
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
};

if (!args.isResult) whenReady(start);
