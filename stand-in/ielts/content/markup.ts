/** The server's HTML of each kind of step: page scripts go by its classes and attributes. */

export interface SampleStep {
  /** 11 one choice, 12 drop-downs, 13 some of many, 14 table, 15 typed gaps, 60 list of choices */
  typeView: number;
  /** 52 a flow chart, 54 drop-downs in the passage */
  template?: number;
  question: string;
  /** One a question: typed, chosen, or the number of the bank's item. */
  right: string[];
  explain: string;
}

export interface Sample {
  title: string;
  /** The passage; of a recording, what is said in it. */
  contentHtml?: string;
  steps: SampleStep[];
}

type Rest = Pick<SampleStep, 'right' | 'explain'> & Partial<SampleStep>;

const container = (content: string, attributes = '') =>
  `<div class="question-container"${attributes}>${content}</div>`;

const paragraph = (text: string) => (text.startsWith('<') ? text : `<p>${text}</p>`);

/** `right` is the place of the right option. */
export const choice = (
  question: string,
  options: string[],
  right: number,
  explain: string,
): SampleStep => ({
  typeView: 11,
  question: container(
    `${paragraph(question)}<div class="item-container">${options
      .map(
        text =>
          `<label for="o"><input type="radio" id="o" name="o" value="${text}"> ${text}</label><br>`,
      )
      .join('')}</div>`,
  ),
  right: options.slice(right, right + 1),
  explain,
});

/** "…" is a gap. */
export const gaps = (question: string, rest: Rest): SampleStep => ({
  typeView: 15,
  question: container(question.replaceAll('…', '<input type="text">')),
  ...rest,
});

const bankOf = (title: string, items: string[]) =>
  `<div class="list-item"><p class="title-item"><b>${title}</b></p><div class="item-container">${items
    .map((text, index) => `<div class="item" value="${index + 1}">${text}</div>`)
    .join('')}</div></div>`;

/** “…” is a gap for a drop-down. */
export const dropZones = (text: string) => text.replaceAll('…', '<span class="drop-zone"></span>');

export const matching = (
  question: string,
  bank: { title: string; items: string[] },
  gapped: string,
  rest: Rest,
): SampleStep => ({
  typeView: 12,
  question: container(
    `${paragraph(question)}${bankOf(bank.title, bank.items)}${dropZones(gapped)}`,
  ),
  ...rest,
});

export const several = (question: string, options: string[], rest: Rest): SampleStep => ({
  typeView: 13,
  question: container(
    `${paragraph(question)}${options
      .map((text, index) => {
        const letter = 'ABCDEFG'[index];
        return `<div class="answer-item"><input type="checkbox" id="box" value="${letter}"><label for="box"><b>${letter}</b>&ensp;${text}</label></div>`;
      })
      .join('')}`,
    ` chooseamount="${rest.right.length}"`,
  ),
  ...rest,
});

export const table = (
  question: string,
  columns: string[],
  rows: string[],
  rest: Rest,
): SampleStep => {
  const row = (cells: string) => `<div class="divTableRow">${cells}</div>`;
  const head = ['', ...columns].map(text => `<div class="divTableHead">${text}</div>`).join('');
  const body = rows.map((text, index) =>
    row(
      `<div class="divTableCell">${text}</div>${columns
        .map(
          column =>
            `<div class="divTableCell"><input type="radio" name="row${index}" value="${column}" aria-label="${column}"></div>`,
        )
        .join('')}`,
    ),
  );
  return {
    typeView: 14,
    question: container(
      `${paragraph(question)}<div class="divTable"><div class="divTableHeading">${row(head)}</div><div class="divTableBody">${body.join('')}</div></div>`,
    ),
    ...rest,
  };
};

/** Boxes joined by arrows, with gaps to type. */
export const flowChart = (title: string, boxes: string[], rest: Rest): SampleStep =>
  gaps(
    `<p class="title">${title}</p>${boxes
      .map(
        (text, index) =>
          `<div class="row-content"><div class="content-container"><div class="item-content">${text}</div></div>${index < boxes.length - 1 ? '<div class="arrow-center"></div>' : ''}</div>`,
      )
      .join('')}`,
    { template: 52, ...rest },
  );

export const choices = (question: string, options: string[], rest: Rest): SampleStep => ({
  typeView: 60,
  question: container(
    `${paragraph(question)}${options
      .map(
        (text, index) =>
          `<div class="answer-item"><input type="checkbox" id="choice${index}" value="${text}"><label for="choice${index}">${text}</label></div>`,
      )
      .join('')}`,
  ),
  ...rest,
});
