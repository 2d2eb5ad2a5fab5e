/*
 * Turns the page into its answered state: options are marked, the right answer and the explanation
 * appear, then the score of a spoken answer and an icon for right or wrong. The steps run in a
 * fixed order, since the explanation also prepares the pictures and formulas of the copy that
 * showRightAnswer has added before. toggleExplanation serves a command of its own too.
 */
import { TypeAnswer } from '@/shared/constants/playerEnums';
import { forPhones } from '@/shared/pages/forPhones';
import { tellMoved } from '@/shared/pages/page/lib/layout';
import { typeset } from '@/shared/pages/page/lib/typeset';
import type { ShowAnswerPayload } from '../../../contract/messages';
import { hasContent } from '../../lib/explanation';
import { showPictures } from '../../lib/pictures';
import { markOptions } from './markOptions';
import { showRightAnswer } from './rightAnswer';
import { showSpokenScore } from './spokenScore';

/**
 * Both ends can come up: between(20, 99) gives one of 80 whole numbers.
 */
const between = (lowest: number, highest: number) =>
  lowest + Math.floor(Math.random() * (highest - lowest + 1));

const scrollToExplanation = () => {
  // Hidden, it had no size.
  tellMoved();
  const top = $('#explain').offset()?.top;
  if (top !== undefined) $('html, body').animate({ scrollTop: top }, 500);
};

export const toggleExplanation = (isShown: boolean): void => {
  $('#explain').css('display', isShown ? 'block' : 'none');
  // Drawn first: asked for its place now, the browser would lay the page out twice.
  if (isShown) requestAnimationFrame(() => requestAnimationFrame(scrollToExplanation));
};

const explain = ({ explain: text, typeAnswer, isAnswer, flashcardId }: ShowAnswerPayload) => {
  // Without a text, what the page already holds as explanation stays.
  if (typeof text === 'string') $('.content-explain').html(forPhones(text));
  const added = $('.content-explain, .right-answer-container');
  showPictures(added.find('img'));

  const block = $('#explain');
  // The kids' block only gets its colour here and stays hidden until toggleExplanation shows it.
  // Any other block opens at once if it has content, and the page scrolls to it.
  if (block.hasClass('explain-kids')) {
    const checked = isAnswer ? '#C7F6DF' : '#F8D4DD';
    block.css('background', typeAnswer === TypeAnswer.AIEnglish ? '#c3bcf5' : checked).hide();
  } else {
    toggleExplanation(hasContent($('.content-explain')));
  }

  $('#people-answerd').text(between(1000, 2999));
  $('#people-percent-answerd').text(`${between(20, 99)}%`);
  if (flashcardId) $('#review').attr('value', String(flashcardId)).css('display', 'inline');
  $('#button-explain-container, #explain-statistatic').css('display', 'flex');
  typeset(added.toArray(), tellMoved);
};

/** A step that fails doesn't keep the later ones from the pupil. */
export const showAnswer = (answer: ShowAnswerPayload): void => {
  try {
    markOptions(answer);
  } catch (error) {
    alert(error instanceof Error ? error.message : String(error));
  }
  try {
    showRightAnswer(answer);
  } catch (error) {
    console.error(error);
  }
  try {
    explain(answer);
  } catch (error) {
    console.error(error);
  }
  try {
    showSpokenScore(answer.speaking);
  } catch (error) {
    console.error(error);
  }
  // If the answer doesn't say whether it was right, neither icon appears.
  if (typeof answer.isAnswer === 'boolean') {
    const icon = answer.isAnswer ? '.fa-correct' : '.fa-wrong';
    $('.header-container').find(icon).css('display', 'inline');
  }
};
