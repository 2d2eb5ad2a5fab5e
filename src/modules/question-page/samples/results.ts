/*
 * Builds the samples for read-only result screens, plus two lessons. Most entries take a sample
 * from another map and pass it through `marked`, which writes the saved answer into the question
 * and lays grading fields over it. The essays and lessons are written out in full, since they have
 * no checked options to merge. The `isResult` or `isLesson` flag on an entry then decides which
 * renderer `documentOf` uses.
 */
import { TypeApp } from '@/shared/constants/playerEnums';
import { type DataStandard, WebViewType } from '../contract/question';
import { kids } from './kids';
import type { Sample } from './sample';
import { awkward } from './school/awkward';
import { choices, gasAnswers, statements } from './school/choices';
import { proof, recycling, written } from './school/written';

/**
 * Passed as `mode` by hand, because `marked` does not carry over the mode of its source sample.
 */
const HOMEWORK_RESULT = { isPractice: false, webViewType: WebViewType.Assigment };
/**
 * Same web view as `SCHOOL_EXAM`, but with `isPractice` false where that constant has true.
 */
const EXAM_RESULT = { isPractice: false, webViewType: WebViewType.School };

/** The question of a sample as a result screen gets it. */
const marked = (sample: Sample | undefined, changes: DataStandard, more?: Partial<Sample>) => {
  // The defaults let a missed lookup in a sample map give an empty question instead of throwing.
  const { question = {}, answer, typeApp } = sample ?? {};
  // Options and answers are paired by position, not by id. A question without options keeps
  // `undefined` here.
  const options = question.options?.map((option, index) => ({
    ...option,
    userSelected: answer?.options?.[index]?.userSelect,
  }));
  // Order matters: `changes` can replace the options or explanation just merged, and `more` can
  // replace `typeApp` or add a mode.
  return {
    question: { ...question, options, explain: answer?.explain, ...changes },
    typeApp,
    isResult: true,
    ...more,
  };
};

/**
 * The explicit `undefined` erases the `questionNumber` spread in from the sample. Id 11 is the
 * first option, as `choice` counts from 11.
 */
const wrong: DataStandard = {
  questionNumber: undefined,
  numberQuestion: 20418,
  rightAnswer: false,
  answerOptionId: 11,
};
/**
 * Against `gasAnswers` only the second statement differs, so three of four match, for 0.5 of 1.
 */
const judged: DataStandard = {
  questionNumber: undefined,
  numberQuestion: 20440,
  userOptionText: ['true', 'false', 'false', 'false'],
  answerFreeText: gasAnswers,
  rightAnswer: false,
  score: 0.5,
  maxScore: 1,
};
/**
 * Added on top of the flat score fields for the exam results only.
 */
const points = { scoreOption: { score: 0.5, maxScore: 1 } };

/** Pages of the result screens. */
export const results: Record<string, Sample> = {
  resultWrong: marked(choices.singleChoice, wrong),
  resultRight: marked(choices.singleChoiceFormula, {
    ...wrong,
    rightAnswer: true,
    answerOptionId: 0,
    score: 0.25,
    maxScore: 0.25,
  }),
  resultLong: marked(awkward.longOptions, wrong),
  resultWide: marked(awkward.wide, wrong),
  resultCorvane: marked(choices.singleChoice, wrong, { typeApp: TypeApp.Corvane }),
  resultUnmarked: marked(choices.singleChoicePicture, {
    ...wrong,
    rightAnswer: undefined,
    answerOptionId: undefined,
  }),
  resultTrueFalse: marked(statements.trueFalse, judged),
  resultTrueFalseExam: marked(
    statements.trueFalse,
    { ...judged, ...points },
    { mode: EXAM_RESULT },
  ),
  resultChoiceExam: marked(choices.singleChoice, { ...wrong, ...points }, { mode: EXAM_RESULT }),
  resultEssayHomework: {
    question: {
      ...recycling,
      scoreTeacher: 8.5,
      maxScore: 10,
      explain: '<p>Lập luận rõ, dẫn chứng gần gũi. Em cần thêm một câu kết.</p>',
    },
    mode: HOMEWORK_RESULT,
    isResult: true,
  },
  resultEssayLong: {
    question: { ...awkward.longEssay?.question, explain: undefined },
    mode: EXAM_RESULT,
    isResult: true,
  },
  resultEssayExam: {
    question: {
      ...proof,
      scoreTeacher: 1.5,
      maxScore: 2,
      scoreOption: { maxScore: 2 },
      explain:
        '<p>Vì $\\widehat{ACB}=90^\\circ$ (góc nội tiếp chắn nửa đường tròn) nên tam giác $ABC$ vuông tại $C$. Đường cao $CH$ cho $CH^2=HA\\cdot HB$.</p>',
    },
    mode: EXAM_RESULT,
    isResult: true,
  },
  resultSpoken: marked(written.spoken, { rightAnswer: true }),
  resultKids: marked(kids.template0, {
    rightAnswer: true,
    userOptionText: ['1'],
    answerFreeText: ['1'],
    explain: '<p>Chim có cánh nên bay được. Mèo và cá thì không.</p>',
  }),
  lesson: {
    question: {
      content: `<h3>Diện tích hình tròn</h3>
<p>Hình tròn bán kính \\(r\\) có diện tích \\[S = \\pi r^2\\]</p>
<p>Một chiếc bánh pizza giá từ 5$ đến 6$. Bánh lớn hơn có rẻ hơn không?</p>`,
    },
    isLesson: true,
  },
  lessonFromElsewhere: {
    question: {
      content: `<p><i class="fa fa-hand-o-right"></i> Trà sữa giá 5\\$, nóng \\(60\\degree\\) hay \\(60\\celsius\\)?</p>
<p>Điện trở \\(R \\coloneqq 5\\ohm\\), dòng điện \\(3\\micro A\\), độ mặn \\(35\\perthousand\\)</p>
\\[|x| = \\begin{dcases} x & x \\ge 0 \\\\ \\frac{-2x}{2} & x < 0 \\end{dcases}\\]`,
    },
    isLesson: true,
  },
};
