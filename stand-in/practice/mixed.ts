/** Practices and tests that hold every kind of question, by their codes. */

export interface Mixed {
  /** The record that the page gets, but for its ids and options. */
  question: { typeAnswer: number; question: string; [field: string]: unknown };
  options?: string[];
  right:
    | { option: number }
    /** One for each row or blank. */
    | { texts: string[] }
    | { oneOf: string[] }
    /** Pupils judge it themselves. */
    | { self: true }
    | { spoken: string };
  explain: string;
  /** HTML that several questions share. */
  passage?: string;
}

const picture = (drawing: string, width: number, height: number) =>
  `<p style="text-align:center"><img alt="" src="data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif" font-size="15" fill="none" stroke="#2b4182" stroke-width="2">${drawing}</svg>`,
  )}"></p>`;
const word = (x: number, y: number, text: string) =>
  `<text x="${x}" y="${y}" fill="#2b4182" stroke="none" text-anchor="middle">${text}</text>`;
const sign = (text: string, size: number) =>
  `<img alt="${text}" src="data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 100 100"><text x="50" y="78" font-size="76" text-anchor="middle">${text}</text></svg>`,
  )}">`;

const parabola = picture(
  `<path d="M20 92H240M118 160V10" stroke="#9aa5c4"/><path d="M70 20Q142 280 214 20" stroke="#e34d5c"/>${word(246, 110, 'x')}${word(132, 20, 'y')}${word(80, 110, '−1')}${word(202, 110, '3')}`,
  260,
  170,
);

const garden = `<p>Bác Năm rào một mảnh vườn hình chữ nhật bằng đúng <b>40 m</b> lưới. Một cạnh của vườn dài $x$ (m), như trong hình.</p>${picture(
  `<path d="M30 20H230V110H30Z" fill="#e3f3e4"/>${word(130, 134, 'x')}${word(14, 70, '?')}`,
  250,
  145,
)}`;

const grade9: Mixed[] = [
  {
    question: {
      typeAnswer: 0,
      question:
        '<p>Phương trình $x^2 - 5x + 6 = 0$ có hai nghiệm $x_1 &lt; x_2$. Giá trị của $\\dfrac{x_1}{x_2}$ là:</p>',
    },
    options: ['$\\dfrac{3}{2}$', '$\\dfrac{2}{3}$', '$\\dfrac{5}{6}$', '$-\\dfrac{5}{6}$'],
    right: { option: 1 },
    explain: '<p>$x^2-5x+6=(x-2)(x-3)$ nên $x_1=2$, $x_2=3$.</p>',
  },
  {
    question: {
      typeAnswer: 1,
      question: `<p>Cho parabol $y = ax^2 + bx + c$ cắt trục hoành như trong hình.</p>${parabola}<p>Mỗi câu sau đúng hay sai?</p>`,
    },
    options: [
      '<p>Phương trình $ax^2+bx+c=0$ có hai nghiệm.</p>',
      '<p>Tổng hai nghiệm bằng $2$.</p>',
      '<p>Tích hai nghiệm là số dương.</p>',
      '<p>$a$ là số dương.</p>',
    ],
    right: { texts: ['true', 'true', 'false', 'true'] },
    explain:
      '<p>Hai nghiệm là $-1$ và $3$: tổng bằng $2$, tích bằng $-3$. Bề lõm quay lên nên $a>0$.</p>',
  },
  {
    passage: garden,
    question: { typeAnswer: 0, question: '<p>Cạnh còn lại của vườn dài bao nhiêu mét?</p>' },
    options: ['$40 - x$', '$20 - x$', '$20 - 2x$', '$\\dfrac{40}{x}$'],
    right: { option: 1 },
    explain: '<p>Nửa chu vi là $20$ m, nên cạnh kia dài $20-x$ (m).</p>',
  },
  {
    passage: garden,
    question: {
      typeAnswer: 0,
      question: '<p>Diện tích vườn là $96\\text{ m}^2$. Phương trình nào đúng?</p>',
    },
    options: ['$x^2-20x+96=0$', '$x^2+20x-96=0$', '$x^2-40x+96=0$', '$x^2-20x-96=0$'],
    right: { option: 0 },
    explain: '<p>$x(20-x)=96$ tức là $x^2-20x+96=0$.</p>',
  },
  {
    passage: garden,
    question: { typeAnswer: 0, question: '<p>Khi đó hai cạnh của vườn dài:</p>' },
    options: ['6 m và 14 m', '4 m và 24 m', '8 m và 12 m', '10 m và 10 m'],
    right: { option: 2 },
    explain: "<p>$\\Delta'=100-96=4$ nên $x=8$ hoặc $x=12$.</p>",
  },
  {
    question: {
      typeAnswer: 2,
      question:
        '<p>Tìm nghiệm dương của phương trình $2x^2 - 3x - 5 = 0$. Viết dưới dạng số thập phân.</p>',
    },
    right: { oneOf: ['2,5', '5/2', 'x = 2,5', 'x=2,5'] },
    explain: '<p>$a-b+c=2+3-5=0$ nên nghiệm là $-1$ và $\\dfrac{5}{2}=2{,}5$.</p>',
  },
  {
    question: {
      typeAnswer: 7,
      question: '<p>Toán bằng tiếng Anh. Đọc to:</p><h2>Two x squared equals eight.</h2>',
    },
    right: { spoken: 'Two x squared equals eight' },
    explain: '<p>$2x^2=8$. Chú ý âm cuối của <b>squared</b> và <b>equals</b>.</p>',
  },
  {
    question: {
      typeAnswer: 3,
      question:
        '<p>Chứng minh rằng phương trình $x^2 - 2mx + m - 1 = 0$ luôn có hai nghiệm phân biệt với mọi $m$.</p>',
    },
    right: { self: true },
    explain:
      "<p>$\\Delta'=m^2-m+1=\\left(m-\\dfrac12\\right)^2+\\dfrac34>0$ với mọi $m$, nên phương trình luôn có hai nghiệm phân biệt.</p>",
  },
];

const radio = (label: string, index: number) =>
  `<div class="select-item"><input type="radio" class="form-check-input" id="c${index}" value="${index + 1}"><label class="form-check-label" for="c${index}">${label}</label></div>`;
const statement = (text: string, index: number) => {
  const choice = (side: string, value: boolean, label: string) => {
    const id = `numbrook-answer-${index + 1}-${side}`;
    return `<div class="form-check"><input type="radio" id="${id}" value="${value}"><label class="form-check-label" for="${id}">${label}</label></div>`;
  };
  return `<div class="row numbrook-question"><div class="col-md-7">${text}</div><div class="col-md-5">${choice('correct', true, 'Đ')}${choice('wrong', false, 'S')}</div></div>`;
};
const blank = '<input type="text">';

const grade3 = (origin: string): Mixed[] => [
  {
    question: {
      typeAnswer: 5,
      typeView: 0,
      template: 24,
      question: `<div class="title">Hộp nào có đúng 3 × 2 quả?</div>
<div class="list-selection">${['🍎🍎🍎', '🍎🍎🍎 🍎🍎🍎', '🍎🍎🍎🍎🍎'].map(radio).join('')}</div>`,
    },
    right: { texts: ['2'] },
    explain: '<p>3 × 2 = 6 quả táo.</p>',
  },
  {
    question: {
      typeAnswer: 5,
      typeView: 0,
      template: 9,
      question: `<div class="d-flex justify-content-center"><b>Hoàn thành bảng nhân 5</b></div>
<table class="table"><tbody><tr><td>×</td><td>2</td><td>3</td><td>4</td></tr>
<tr><td>5</td><td>${blank}</td><td>${blank}</td><td>${blank}</td></tr></tbody></table>`,
    },
    right: { texts: ['10', '15', '20'] },
    explain: '<p>Mỗi số hơn số trước nó 5 đơn vị.</p>',
  },
  {
    question: {
      typeAnswer: 5,
      typeView: 0,
      template: 23,
      question: `<div class="title">Nghe và đếm: chuông reo mấy tiếng?</div>
<div class="content"><div class="content-audio"><div class="play-audio" audio="${origin}/storage/learning/bells.wav"></div><div class="play-audio-slow"></div></div></div>
<div class="answer-input-audio">${blank}</div>`,
    },
    right: { texts: ['4'] },
    explain: '<p>Chuông reo 4 tiếng.</p>',
  },
  {
    question: {
      typeAnswer: 7,
      question: `<p>Nhìn hình và nói to:</p><p style="text-align:center">${sign('🐈', 120)}</p><h2>I have four cats.</h2>`,
    },
    right: { spoken: 'I have four cats' },
    explain: '<p>Nhớ đọc âm /s/ ở cuối từ <b>cats</b>.</p>',
  },
  {
    question: {
      typeAnswer: 5,
      typeView: 0,
      template: 7,
      question: `<h2>Đúng ghi Đ, sai ghi S</h2>${['3 × 4 = 12', '2 × 9 = 16', '5 × 5 &gt; 4 × 6'].map(statement).join('')}`,
    },
    right: { texts: ['true', 'false', 'true'] },
    explain: '<p>2 × 9 = 18, còn 5 × 5 = 25 và 4 × 6 = 24.</p>',
  },
  {
    question: {
      typeAnswer: 5,
      typeView: 0,
      template: 3,
      question: `<h1>Đọc và trả lời</h1><div class="col-md-12">${sign('🚲', 140)}</div>
<h3><span>Một xe đạp có 2 bánh. 7 xe đạp có mấy bánh?</span></h3>${blank}`,
    },
    right: { texts: ['14'] },
    explain: '<p>2 × 7 = 14 (bánh xe).</p>',
  },
];

export const mixed: Record<string, ((origin: string) => Mixed[]) | undefined> = {
  'TOAN-C9-1-3': () => grade9,
  'TOAN-C3-1-3': grade3,
  'KT-TOAN-C9-1': () => grade9,
  'KT-TOAN-C3-1': grade3,
};
