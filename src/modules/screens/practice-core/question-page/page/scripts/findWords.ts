import { savedAnswer, sendTexts, setChecked, valuesOf } from '../lib/answer';

$(() => {
  const view = $('.typeview-7');
  const words = view.find<HTMLInputElement>('.question-container :checkbox');
  const saved = savedAnswer(view);
  setChecked(
    words.filter((_, word) => saved.includes(word.value)),
    true,
  );
  words.on('click', () => sendTexts(valuesOf(words.filter(':checked'))));
});
