/*
 * Builds the mock exam samples: options to choose, statements to judge, written answers and the
 * interactive templates. Each question goes through `exam`, which adds the common fields and marks
 * the sample as a mock exam. The fields that matter follow from `typeAnswer`: options for choices,
 * text or pictures for written work, and a view with a template for the interactive ones. No
 * sample here has a right answer, though some bring an answer the pupil has already given.
 */
import { TypeAnswer, TypeView } from '@/shared/constants/playerEnums';
import { photo } from './drawings';
import type { Sample } from './sample';

/**
 * The defaults come first, so a question can set its own `stepId` or `index`. `more` comes last
 * and is merged one level deep: a `question` given there would replace the whole question,
 * defaults included.
 */
const exam = (question: Sample['question'], more?: Partial<Sample>): Sample => ({
  question: { stepId: 900, index: 3, ...question },
  isMockExam: true,
  ...more,
});

/**
 * The text that `examText` and `examEssay` share, passed apart from the question as `dataMix`. A
 * change here shows in both.
 */
const PASSAGE = `<p><b>Đọc đoạn trích và thực hiện các yêu cầu:</b></p>
<p>Mùa hè năm ấy, bà ngoại trồng một giàn mướp trước sân. <span>Chiều nào bà cũng xách nước ra tưới, vừa tưới vừa kể chuyện ngày xưa.</span> Đến tháng Tám, những bông hoa vàng đã nở kín cả giàn, ong bướm kéo về rộn ràng.</p>`;

/**
 * The number is both id and value, and the taps find a dot by that id. The size is set inline, so
 * the grid keeps its shape without a stylesheet.
 */
const dot = (value: number, kind = '') =>
  `<div class="tCell" style="display:inline-block;width:60px;height:60px"><input type="checkbox" class="numbrook-answer ${kind}" id="numbrook-answer-${value}" value="${value}"><label></label></div>`;

/**
 * Joined without spaces, as white space between inline blocks would show as a gap between the
 * cells.
 */
const row = (...cells: string[]) => `<div class="tRow">${cells.join('')}</div>`;

/**
 * The prefix and the position make the id of the box. Two zones of `examDrag` use the default and
 * get `numbrook-select-1` and `numbrook-select-2`; the third passes a prefix of its own and
 * becomes `numblrook-select-3`.
 */
const zone = (name: string, position: number, id = 'numbrook-select-') =>
  `<div class="dropable-number" style="display:inline-block;width:45%"><div class="item-less">${name}<div class="box-dragula" id="${id}${position}" style="height:90px;border:1px dashed"></div></div></div>`;

/**
 * Backslashes are doubled for TypeScript: `12\\$` reaches the page as `12\$`, which keeps the
 * price apart from the dollar signs around formulas. Option ids are strings from 11 and 21, but
 * numbers from 0 in `examToRead`, so an id of 0 must not count as absent. The answer in `examText`
 * holds quotes, a line break and a run of hyphens, which must come through unchanged. The dots of
 * `examDots` lie in rows of three, so 1, 2, 5, 4 and back to 1 closes a square.
 */
export const mockExams: Record<string, Sample> = {
  examChoice: exam(
    {
      typeAnswer: TypeAnswer.AnOption,
      question:
        '<p>Một chiếc áo giá 12\\$ được giảm $\\frac{1}{4}$. Hỏi giá mới của chiếc áo là bao nhiêu?</p>',
      options: ['$9$ đô la', '$10$ đô la', '$\\sqrt{81} + 1$ đô la', '3 đô la'].map(
        (content, position) => ({ idOption: `${position + 11}`, content: `<p>${content}</p>` }),
      ),
    },
    { taps: ['.option >> nth=0'] },
  ),
  examStatements: exam(
    {
      typeAnswer: TypeAnswer.ManyOption,
      question: '<p>Cho hàm số $y = x^2 - 4x + 3$.</p>',
      options: [
        'Đồ thị đi qua điểm $(1; 0)$.',
        'Hàm số đồng biến trên khoảng $(-\\infty; 2)$.',
        'Giá trị nhỏ nhất của hàm số là $-1$.',
        'Phương trình $y = 0$ có hai nghiệm trái dấu.',
      ].map((content, position) => ({ idOption: `${position + 21}`, content })),
    },
    { taps: ['.option-bool label >> nth=0', '.option-bool label >> nth=3'] },
  ),
  examText: exam({
    typeAnswer: TypeAnswer.TextOption,
    question: '<p>Bà ngoại trồng cây gì trước sân?</p>',
    dataMix: { contentHtml: PASSAGE },
    userOptionText: ['Một giàn mướp, có hoa "vàng"\nvà nhiều ong---bướm'],
    imageAnswer: [photo(['Câu 3', 'Giàn mướp'], 'trang-1.png'), photo(['(tiếp)'], 'trang-2.png')],
  }),
  examEssay: exam({
    typeAnswer: TypeAnswer.NoAnswer,
    question: '<p>Viết đoạn văn kể về một kỉ niệm với người thân của em.</p>',
    dataMix: { contentHtml: PASSAGE },
    userOptionText: ['<p>Em nhớ nhất <strong>giàn mướp</strong> của bà.</p>'],
  }),
  examToRead: exam(
    {
      typeAnswer: TypeAnswer.AnOption,
      question: '<p>Số nào là số nguyên tố?</p>',
      options: ['9', '15', '17'].map((content, position) => ({ idOption: position, content })),
    },
    { mode: { typeMarking: 3 } },
  ),
  examDots: exam(
    {
      typeAnswer: TypeAnswer.ManyText,
      typeView: TypeView.Dots,
      template: 0,
      question: `<p>Nối các điểm để được một hình vuông.</p><div id="table-content"><div>${row(
        dot(1, 'begin'),
        dot(2),
        dot(3),
      )}${row(dot(4), dot(5), dot(6))}</div></div><button id="reset">Làm lại</button>`,
    },
    {
      taps: [
        '#numbrook-answer-2',
        '#numbrook-answer-5',
        '#numbrook-answer-4',
        '#numbrook-answer-1',
      ],
    },
  ),
  examDrag: exam({
    typeAnswer: TypeAnswer.ManyText,
    typeView: TypeView.DragPictures,
    template: 6,
    question: `<p>Kéo mỗi từ vào đúng nhóm.</p><ul class="dragula">${['mèo', 'bàn', 'gà']
      .map((word, position) => `<li id="numbrook-answer-${position + 1}">${word}</li>`)
      .join(
        '',
      )}</ul>${zone('Con vật', 1)}${zone('Đồ vật', 2)}${zone('Cây cối', 3, 'numblrook-select-')}`,
    userOptionText: ['1'],
  }),
  examConnect: exam({
    typeAnswer: TypeAnswer.ManyText,
    typeView: TypeView.ConnectCards,
    template: 41,
    question: `<p>Nối số với cách đọc.</p><div class="question"><div class="group1">${[
      '15',
      '50',
      '51',
    ]
      .map(text => `<div class="cardx"><span>${text}</span></div>`)
      .join('')}</div><div class="group2">${['năm mươi', 'mười lăm', 'năm mươi mốt']
      .map(text => `<div class="cardx"><span>${text}</span></div>`)
      .join('')}</div></div>`,
  }),
};
