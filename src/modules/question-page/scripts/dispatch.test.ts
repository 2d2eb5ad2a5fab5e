/*
 * Checks which scripts a page gets and in what order, by searching the assembled text for the
 * source of each known script.
 */
import connect2 from '../generated/scripts/connect2';
import editorAndMedia from '../generated/scripts/editorAndMedia';
import imagePreview from '../generated/scripts/imagePreview';
import inputs from '../generated/scripts/inputs';
import numberKeypad from '../generated/scripts/numberKeypad';
import singleChoice from '../generated/scripts/singleChoice';
import sortZone from '../generated/scripts/sortZone';
import textBox from '../generated/scripts/textBox';
import { getScriptEventJs } from './dispatch';

/**
 * Only these scripts are looked for; others, such as the audio script, go unnoticed. An empty
 * expectation therefore means none of these, not an empty page.
 */
const known = {
  inputs,
  connect2,
  sortZone,
  numberKeypad,
  singleChoice,
  textBox,
  editorAndMedia,
  imagePreview,
};

// The first case has no `typeView` and still expects `inputs`. The second and third differ only in
// `isResult`, which drops the text box and editor scripts.
test.each([
  [{ typeAnswer: 0 }, false, ['inputs', 'singleChoice']],
  [{ typeAnswer: 5, typeView: 2 }, false, ['connect2', 'textBox', 'editorAndMedia']],
  [{ typeAnswer: 5, typeView: 2 }, true, ['connect2']],
  [{ typeAnswer: 4, typeView: 9, template: 35 }, false, ['sortZone']],
  [{ typeAnswer: 4, typeView: 9, template: 36 }, false, []],
  [{ typeAnswer: 4, typeView: 24, template: 69 }, true, ['numberKeypad']],
  [{ typeAnswer: 4, typeView: 24, template: 70 }, false, []],
  [{ typeAnswer: 4, typeView: 11 }, false, []],
])('the page of %j (result: %s) carries, in order, %j', (question, isResult, expected) => {
  // The cast lets the partial questions pass the type check.
  const { text } = getScriptEventJs(question as never, isResult);
  const found = Object.entries(known)
    .map(([name, code]) => ({ name, place: text.indexOf(code) }))
    .filter(({ place }) => place >= 0)
    .sort((one, other) => one.place - other.place);
  // The preview closes each page, so it is added here once instead of in each case.
  expect(found.map(({ name }) => name)).toEqual([...expected, 'imagePreview']);
});
