import { TypeAnswer } from '@/shared/constants/playerEnums';
import { forPhones } from '@/shared/pages/forPhones';
import type { ShowAnswerPayload } from '../../../contract/messages';
import { fillRightAnswer } from './fillers';

/** A second answer shown on the same page must not share ids and groups with the first. */
let copies = 0;

/** Pages of the kids' edition show the question once more, filled with the right answer. */
export const showRightAnswer = (answer: ShowAnswerPayload): void => {
  if ($('#container-fluid').attr('app-name') !== 'Kids') return;
  const isSpoken = answer.typeAnswer === TypeAnswer.AIEnglish;
  // Where the options themselves are marked, the server may send no copy.
  if (!isSpoken && !answer.content?.trim()) return;
  copies += 1;
  const wrapper = $('<div class="rect-container right-answer-container">');
  if (!isSpoken) wrapper.append($('<div class="answer-label">').text('Đáp án'));
  wrapper.append($.parseHTML(forPhones(answer.content ?? ''), document, true));
  wrapper.appendTo('.question-container');
  const prefix = copies > 1 ? `copy${copies}-` : '';
  const answers = answer.answerFreeText ?? [];
  // Without a list the server's own HTML says what is right. Half filled, it would teach something
  // wrong.
  const isSound = !answers.some(Boolean) || fillRightAnswer(wrapper, answers, prefix);
  if (!isSound && !isSpoken) wrapper.remove();
  // It is there to read. Its labels would tick the pupil's own answer, whose ids they share.
  wrapper.find('input, textarea, select, label').css('pointer-events', 'none');
};
