import { TypeAnswer } from '@/shared/constants/playerEnums';
import { essayHtml } from '@/shared/pages/essay';
import { type Html, html, include, nothing, script } from '@/shared/pages/html';
import { served } from '@/shared/pages/soundHtml';
import { VIDEO_THUMBNAILS } from '@/shared/settings';
import type { MockExamDoneFile, MockExamDoneQuestion } from '@/store/mock-exam/types';
import { asList } from '@/store/request/slice';
import { encodeExamEvent } from '../contract/examMessages';
import { listAttribute } from '../document';
import { renderChoices, renderMark } from '../fragments/trueFalse';
import markedAnswers from '../generated/scripts/markedAnswers';
import { isKids } from '../kinds';
import { commonStyle, getTemplate } from '../styles/kids';
import {
  explanation,
  head,
  leadingButton,
  letterOf,
  listPage,
  type Mark,
  optionRow,
  section,
  UNSET,
} from './list';

type Entry = NonNullable<MockExamDoneFile['data']>[number];
type Material = NonNullable<Entry['dataMaterial']>;
type Question = MockExamDoneQuestion;

/** Files give codes as number or text. */
const GROUP = 1;
const isGroup = ({ typeData }: Entry): boolean => Number(typeData) === GROUP;

/** The gaps stay: texts are known by their place. One text may come without a list. */
const textsOf = (texts: (string | null)[] | string | null | undefined): (string | null)[] =>
  typeof texts === 'string' ? [texts] : Array.isArray(texts) ? texts : [];

const isSet = (value: string | null | undefined): value is string => Boolean(value);

const sound = (address: string | undefined): Html =>
  isSet(address)
    ? html`<div class="sound"><audio controls><source src="${address}" type="audio/mpeg">Your browser does not support the audio element.</audio></div>\n`
    : nothing;

const video = (code: string): Html =>
  html`<div class="video">Video Youtube:
<img src="${VIDEO_THUMBNAILS}vi/${code}/maxresdefault.jpg" alt="Video" role="button" data-frame="${encodeExamEvent('playVideoYoutube', code)}"></div>
`;

const material = ({ payload, contentHtml, urlMedia, codeYoutube }: Material): Html =>
  html`<div class="q_material question-kids-container ${UNSET}">${served(payload || contentHtml)}</div>
${sound(urlMedia)}${isSet(codeYoutube) && video(codeYoutube)}`;

/** A place without an answer reads null, "null" or nothing. */
const isGiven = (text: string | null): boolean => text !== null && text !== '' && text !== 'null';

/** Right or wrong, it was answered: by a choice, in words, or with photos alone. */
const hasAnswer = ({ userOptionId, userTextAnswer, userOptionText, imageAnswer }: Question) =>
  asList(userOptionId).length > 0 ||
  (userTextAnswer ?? undefined) !== undefined ||
  textsOf(userOptionText).some(isGiven) ||
  asList(imageAnswer).length > 0;

const markIcon = (question: Question): Html => {
  const { rightAnswer } = question;
  const [icon, color, name] =
    rightAnswer === true
      ? ['check', '#4CAF79', 'Đúng']
      : hasAnswer(question)
        ? ['close', '#D9534F', 'Sai']
        : ['question', '#f1c05b', 'Chưa trả lời'];
  return html` <i class="fa fa-${icon}" style="color:${color}" role="img" aria-label="${name}"></i> `;
};

const choices = ({ options, answerOptionId, userOptionId }: Question): Html[] => {
  const given = asList(userOptionId).map(String);
  const right = asList(answerOptionId).map(String);
  const markOf = (id: string, isChosen: boolean): Mark =>
    right.includes(id) ? 'correct' : isChosen ? 'wrong' : undefined;
  return asList(options).map(({ idOption, content, userSelected }, position) => {
    const id = String(idOption);
    return optionRow(position, content, markOf(id, userSelected ?? given.includes(id)));
  });
};

const statements = (question: Question): Html[] => {
  const { options, stepId, answerFreeText } = question;
  const given = textsOf(question.userOptionText);
  return asList(options).map(({ idOption, content }, position) => {
    // An unanswered row is a wrong one, unless nobody says what would be right.
    const mark = answerFreeText && renderMark(position, [...given, null], textsOf(answerFreeText));
    return html`<div class="option-container">
<span>${letterOf(position).toLowerCase()})&nbsp;</span>
<div class="option-content opcontent">${served(content)}</div>
${renderChoices(`${idOption}-${stepId}`, given[position])}${mark}</div>
`;
  });
};

const optionsOf = (question: Question, isInGroup: boolean): Html[] => {
  const typeAnswer = Number(question.typeAnswer);
  if (typeAnswer === TypeAnswer.AnOption) return choices(question);
  if (typeAnswer !== TypeAnswer.ManyOption) return [];
  // In groups there are also such with several right options.
  const isJudged = [question.userOptionText, question.answerFreeText]
    .flatMap(textsOf)
    .some(isGiven);
  return isInGroup && !isJudged ? choices(question) : statements(question);
};

const written = ({ typeAnswer, userTextAnswer, userOptionText }: Question): Html => {
  const kind = Number(typeAnswer);
  if (kind !== TypeAnswer.TextOption && kind !== TypeAnswer.NoAnswer) return nothing;
  const text = userTextAnswer || textsOf(userOptionText).join(',');
  const isMissing = !userTextAnswer && !userOptionText;
  const answer = isMissing
    ? 'Không có câu trả lời'
    : kind === TypeAnswer.NoAnswer
      ? essayHtml(text)
      : text;
  return section('Đáp án của bạn', html`<div class="box">${answer}</div>\n`);
};

const photo = (address: string): Html =>
  html`<img class="photo" src="${address}" alt="Ảnh bài làm" role="button" data-frame="${encodeExamEvent('postImage', address)}">`;

/**
 * Its template has a look and inputs of its own. A script puts the answers in, which it finds in
 * these attributes.
 */
const kidsBlock = ({ template, userOptionText, answerFreeText }: Question): Html =>
  html`class="question-block template-default template-${template}" template="${template}" user-option-text='${listAttribute(textsOf(userOptionText))}' answer-free-text='${listAttribute(textsOf(answerFreeText))}'`;

const block = (question: Question, isInGroup: boolean): Html => {
  const { stepIndex, numberQuestion, flashcardId, stepId } = question;
  const { contentNoteTeacher, contentMedia, reasonText, reasonImage } = question;
  const photos = asList(question.imageAnswer);
  const explain = question.explain || question.explainQuestion;
  const options = optionsOf(question, isInGroup);
  const kind = isKids(question.typeAnswer)
    ? kidsBlock(question)
    : html`class="question-block template-default"`;
  return html`<div ${kind} data-number="${numberQuestion}">
${head({ place: stepIndex + 1, number: numberQuestion, after: markIcon(question) })}${!isInGroup && sound(contentMedia)}<div class="container-fluid question-kids-container ${UNSET}">
<div class="text question-text">${served(question.content || question.question)}</div>
${isInGroup && options}${written(question)}<div class="answer">
${isSet(contentNoteTeacher) && section('Nhận xét của giáo viên', html`<div class="box">${served(contentNoteTeacher)}</div>\n`, 'red')}${
  photos.length > 0 && section('Ảnh đã tải lên', html`${photos.map(address => photo(address))}\n`)
}</div>
${!isInGroup && options}<div class="answer">
${
  isSet(explain) &&
  explanation(explain, [
    isSet(flashcardId) &&
      flashcardId !== 'null' &&
      leadingButton(
        'concept',
        'refresh',
        'Xem lại khái niệm',
        encodeExamEvent('reviewResult', flashcardId, stepId),
      ),
  ])
}${isSet(reasonText) && section('Giải thích của học sinh', html`<div class="text">${essayHtml(reasonText)}</div>\n`)}${isSet(reasonImage) && section('Ảnh chụp giải thích của học sinh', photo(reasonImage))}</div>
</div>
</div>
`;
};

export const questionsOf = (entry: Entry): Question[] =>
  isGroup(entry) ? asList(entry.dataMaterial?.data) : asList([entry.dataStandard]);

/** Templates whose answers are lines between cards; the last two also have boxes instead. */
const JOINED = [8, 40, 41, 42, 33, 43];

/** A graded test: all its questions with the pupil's answers and the right ones, to be read. */
export const renderHtmlExamOnlineResult = (items: MockExamDoneFile['data']): string => {
  const entries = asList(items);
  const kids = entries.flatMap(questionsOf).filter(({ typeAnswer }) => isKids(typeAnswer));
  const templates = [...new Set(kids.map(({ template }) => Number(template)))];
  return listPage({
    styles: kids.length > 0 ? [commonStyle(), ...templates.map(getTemplate)] : [],
    questions: entries.map(entry => {
      const blocks = questionsOf(entry).map(question => block(question, isGroup(entry)));
      return isGroup(entry)
        ? html`${material(entry.dataMaterial ?? {})}${blocks}`
        : html`${blocks}`;
    }),
    scripts: [
      ...(templates.some(template => JOINED.includes(template)) ? [include('jsplumb.min.js')] : []),
      ...(kids.length > 0 ? [script(markedAnswers)] : []),
    ],
  });
};
