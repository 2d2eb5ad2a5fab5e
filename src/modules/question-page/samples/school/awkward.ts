/*
 * Supplies choice questions and one essay whose content strains the layout or the HTML parser. The
 * choices go through `choice`, so their ids, taps and replies are built as for ordinary samples,
 * while the essay is written out because it has no options. The table and the sum are built once
 * at the top and reused in several places of the same question.
 */
import { TypeAnswer } from '@/shared/constants/playerEnums';
import { circuit } from '../drawings';
import { type Sample, SCHOOL_EXAM } from '../sample';
import { choice } from './choices';

/**
 * The index runs from 0 to 11, so 1 is added to get months 1 to 12. The non-breaking space keeps a
 * cell from wrapping, which keeps the table wide.
 */
const months = Array.from({ length: 12 }, (_, month) => `<td>Tháng&nbsp;${month + 1}</td>`).join(
  '',
);
/**
 * One value for each month cell, in the same order; a missing value would shift the rest under the
 * wrong month.
 */
const rain = [19, 26, 44, 90, 189, 240, 288, 318, 265, 131, 43, 23]
  .map(value => `<td>${value}&nbsp;mm</td>`)
  .join('');
/**
 * Used in the passage, the question and the explanation of `wide`, so each of these has to cope
 * with the width.
 */
const table = `<table border="1" cellpadding="6" style="border-collapse:collapse"><tr>${months}</tr><tr>${rain}</tr></table>`;
/**
 * The twelve terms add up to about 3.10, so the other options of `wide` (below 3, equal to 3,
 * above 4) are false and the sum itself, at position 0, is right.
 */
const sum =
  '$S=1+\\dfrac12+\\dfrac13+\\dfrac14+\\dfrac15+\\dfrac16+\\dfrac17+\\dfrac18+\\dfrac19+\\dfrac1{10}+\\dfrac1{11}+\\dfrac1{12}$';

/** Content as it comes from hurried hands: long, wide, or not quite HTML. */
export const awkward: Record<string, Sample> = {
  longOptions: choice(
    {
      stepId: 550,
      questionNumber: 20470,
      index: 10,
      subjectId: 'LICHSU9',
      question: '<p>Ý nào nêu đúng ý nghĩa của Cách mạng tháng Tám?</p>',
    },
    [
      'Lật đổ chế độ phong kiến tồn tại hàng nghìn năm, đưa nhân dân lên làm chủ đất nước.',
      'Mở đầu thời kì đổi mới toàn diện, phát triển nền kinh tế nhiều thành phần ở nước ta.',
      'Chấm dứt hoàn toàn chiến tranh trên cả nước.',
      'Hoàn thành thống nhất đất nước về mặt nhà nước.',
    ],
    { right: 0, tapped: 1, explain: '' },
  ),
  wide: choice(
    {
      stepId: 551,
      questionNumber: 20471,
      index: 11,
      subjectId: 'TOAN10',
      dataMix: { contentHtml: `<p>Lượng mưa của một trạm trong năm:</p>${table}` },
      question: `<p>Cho ${sum}. Khẳng định nào đúng?</p>${table}`,
    },
    [sum, '$S&lt;3$', '$S=3$', '$S&gt;4$'],
    { right: 0, explain: `<p>${sum}</p>${table}` },
  ),
  sizedPictures: choice(
    {
      stepId: 552,
      questionNumber: 20472,
      index: 12,
      subjectId: 'VATLY9',
      question: `<p>Mạch điện nào có hai nhánh?</p><p><img src="${circuit}" style="width:900px;height:450px"></p><p>Kí hiệu <img src="${circuit}" style="height:24px"> và một ảnh bị mất: <img src="data:image/png;base64,AA"></p>`,
    },
    [`<img src="${circuit}" style="width:600px;height:300px">`, 'Không có mạch nào'],
    { right: 0, explain: `<p><img src="${circuit}" style="width:900px;height:450px"></p>` },
  ),
  brokenHtml: choice(
    {
      stepId: 553,
      questionNumber: 20473,
      index: 13,
      subjectId: 'TOAN8',
      question: '<p>Cho $a<b$ và $c>0$. <b>Khẳng định nào đúng?</p></div></div>',
    },
    ['$ac<bc$', '<div>$ac>bc$', 'a<b thì <i>ac = bc', 'Không so sánh được</div></div>'],
    { right: 0, tapped: 2, explain: '<p>Nhân hai vế của $a<b$ với số dương, chiều không đổi.</p>' },
  ),
  longEssay: {
    question: {
      stepId: 554,
      typeAnswer: TypeAnswer.NoAnswer,
      index: 14,
      subjectId: 'NGUVAN9',
      question: '<p>Viết đoạn văn về quê hương em.</p>',
      userOptionText: [
        'Quê em có con sông nhỏ chảy qua làng, hai bên bờ là những hàng tre xanh mát.\n'.repeat(6),
      ],
      imageAnswer: ['mat.png'],
    },
    mode: SCHOOL_EXAM,
  },
};
