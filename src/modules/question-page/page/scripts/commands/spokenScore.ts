/*
 * Shows a spoken answer as its words, each letter group coloured by how it was judged; a tap on
 * one posts its word's index. It takes the place of the part where the answer was given.
 */
import type { ShowAnswerPayload, SpeakingScore } from '../../../contract/messages';
import { page } from '../../lib/page';

const COLORS: Record<string, string> = {
  correct: '#00C072',
  warning: '#F49714',
  error: '#DE5C5C',
  incorrect: '#DE5C5C',
};

export const showSpokenScore = (speaking: ShowAnswerPayload['speaking']): void => {
  if (!speaking) return;
  $('.question-answer-container-init, .part-footer').hide();
  const result = $('.textSpeakingAnswer').css('margin-top', 20).show();

  // Without a payload the result stays empty. A broken one throws, which showAnswer catches.
  const { utterance } = JSON.parse(speaking.payload ?? '{}') as SpeakingScore;
  result.empty();
  (utterance ?? []).forEach(({ words = [] }, position) => {
    words.forEach(({ phonemes = [] }, index) => {
      const letters = phonemes
        .filter(({ decision }) => COLORS[decision])
        .map(({ text, decision }) =>
          $('<span>')
            .text(text.toLowerCase())
            .css('color', COLORS[decision] ?? '')
            .on('click', () => page.postMessage('SHOW-IPA-MODAL', index)),
        );
      // The first word of the second utterance gets "1-0".
      const word = $('<span>').attr({ questions: '', words: `${position}-${index}`, index });
      result.append(word.append(letters), ' ');
    });
  });
};
