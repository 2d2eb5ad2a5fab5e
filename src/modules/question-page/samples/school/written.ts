/*
 * Supplies the samples answered by writing, photographing, coding or speaking instead of picking
 * an option. Questions used more than once stand as constants at the top, and the map adds a mode,
 * a saved answer or a reply to them. `proof` and `recycling` are exported because the result
 * samples spread them and add a teacher's score. The spoken sample also builds a pronunciation
 * report, sound by sound, with `word`.
 */
import { AssignmentContentType } from '@/shared/constants/enums';
import { TypeAnswer, TypeApp, TypeView } from '@/shared/constants/playerEnums';
import type { DataStandard } from '../../contract/question';
import { photo, SOUND } from '../drawings';
import { HOMEWORK, type Sample, SCHOOL_EXAM } from '../sample';

/**
 * Has no saved text of its own, so `freeText` opens empty and `freeTextSaved` adds an answer to a
 * copy.
 */
const antonym: DataStandard = {
  stepId: 530,
  typeAnswer: TypeAnswer.TextOption,
  questionNumber: 20450,
  index: 2,
  subjectId: 'TIENGVIET4',
  question: '<p>Viết một từ trái nghĩa với <b>chăm chỉ</b>.</p>',
};

/**
 * The saved text is plain, with a line break, where `recycling` saves HTML. `imageAnswer` mixes a
 * photo with a sound; the fragment behind the sound gives the entry a name ending in .m4a. The
 * command of `essayExam` repeats `stepId` 532, so keep the two equal.
 */
export const proof: DataStandard = {
  stepId: 532,
  typeAnswer: TypeAnswer.NoAnswer,
  index: 21,
  subjectId: 'TOAN9',
  question:
    '<p>Cho đường tròn $(O)$ đường kính $AB$ và điểm $C$ trên đường tròn ($C \\ne A, B$). Kẻ $CH \\perp AB$ tại $H$. Chứng minh $CH^2 = HA \\cdot HB$.</p>',
  userOptionText: ['Góc ACB = 90° vì chắn nửa đường tròn.\nBài làm đầy đủ em chụp ở dưới ạ.'],
  imageAnswer: [
    photo(
      ['Bài 3', 'ΔABC vuông tại C', 'CH là đường cao', '⇒ CH² = HA · HB', '(đpcm)'],
      'trang-1.png',
    ),
    `${SOUND}#ghi-am.m4a`,
  ],
};

/**
 * The saved answer is HTML with a list. The link holds an ampersand, double quotes and a letter
 * outside ASCII, so it breaks an attribute unless it is escaped.
 */
export const recycling: DataStandard = {
  stepId: 533,
  typeAnswer: TypeAnswer.NoAnswer,
  questionNumber: 20453,
  index: 4,
  subjectId: 'NGUVAN8',
  question:
    '<p>Viết đoạn văn (khoảng 150 chữ) thuyết phục các bạn trong lớp <i>mang bình nước cá nhân</i> thay cho chai nhựa dùng một lần.</p>',
  userOptionText: [
    '<p>Mỗi ngày lớp mình bỏ đi <strong>hơn ba mươi chai nhựa</strong>.</p><ul><li>Bình riêng dùng được nhiều năm.</li><li>Nước mang từ nhà vừa sạch vừa rẻ.</li></ul>',
  ],
  linkAnswer: 'https://bai-lam.example/nhom-4?trang=2&ban="cuối"',
};

/**
 * The sentence to read has five words, and the report in the `spoken` sample lists the same five
 * in the same order. `getKidsJs` hands `questionUrlSpeech` to the audio script.
 */
const spoken: DataStandard = {
  stepId: 540,
  typeAnswer: TypeAnswer.AIEnglish,
  questionNumber: 20460,
  index: 3,
  subjectId: 'TIENGANH6',
  questionUrlSpeech: SOUND,
  question: '<p>Read aloud:</p><h2>My sister walks to school.</h2>',
};

/**
 * Splits the text at hyphens and pairs each part with the decision at the same position; parts
 * without one count as 'correct'. `word('s-ch-oo-l', 'correct', 'warning')` gives S correct, CH
 * warning, then OO and L correct.
 */
const word = (text: string, ...decisions: string[]) => ({
  phonemes: text.split('-').map((part, index) => ({
    text: part.toUpperCase(),
    decision: decisions[index] ?? 'correct',
  })),
});

/**
 * In `spoken` the payload is a JSON string inside the reply, so a reader has to parse it first.
 * Its only error is the last sound of "walks", which is the one the explanation talks about.
 * `shortAnswer` saves "0,44" with a decimal comma: (10 + 6) / 36 is about 0.44.
 */
export const written: Record<string, Sample> = {
  freeText: {
    question: antonym,
    answer: {
      typeAnswer: TypeAnswer.TextOption,
      isAnswer: true,
      explain: '<p>Có thể viết: <b>lười biếng</b>, lười nhác, biếng nhác.</p>',
    },
  },
  freeTextSaved: {
    question: { ...antonym, userOptionText: ['lười biếng'] },
    typeApp: TypeApp.Corvane,
  },
  shortAnswer: {
    question: {
      stepId: 531,
      typeAnswer: TypeAnswer.ManyText,
      questionNumber: 20452,
      index: 20,
      subjectId: 'TOAN12',
      assigmentContenType: AssignmentContentType.docx2025,
      question:
        '<p>Một hộp có 5 viên bi đỏ và 4 viên bi xanh cùng kích thước. Lấy ngẫu nhiên 2 viên. Tính xác suất để hai viên cùng màu (làm tròn đến hàng phần trăm).</p>',
      userOptionText: ['0,44'],
    },
    mode: HOMEWORK,
  },
  essayExam: {
    question: proof,
    mode: SCHOOL_EXAM,
    commands: [
      {
        key: 'ShowImageAnswer',
        value: { stepId: 532, urlFile: photo(['Bài 3 (tiếp)'], 'trang-2.png') },
      },
    ],
  },
  essayHomework: { question: recycling, mode: HOMEWORK },
  code: {
    question: {
      stepId: 534,
      typeAnswer: TypeAnswer.TextCode,
      typeView: TypeView.Inputs,
      questionNumber: 20454,
      index: 5,
      subjectId: 'TINHOC8',
      question:
        '<p>Điền vào chỗ trống để chương trình in ra tổng các số từ 1 đến 10:</p><pre>tong = 0\nfor i in range(1, <input type="text" style="width:40px">):\n    tong = tong + i\nprint(tong)</pre>',
    },
  },
  spoken: {
    question: spoken,
    answer: {
      typeAnswer: TypeAnswer.AIEnglish,
      isAnswer: true,
      explain: '<p>Chú ý âm cuối /s/ của <b>walks</b>.</p>',
      speaking: {
        payload: JSON.stringify({
          utterance: [
            {
              words: [
                word('m-y'),
                word('s-i-s-t-er'),
                word('w-al-k-s', 'correct', 'correct', 'warning', 'error'),
                word('t-o'),
                word('s-ch-oo-l', 'correct', 'warning'),
              ],
            },
          ],
        }),
      },
    },
  },
};
