/*
 * Holds the vocabulary exercises as plain data, built once on import with the same helpers as the
 * reading passages. A sample here has no contentHtml, since its steps need no text to read first.
 */
import { choice, gaps, matching, type Sample, several, table } from './markup.ts';

/**
 * The helpers take the right answer in different forms. Choice wants an index from 0, so 2 is the
 * third option; several wants letters; matching wants places from 1 as strings, so '2' is "delay";
 * table wants the column's name.
 */
export const vocabulary: Sample[] = [
  {
    title: 'Words about the environment',
    steps: [
      choice(
        '“Sustainable” is closest in meaning to:',
        ['very expensive', 'made by hand', 'able to continue for a long time'],
        2,
        '<p>A sustainable habit does not use up what it needs.</p>',
      ),
      gaps('<p>The opposite of “to waste” is “to …”.</p>', {
        right: ['save'],
        explain: '<p>We <b>save</b> water instead of wasting it.</p>',
      }),
      several(
        'Which <b>TWO</b> words can describe weather?',
        ['humid', 'fluent', 'mild', 'stubborn'],
        { right: ['A', 'C'], explain: '<p>People are fluent or stubborn, weather isn’t.</p>' },
      ),
    ],
  },
  {
    title: 'Words about travel',
    steps: [
      matching(
        'Complete the sentences with words from the box.',
        { title: 'Words', items: ['luggage', 'delay', 'border', 'souvenir', 'ticket'] },
        '<p>The train had a … of an hour.</p><p>She bought a … for her sister.</p><p>Show your passport at the ….</p>',
        { right: ['2', '4', '3'], explain: '<p>A border lies between two countries.</p>' },
      ),
      table(
        'Are these words for a journey by air, by sea or by land?',
        ['Air', 'Sea', 'Land'],
        ['harbour', 'runway', 'motorway'],
        { right: ['Sea', 'Air', 'Land'], explain: '<p>Ships rest in a harbour.</p>' },
      ),
    ],
  },
];
