/** Pages to read, by the names of the topics. Lessons write formulas as \(…\), and a $ is money. */
import type { Chapter } from '../practice/catalogue.ts';

/**
 * A key must equal the chapter's name to the letter, or the page is not found. `String.raw` keeps
 * the backslashes of the formulas: in a plain template \frac would begin with a form feed and \(
 * would lose its backslash. The first page mixes \(…\), \[…\] and $$…$$ with single dollar signs
 * for prices, so a renderer that took a single $ as a delimiter would swallow parts of its
 * sentences.
 */
const pages: Record<string, string> = {
  'Phương trình bậc hai một ẩn': String.raw`
<p><b>Phương trình bậc hai một ẩn</b> là phương trình có dạng \(ax^2 + bx + c = 0\), trong đó \(a, b, c\) là các số cho trước và \(a \ne 0\).</p>
<h4>Công thức nghiệm</h4>
<p>Tính biệt thức \(\Delta = b^2 - 4ac\).</p>
<ul>
<li>Nếu \(\Delta > 0\), phương trình có hai nghiệm phân biệt: \[x_{1,2} = \frac{-b \pm \sqrt{\Delta}}{2a}\]</li>
<li>Nếu \(\Delta = 0\), phương trình có nghiệm kép \(x = -\dfrac{b}{2a}\).</li>
<li>Nếu \(\Delta < 0\), phương trình vô nghiệm.</li>
</ul>
<h4>Định lí Viète</h4>
<p>Nếu phương trình có hai nghiệm \(x_1, x_2\) thì</p>
$$x_1 + x_2 = -\frac{b}{a}, \qquad x_1 x_2 = \frac{c}{a}.$$
<h4>Ví dụ</h4>
<p>Một vé xem phim giá 5$, mỗi lần giảm giá \(x\)$ thì có thêm \(10x\) khách. Lúc đầu có 30 khách, rạp thu được 160$ khi</p>
\[(5 - x)(30 + 10x) = 160 \iff x^2 - 2x + 1 = 0 \iff x = 1.\]
<p>Vậy vé giảm 1$ thì rạp thu được 160$.</p>`,
  'Hệ hai phương trình bậc nhất': String.raw`
<p>Hệ hai phương trình bậc nhất hai ẩn có dạng \[\begin{cases} ax + by = c \\ a'x + b'y = c' \end{cases}\]</p>
<h4>Hai cách giải</h4>
<p><b>Thế:</b> rút một ẩn từ một phương trình rồi thế vào phương trình kia.</p>
<p><b>Cộng đại số:</b> nhân để hai hệ số của một ẩn đối nhau rồi cộng từng vế.</p>
<h4>Ví dụ</h4>
\[\begin{cases} 2x + y = 7 \\ x - y = 2 \end{cases} \iff \begin{cases} 3x = 9 \\ y = x - 2 \end{cases} \iff \begin{cases} x = 3 \\ y = 1 \end{cases}\]`,
  'Căn bậc hai và căn bậc ba': String.raw`
<p>Căn bậc hai của số \(a \ge 0\) là số \(x\) sao cho \(x^2 = a\). Mỗi số dương có hai căn bậc hai là \(\sqrt{a}\) và \(-\sqrt{a}\).</p>
<table border="1" cellpadding="8" style="border-collapse:collapse"><tr><th>Quy tắc</th><th>Điều kiện</th></tr>
<tr><td>\(\sqrt{A^2} = |A|\)</td><td>mọi \(A\)</td></tr>
<tr><td>\(\sqrt{AB} = \sqrt{A}\,\sqrt{B}\)</td><td>\(A, B \ge 0\)</td></tr>
<tr><td>\(\sqrt[3]{A^3} = A\)</td><td>mọi \(A\)</td></tr></table>`,
};

/**
 * Stands in for the page of a chapter that has none in `pages`, so that each chapter has something
 * to read.
 */
const advice = (topic: string) => `
<p>Trước khi làm bài về <b>${topic}</b>, em hãy đọc hết phần này một lượt.</p>
<ul><li>Nêu điều đã biết và điều cần tìm.</li><li>Chọn quy tắc phù hợp, và nói được vì sao.</li><li>Thử giải thích lại bằng lời của mình.</li></ul>`;

/**
 * The heading is put in front of either kind of page, so the texts in `pages` begin without one.
 * The name serves both as heading and as key.
 */
export const theoryOf = ({ name }: Chapter): string =>
  `<h3>${name}</h3>${pages[name] ?? advice(name)}`;

/** Authors put players of the video service among their texts. */
export const theoryWithVideo = (chapter: Chapter, player: string): string =>
  `${theoryOf(chapter)}
<h4>Xem thêm</h4>
<iframe src="${player}" width="560" height="315" allowfullscreen></iframe>
<p><a href="/web/lop-hoc">Bài này trên web</a></p>`;
