/*
 * Translates the question page's messages into the frames of a mock exam by replacing
 * `page.postMessage`. `FRAMES` chooses by the message's key; for answers `TEXTS` goes by the kind
 * of answer first, then `INTERACTIONS` by the view. A message that yields no frame is dropped. In
 * the other direction, plain commands mark options or replace the pictures. `pictures` mirrors the
 * attachments on the page, and both directions compare against it.
 */
import { TypeAnswer, TypeView } from '@/shared/constants/playerEnums';
import { onPlainCommand } from '@/shared/pages/page/lib/commands';
import { encodeExamEvent } from '../../contract/examMessages';
import type { QuestionPageEvents } from '../../contract/messages';
import { textInputs, valuesOf } from '../lib/answer';
import { attachmentAddresses } from '../lib/attachments';
import { STATEMENTS } from '../lib/marks';
import { page, type Texts } from '../lib/page';
import { markChosen, optionRows } from '../lib/rows';
import { addAttachment } from './commands/attachments';

const MOST_PICTURES = 18;

const root = $('#container-fluid');
const question = root.find('.question-container');

/** What has no answer yet is null, and the list ends with the last answer. */
const places = (answers: Texts): Texts => {
  // "2", "null", "3", "" become "2", null, "3": gaps inside stay, so that each answer keeps its
  // place.
  const list = answers.map(answer => (answer === 'null' ? null : answer || null));
  while (list.length > 0 && list[list.length - 1] === null) list.pop();
  return list;
};

/**
 * The number of rows goes along, since the shortened list no longer tells it.
 */
const statements = (answers: Texts, rows: JQuery) =>
  encodeExamEvent('selectMulti', rows.length, places(answers));

/**
 * Sorted, so that the same lines give the same frame in whatever order they were drawn.
 */
const pairs = (answers: Texts) => encodeExamEvent('dataJsplumb', answers.filter(Boolean).sort());
const order = (answers: Texts) => encodeExamEvent('dagularOrder', answers);
/**
 * The length is taken before the list is shortened: "2", "", "" gives 3 and [2]. An empty place
 * inside stays null, where `Number` alone would make it 0.
 */
const zones = (answers: Texts) =>
  encodeExamEvent(
    'dragular',
    answers.length,
    places(answers).map(zone => zone && Number(zone)),
  );

/** An answer with inputs of the question's own. */
const INTERACTIONS: Record<TypeView, ((answers: Texts) => string) | undefined> = {
  [TypeView.Inputs]: answers => {
    const texts = textInputs(question);
    // A question may have text boxes beside other inputs. Only if the answer equals what the boxes
    // hold did it come from them; otherwise it is taken for statements or a single option.
    if (texts.length > 0 && String(answers) === String(valuesOf(texts))) {
      return encodeExamEvent('changeText', texts.filter('[type=text]').length, places(answers));
    }
    const rows = question.find(STATEMENTS);
    return rows.length > 0 ? statements(answers, rows) : encodeExamEvent('selectOne', answers);
  },
  [TypeView.SortList]: order,
  [TypeView.ConnectColumns]: pairs,
  [TypeView.Painting]: answers => encodeExamEvent('canvasColor', answers),
  [TypeView.DragPictures]: zones,
  [TypeView.RightWrong]: answers => statements(answers, question.find('.numbrook-question')),
  [TypeView.Dots]: answers => encodeExamEvent('canvasPoint', answers),
  // Sorted as numbers, so that "10" comes after "9".
  [TypeView.FindWords]: answers =>
    encodeExamEvent(
      'findWords',
      answers.sort((one, other) => Number(one) - Number(other)),
    ),
  [TypeView.DragItems]: zones,
  [TypeView.SortZone]: order,
  [TypeView.ConnectCards]: pairs,
  // Mock exams have none.
  [TypeView.ByTemplate]: undefined,
};

const written = ([text]: Texts) => encodeExamEvent('changeText9', text ?? '');

/** All further kinds of answers are interactions. */
const TEXTS: Partial<Record<TypeAnswer, (answers: Texts) => string>> = {
  [TypeAnswer.ManyOption]: answers => statements(answers, optionRows()),
  [TypeAnswer.TextOption]: written,
  [TypeAnswer.NoAnswer]: written,
};

let pictures = attachmentAddresses();
const showLimit = () =>
  $('.eassay-school').toggleClass('is-full', pictures.length >= MOST_PICTURES);

const FRAMES: {
  [K in keyof QuestionPageEvents]?: (value: QuestionPageEvents[K]) => string | undefined;
} = {
  SendAnswer: ({ dataOptionId, dataOptionText = [] }) => {
    // An option chosen by id goes first, whatever the kind of answer, and only the first id is
    // sent.
    if (dataOptionId) return encodeExamEvent('chonseEventTest', String(dataOptionId[0]));
    const answer = Number(root.attr('type-answer')) as TypeAnswer;
    // A missing or zero view counts as `TypeView.Inputs`.
    const view = (Number(root.attr('type-view')) || TypeView.Inputs) as TypeView;
    return (TEXTS[answer] ?? INTERACTIONS[view])?.(dataOptionText);
  },
  ChooseImage: () => encodeExamEvent('myfileImage'),
  RemoveImageAnswer: ({ imageAnswer }) => {
    // The first difference is the removed picture: from a, b, c to a, c it is 1, and to a, b it is
    // 2. It must be found before `pictures` takes the new list.
    const place = pictures.findIndex((address, position) => address !== imageAnswer[position]);
    pictures = imageAnswer;
    showLimit();
    return encodeExamEvent('closeImage', place);
  },
};

page.postMessage = (key, value) => {
  const frame = FRAMES[key]?.(value);
  // Outside the app's web view there is no such object, and nothing is sent.
  if (frame !== undefined) window.ReactNativeWebView?.postMessage(frame);
};

/** The server's HTML calls it. */
page.playVideoYoutube = code =>
  window.ReactNativeWebView?.postMessage(encodeExamEvent('playVideoYoutube', code));

/**
 * Empty parts are dropped, so an empty text gives an empty list, and an option row without a value
 * is never marked.
 */
const itemsOf = (list: string) => list.split(',').filter(Boolean);

showLimit();
onPlainCommand((key, value) => {
  if (key === 'displayAnswer') {
    const ids = itemsOf(value);
    const rows = optionRows();
    markChosen(
      rows,
      rows.filter((_, row) => ids.includes(row.getAttribute('value') ?? '')),
    );
  }
  // As text the list is joined by commas, like the command's value. A list that is already shown
  // is thus skipped, and its pictures aren't built again.
  if (key === 'putImage' && value !== String(pictures)) {
    const box = $('.image-answer').empty();
    const stepId = box.attr('data-stepId') ?? '';
    for (const urlFile of itemsOf(value)) addAttachment({ stepId, urlFile });
    // Read back from the page, so that later removals are compared with what is really shown.
    pictures = attachmentAddresses();
    showLimit();
  }
});
