import { TypeAnswer } from '@/shared/constants/playerEnums';
import type { Sample } from './sample';

const letters = {
  stepId: 501,
  typeAnswer: TypeAnswer.AnOption,
  questionNumber: 20418,
  index: 3,
  subjectId: 'TIENGVIET5',
  question: '<p>Từ nào dưới đây viết <b>sai</b> chính tả?</p>',
  options: [
    { idOption: 11, name: 'suất sắc' },
    { idOption: 12, name: 'sản xuất' },
    { idOption: 13, name: 'xuất hiện' },
    { idOption: 14, name: 'năng suất' },
  ],
};

export const school: Record<string, Sample> = {
  singleChoice: {
    question: letters,
    taps: ['.option[value="12"]'],
    answer: {
      typeAnswer: TypeAnswer.AnOption,
      isAnswer: false,
      options: [{ isAnswer: true }, { userSelect: true }, {}, {}],
      explain: '<p>Viết đúng là <b>xuất sắc</b>: vượt trội hơn hẳn mức bình thường.</p>',
      flashcardId: 77,
    },
  },
  singleChoiceFormula: {
    question: {
      stepId: 502,
      typeAnswer: TypeAnswer.AnOption,
      questionNumber: 20419,
      index: 4,
      subjectId: 'TOAN9',
      question:
        '<p>Phương trình \\(x^2 - 5x + 6 = 0\\) có hai nghiệm \\(x_1 &lt; x_2\\). Giá trị của $\\dfrac{x_1}{x_2}$ là:</p>',
      options: [
        { idOption: 0, name: '$\\dfrac{2}{3}$' },
        { idOption: 1, name: '$\\dfrac{3}{2}$' },
        { idOption: 2, name: '$\\sqrt{6}$' },
        { idOption: 3, name: '$-\\dfrac{5}{6}$' },
      ],
    },
    taps: ['.option[value="0"]'],
    answer: {
      typeAnswer: TypeAnswer.AnOption,
      isAnswer: true,
      options: [{ isAnswer: true, userSelect: true }, {}, {}, {}],
      explain: '<p>$$x^2-5x+6=(x-2)(x-3)$$ nên \\(x_1=2,\\ x_2=3\\).</p>',
    },
  },
};
