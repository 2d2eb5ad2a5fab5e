/** What IELTS practices and mock tests show and ask, one small sample a skill. */
interface SampleStep {
  /** 11: one choice, 15: typed gaps */
  typeView: 11 | 15;
  question: string;
  /** One a question, as typed or chosen. */
  right: string[];
  explain: string;
}

interface Sample {
  title: string;
  contentHtml?: string;
  steps: SampleStep[];
}

const choice = (question: string, options: string[]) =>
  `<p>${question}</p><div class="item-container">${options
    .map(
      text =>
        `<label for="o"><input type="radio" id="o" name="o" value="${text}"> ${text}</label><br>`,
    )
    .join('')}</div>`;

const listening: Sample = {
  title: 'Joining the school library',
  contentHtml:
    '<p><b>Librarian:</b> You can borrow five books for two weeks. The reading room closes at six, and on Saturdays at noon.</p>',
  steps: [
    {
      typeView: 15,
      question:
        '<p>Complete the notes.</p><p>Books at a time: <input type="text"></p><p>Borrowing time: <input type="text"> weeks</p>',
      right: ['five', 'two'],
      explain: '<p>“You can borrow <b>five</b> books for <b>two</b> weeks.”</p>',
    },
    {
      typeView: 11,
      question: choice('When does the reading room close on Saturdays?', [
        'At noon',
        'At six',
        'Never',
      ]),
      right: ['At noon'],
      explain: '<p>“… and on Saturdays at <b>noon</b>.”</p>',
    },
  ],
};

const reading: Sample = {
  title: 'Rice terraces of the north',
  contentHtml:
    '<h3>Rice terraces of the north</h3><p>For centuries, farmers in the northern mountains have shaped steep hillsides into steps that hold water. Each terrace follows the curve of the hill, so that rain runs slowly from one field to the next and takes little soil with it.</p><p>The fields are flooded in May. By September the rice turns gold, and families help one another with the harvest.</p>',
  steps: [
    {
      typeView: 11,
      question: choice('Why do the terraces follow the curve of the hill?', [
        'To slow the water down',
        'To look beautiful',
        'To make room for roads',
      ]),
      right: ['To slow the water down'],
      explain: '<p>“… so that rain runs <b>slowly</b> from one field to the next.”</p>',
    },
    {
      typeView: 15,
      question:
        '<p>Write ONE word for each gap.</p><p>Fields are flooded in <input type="text">. The rice is ready in <input type="text">.</p>',
      right: ['May', 'September'],
      explain: '<p>Both months are in the second paragraph.</p>',
    },
  ],
};

const vocabulary: Sample = {
  title: 'Words about the environment',
  steps: [
    {
      typeView: 11,
      question: choice('“Sustainable” is closest in meaning to:', [
        'able to continue for a long time',
        'very expensive',
        'made by hand',
      ]),
      right: ['able to continue for a long time'],
      explain: '<p>A sustainable habit does not use up what it needs.</p>',
    },
    {
      typeView: 15,
      question: '<p>The opposite of “to waste” is “to <input type="text">”.</p>',
      right: ['save'],
      explain: '<p>We <b>save</b> water instead of wasting it.</p>',
    },
  ],
};

const written: Record<number, string> = {
  3: '<p>Some pupils study better alone, others in a group.</p><p><b>Discuss both views and give your own opinion.</b> Write at least 150 words.</p>',
  5: '<p><b>Describe a place near your home that you like.</b></p><p>Say where it is, what you do there, and why you like it.</p>',
};

const samples: Record<number, Sample> = { 1: listening, 2: reading, 4: vocabulary };

export interface StepAnswer {
  stepId: string;
  dataOptionText: unknown[];
}

const plain = (text: unknown) =>
  String(text ?? '')
    .trim()
    .toLowerCase();

/**
 * The content of one practice or section part. With answers it comes marked, with the right ones
 * and their explanations.
 */
export function contentOf(skill: number, id: string, answers?: StepAnswer[]) {
  const saved = (stepId: string) =>
    (answers?.find(answer => String(answer.stepId) === stepId)?.dataOptionText ?? []) as string[];
  const sample = samples[skill];
  if (!sample) {
    const stepId = `${id}.1`;
    return {
      dataStandard: {
        stepId,
        idMaterial: id,
        title: 'Your turn',
        question: written[skill] ?? written[3],
        numberQuestion: 1,
        ...(answers && {
          userOptionText: saved(stepId),
          explain: '<p>Begin with your opinion, give two reasons, and end with one example.</p>',
        }),
      },
    };
  }
  let next = 0;
  const data = sample.steps.map(({ right, explain, ...step }, index) => {
    const stepId = `${id}.${index + 1}`;
    const indexStart = next;
    next += right.length;
    return {
      ...step,
      stepId,
      idMaterial: id,
      template: 0,
      indexStart,
      indexEnd: next - 1,
      numberQuestion: index + 1,
      ...(answers && {
        explain,
        userOptionText: right.map((_, gap) => saved(stepId)[gap] ?? ''),
        answerFreeText: right,
        dataAnswer: right.map((text, gap) => ({
          index: gap,
          resultCheck: plain(saved(stepId)[gap]) === plain(text),
        })),
      }),
    };
  });
  return {
    dataMaterial: { idMaterial: id, title: sample.title, contentHtml: sample.contentHtml, data },
  };
}

export type Content = ReturnType<typeof contentOf>;

/** One entry for every single question, for the strips of numbers. */
export const questionsOf = ({ dataMaterial, dataStandard }: Content) =>
  dataMaterial
    ? dataMaterial.data.flatMap((step, index) =>
        Array.from({ length: step.indexEnd - step.indexStart + 1 }, (_, gap) => ({
          idMaterial: step.idMaterial,
          index,
          indexTitle: step.indexStart + gap,
          stepId: step.stepId,
          partNumber: 1,
          ...(step.dataAnswer && { resultCheck: step.dataAnswer[gap]?.resultCheck }),
        })),
      )
    : [
        {
          idMaterial: dataStandard?.idMaterial,
          index: 0,
          indexTitle: 0,
          stepId: dataStandard?.stepId,
          partNumber: 1,
        },
      ];
