/*
 * Holds the single-choice and true/false samples and the `choice` builder that `awkward` also
 * uses. `choice` takes a question, the option texts and the positions of the right and tapped
 * options, and derives the option ids, the selector to tap and the reply to the check from them,
 * so these agree with one another. The true/false samples are written by hand, because each
 * statement needs its own tap. Result screens later read the reply through `marked`, which matches
 * options by position.
 */
import { TypeAnswer, TypeApp } from '@/shared/constants/playerEnums';
import type { DataStandard, Id } from '../../contract/question';
import { circuit, SOUND, triangles } from '../drawings';
import { picture } from '../kids/kid';
import { type Sample, SCHOOL_EXAM, TEST } from '../sample';

/**
 * Settings for `choice`. Besides the named fields it accepts any field of `Sample`, and those
 * replace what `choice` has built.
 */
type Choice = {
  /** Position of the right option, and of the one that gets tapped. */
  right: number;
  /**
   * Falls back to `right`, so a sample that leaves it out shows a correct answer.
   */
  tapped?: number;
  /**
   * Id of the first option, 11 unless given; the others count up from it. `singleChoiceFormula`
   * starts at 0, so its right option has a falsy id.
   */
  firstId?: number;
  /**
   * Handed on in the reply only; it stays `undefined` where a sample gives none.
   */
  flashcardId?: Id;
  /**
   * Goes into the reply, not the question. `marked` copies it to the question for result screens.
   */
  explain: string;
} & Partial<Sample>;

/** A single choice, tapped and then checked. */
export const choice = (
  question: DataStandard,
  names: string[],
  { right, tapped = right, firstId = 11, flashcardId, explain, ...more }: Choice,
): Sample => {
  // Positions become ids here: with the default start, four names get 11, 12, 13 and 14.
  const options = names.map((name, index) => ({ idOption: firstId + index, name }));
  // Read before building, so that the question and the reply carry the same type.
  const { typeAnswer = TypeAnswer.AnOption } = question;
  // For `spelled`, right 0 and tapped 1 give the tap `.option[value="12"]`, a reply with
  // `isAnswer` false, the first option marked right and the second marked as selected. `question`
  // is spread after the defaults and may replace the options, but the tap and the reply still
  // follow `names`. `more` comes last, so an explicit `answer: undefined` removes the reply built
  // here.
  return {
    question: { typeAnswer, options, ...question },
    taps: [`.option[value="${firstId + tapped}"]`],
    answer: {
      typeAnswer,
      isAnswer: tapped === right,
      options: names.map((_, index) => ({
        isAnswer: index === right,
        userSelect: index === tapped,
      })),
      explain,
      flashcardId,
    },
    ...more,
  };
};

/**
 * The source is put into the attribute unescaped, so it must not contain a double quote.
 */
const image = (source: string) => `<p><img src="${source}" alt=""></p>`;

/**
 * Shared by the samples that differ only in app or mode; they spread it or pass it whole, so a
 * change here shows in all of them.
 */
const spelling: DataStandard = {
  stepId: 501,
  questionNumber: 20418,
  index: 3,
  subjectId: 'TIENGVIET5',
  question: '<p>Từ nào dưới đây viết <b>sai</b> chính tả?</p>',
};
/**
 * The misspelt word comes first, and since the question asks for the wrong spelling, `right` is 0.
 * The ids are 11 to 14 in this order.
 */
const words = ['suất sắc', 'sản xuất', 'xuất hiện', 'năng suất'];
/**
 * Taps position 1, a correctly spelt word, so the check fails. The result samples built with
 * `wrong` from `singleChoice` count on this mistake.
 */
const spelled = {
  right: 0,
  flashcardId: 77,
  tapped: 1,
  explain: '<p>Viết đúng là <b>xuất sắc</b>: vượt trội hơn hẳn mức bình thường.</p>',
};

/**
 * Goes into `dataMix.contentHtml`, apart from the question text. The sentence about knowing from
 * afar which boat to visit is what makes option 1 right.
 */
const market =
  'Chợ nổi họp từ lúc trời còn nhá nhem. Ghe lớn ghe nhỏ tấp vào nhau, mỗi chiếc dựng một cây sào cao, treo thứ mình bán: trái khóm, củ sắn, chùm bầu non. Người ở đây gọi đó là “cây bẹo”. Khách chèo xuồng từ xa, chỉ cần ngước nhìn ngọn sào là biết nên ghé ghe nào, không phải cất tiếng hỏi giữa tiếng máy nổ và tiếng sóng vỗ mạn thuyền. Khi mặt trời lên quá ngọn dừa, chợ thưa dần, chỉ còn vài chiếc ghe hàng nước nấn ná bên dòng.';

/**
 * Both joins use an empty string, because an array put straight into a template would leave commas
 * between the cells and rows. The July column has the highest temperature (29,2) and the most rain
 * (288), which makes the first option of `singleChoiceTable` right.
 */
const station = [
  ['Tháng', '1', '4', '7', '10'],
  ['Nhiệt độ (°C)', '16,4', '23,7', '29,2', '24,9'],
  ['Lượng mưa (mm)', '19', '90', '288', '131'],
]
  .map(row => `<tr>${row.map(cell => `<td>${cell}</td>`).join('')}</tr>`)
  .join('');

/**
 * Must be spread as part of the last argument of `choice`: the explicit `undefined` values then
 * remove the tap and the reply it built. The answer comes from the question's saved id 12 instead,
 * and the command names 13, a different option, so running it can be told apart from the saved
 * state.
 */
const storedChoice: Partial<Sample> = {
  mode: SCHOOL_EXAM,
  taps: undefined,
  answer: undefined,
  commands: [{ key: 'ShowAnswerSchool', value: { dataOptionId: [13] } }],
};

/**
 * The keys are the sample names. `school` spreads this map first, so an entry with the same key in
 * one of its later maps would replace the one here.
 */
export const choices: Record<string, Sample> = {
  singleChoice: choice(spelling, words, spelled),
  singleChoiceCorvane: choice(spelling, words, { ...spelled, typeApp: TypeApp.Corvane }),
  singleChoiceTarv: choice(spelling, words, { ...spelled, typeApp: TypeApp.Tarv }),

  singleChoiceFormula: choice(
    {
      stepId: 502,
      questionNumber: 20419,
      index: 4,
      subjectId: 'TOAN9',
      question:
        '<p>Phương trình \\(x^2 - 5x + 6 = 0\\) có hai nghiệm \\(x_1 &lt; x_2\\). Giá trị của $\\dfrac{x_1}{x_2}$ là:</p>',
    },
    ['$\\dfrac{2}{3}$', '$\\dfrac{3}{2}$', '$\\sqrt{6}$', '$-\\dfrac{5}{6}$'],
    { right: 0, firstId: 0, explain: '<p>$$x^2-5x+6=(x-2)(x-3)$$ nên \\(x_1=2,\\ x_2=3\\).</p>' },
  ),
  singleChoiceIntegral: choice(
    {
      stepId: 503,
      questionNumber: 20420,
      index: 12,
      subjectId: 'TOAN12',
      question:
        '<p>Cho hàm số $f(x)$ liên tục trên $\\mathbb{R}$ và $\\displaystyle\\int_0^1 f(x)\\,dx = 3$. Tính</p><p>$$I=\\int_0^1\\left[2f(x)+3x^2-\\frac{1}{(x+1)^2}\\right]dx.$$</p>',
    },
    ['$I=\\dfrac{13}{2}$', '$I=7$', '$I=\\dfrac{15}{2}$', '$I=6$'],
    {
      right: 0,
      tapped: 1,
      explain:
        '<p>$I=2\\cdot3+\\Big[x^3\\Big]_0^1+\\left[\\dfrac{1}{x+1}\\right]_0^1=6+1-\\dfrac12=\\dfrac{13}{2}.$</p>',
    },
  ),
  singleChoiceChemistry: choice(
    {
      stepId: 504,
      questionNumber: 20421,
      index: 7,
      subjectId: 'HOAHOC8',
      question:
        '<p>Đốt sắt trong khí oxygen: $\\ce{Fe + O2 ->[t^\\circ] Fe3O4}$.</p><p>Khi phương trình đã cân bằng với hệ số nguyên tối giản, tổng các hệ số là</p>',
    },
    ['4', '5', '6', '7'],
    { right: 2, explain: '<p>$\\ce{3Fe + 2O2 ->[t^\\circ] Fe3O4}$, tổng là $3+2+1=6$.</p>' },
  ),
  singleChoicePicture: choice(
    {
      stepId: 505,
      questionNumber: 20422,
      index: 1,
      subjectId: 'TOAN3',
      question: `<p>Trong hình có bao nhiêu hình tam giác?</p>${image(triangles)}`,
    },
    ['1 hình', '2 hình', '3 hình', '4 hình'],
    { right: 2, tapped: 1, explain: '<p>Ba hình: ABM, AMC và hình lớn ABC.</p>' },
  ),
  singleChoicePictures: choice(
    {
      stepId: 506,
      questionNumber: 20423,
      index: 2,
      subjectId: 'KHOAHOC4',
      question: '<p>Con vật nào chỉ ăn thực vật?</p>',
    },
    ['🐄', '🐅', '🐊', '🦅'].map(sign => picture(sign, 72)),
    { right: 0, explain: '<p>Bò ăn cỏ, ba con vật còn lại săn mồi.</p>' },
  ),
  singleChoicePassage: choice(
    {
      stepId: 507,
      numberQuestion: 20424,
      index: 5,
      indexSection: 0,
      sectionName: 'Đọc hiểu',
      subjectId: 'NGUVAN7',
      dataMix: { contentHtml: market },
      question: '<p>Theo đoạn trích, “cây bẹo” dùng để làm gì?</p>',
    },
    [
      'Buộc ghe cho khỏi trôi khi chợ đông người',
      'Cho khách ở xa biết ghe bán món hàng gì',
      'Che nắng cho trái cây bày trên mui ghe',
      'Đo mực nước sông lúc thuỷ triều lên',
    ],
    { right: 1, explain: '', mode: TEST, answer: undefined },
  ),
  singleChoiceListening: choice(
    {
      stepId: 508,
      questionNumber: 20425,
      index: 6,
      subjectId: 'TIENGANH6',
      dataMix: { contentHtml: '<p>Listen to Mai talking about her weekend.</p>', urlMedia: SOUND },
      question: '<p>What does Mai do on Sunday mornings?</p>',
    },
    ['She goes swimming.', 'She helps her grandmother.', 'She plays chess.', 'She draws comics.'],
    { right: 1, explain: '<p>“On Sunday mornings I help my grandma in her garden.”</p>' },
  ),
  singleChoiceVideo: choice(
    {
      stepId: 509,
      questionNumber: 20426,
      index: 9,
      subjectId: 'VATLY9',
      dataMix: { contentHtml: 'Xem thí nghiệm rồi trả lời câu hỏi.', codeYoutube: 'thi-nghiem' },
      question: `<p>Cường độ dòng điện qua điện trở trong mạch là</p>${image(circuit)}`,
    },
    ['0,5 A', '2 A', '6 A', '72 A'],
    { right: 1, explain: '<p>$I=\\dfrac{U}{R}=\\dfrac{12}{6}=2\\text{ A}$.</p>' },
  ),
  singleChoiceTable: choice(
    {
      stepId: 510,
      questionNumber: 20427,
      index: 8,
      subjectId: 'DIALI10',
      question: `<p>Số liệu của một trạm khí tượng:</p><table border="1" cellpadding="6" style="border-collapse:collapse">${station}</table><p>Nhận xét nào đúng?</p>`,
    },
    [
      'Mùa mưa trùng với mùa nóng.',
      'Tháng 1 vừa lạnh nhất vừa mưa nhiều nhất.',
      'Biên độ nhiệt năm dưới 10 °C.',
      'Lượng mưa phân bố đều quanh năm.',
    ],
    { right: 0, explain: '<p>Tháng 7 nóng nhất (29,2 °C) và mưa nhiều nhất (288 mm).</p>' },
  ),
  singleChoiceTest: choice(
    { ...spelling, questionNumber: undefined, numberQuestion: 20418, userOptionId: [13] },
    words,
    { ...spelled, mode: TEST, taps: undefined, answer: undefined },
  ),
  singleChoiceExam: choice({ ...spelling, userOptionId: [12] }, words, {
    ...spelled,
    ...storedChoice,
  }),
};

/**
 * Four statements with ids 31 to 34, which the taps below repeat by hand; change both together. 27
 * °C is 300 K and 127 °C is 400 K, so the pressure rises by 4/3 to about 1.33·10^5 Pa and the
 * third statement is false. Mass and volume stay the same, so the density does too and the fourth
 * is false.
 */
const gas: DataStandard = {
  stepId: 520,
  typeAnswer: TypeAnswer.ManyOption,
  questionNumber: 20440,
  index: 19,
  subjectId: 'VATLY12',
  question:
    '<p>Một bình kín chứa khí lí tưởng ở 27 °C, áp suất $10^5$ Pa. Đun nóng bình đến 127 °C, thể tích bình không đổi.</p>',
  options: [
    'Nhiệt độ ban đầu của khí là 300 K.',
    'Áp suất của khí tỉ lệ thuận với nhiệt độ tuyệt đối.',
    'Áp suất lúc sau bằng $4{,}7\\cdot10^5$ Pa.',
    'Khối lượng riêng của khí trong bình giảm đi.',
  ].map((name, index) => ({ idOption: 31 + index, name: `<p>${name}</p>` })),
};
/**
 * One string, not a boolean, for each statement of `gas`, in the same order. `judged` in the
 * result samples uses it as well.
 */
export const gasAnswers = ['true', 'true', 'false', 'false'];
/**
 * Finds a label by the input it belongs to: `correct-31` marks statement 31 as true, `wrong-32`
 * marks statement 32 as false.
 */
const label = (id: Id) => `label[for="${id}"]`;

/**
 * The taps of `trueFalse` give true, false, false, false, the same as its `userOptionText`; the
 * second differs from `gasAnswers`, so `isAnswer` is false. The other two start from saved answers
 * without taps: `trueFalseTest` has the string 'null' and an empty string among them, and
 * `trueFalseExam` has only two entries for four statements, so code reading by position must
 * expect gaps.
 */
export const statements: Record<string, Sample> = {
  trueFalse: {
    question: gas,
    taps: ['correct-31', 'wrong-32', 'wrong-33', 'wrong-34'].map(label),
    answer: {
      typeAnswer: TypeAnswer.ManyOption,
      isAnswer: false,
      options: [{}, {}, {}, {}],
      userOptionText: ['true', 'false', 'false', 'false'],
      answerFreeText: gasAnswers,
      explain:
        '<p>$\\dfrac{p_2}{p_1}=\\dfrac{T_2}{T_1}=\\dfrac{400}{300}$ nên $p_2\\approx1{,}33\\cdot10^5$ Pa; khối lượng và thể tích không đổi.</p>',
    },
  },
  trueFalseTest: {
    question: {
      ...gas,
      questionNumber: undefined,
      numberQuestion: 20440,
      userOptionText: ['true', 'null', 'false', ''],
    },
    mode: TEST,
  },
  trueFalseExam: {
    question: { ...gas, userOptionText: ['true', 'false'] },
    mode: SCHOOL_EXAM,
  },
};
