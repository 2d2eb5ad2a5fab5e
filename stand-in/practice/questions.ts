/** What practices and tests ask. Until a practice has questions of its own, it asks these. */
export interface Question {
  content: string;
  options: string[];
  /** Position of the right option. */
  right: number;
  explain: string;
}

const common: Question[] = [
  {
    content: 'Một hình vuông có chu vi 20 cm. Diện tích của hình vuông đó là bao nhiêu?',
    options: ['20 cm²', '25 cm²', '40 cm²', '100 cm²'],
    right: 1,
    explain: 'Cạnh hình vuông là 20 : 4 = 5 (cm), diện tích là 5 × 5 = 25 (cm²).',
  },
  {
    content: 'Từ nào dưới đây viết đúng chính tả?',
    options: ['xắp xếp', 'sắp sếp', 'sắp xếp', 'xắp sếp'],
    right: 2,
    explain: '“Sắp xếp” là đặt các vật vào đúng vị trí, theo thứ tự.',
  },
  {
    content: 'Choose the correct word: “She ___ to school every day.”',
    options: ['go', 'goes', 'going', 'gone'],
    right: 1,
    explain: 'Với “she”, động từ ở thì hiện tại đơn thêm “-es”: goes.',
  },
  {
    content: 'Nước sôi ở bao nhiêu độ C, tại mực nước biển?',
    options: ['0 °C', '37 °C', '90 °C', '100 °C'],
    right: 3,
    explain: 'Ở áp suất khí quyển tại mực nước biển, nước sôi ở 100 °C.',
  },
  {
    content: 'Lan có 24 cái kẹo, chia đều cho 6 bạn. Mỗi bạn được mấy cái?',
    options: ['3', '4', '5', '6'],
    right: 1,
    explain: '24 : 6 = 4 (cái kẹo).',
  },
];

export interface Step extends Question {
  stepId: string;
}

/** The questions of a practice or a test, each with a step id of its own. */
export const stepsOf = (code: string): Step[] =>
  common.map((question, index) => ({ ...question, stepId: `${code}.${index + 1}` }));
