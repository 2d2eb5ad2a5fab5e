/*
 * Checks what `soundHtml` makes of question HTML, and that a whole question page survives broken
 * input. The first table demands the very same string back; the later ones parse the result with
 * JSDOM and compare its text or data attributes. The last test builds a page through
 * `questionPage` and compares its skeleton with that of a page without the broken texts.
 */
import { JSDOM } from 'jsdom';
import { soundHtml } from '@/shared/pages/soundHtml';
import { questionPage, texts } from './fragments/readPage';

// Odd but harmless input: left-out end tags, a `div` inside `b`, `</div>` within a script or an
// attribute. Strings are compared, so even a rewrite that means the same would fail.
test.each([
  '<p>Cho <b>hai</b> số $x &lt; 3$</p><br/><img src=a.png alt="1 < 2">',
  '<ul><li>một<li>hai</ul><p>ba<p>bốn',
  '<p><b><div>đậm</div></b></p>',
  '<table border="1"><tr><td>1<td>2<tr><td>3</table>',
  '<math><mfrac><mi>x</mi><mn>2</mn></mfrac></math><svg><path d="M0 0"/><text>A</text></svg>',
  '<script>if (a<b) write("</div>")</script><textarea rows=2>a<b</textarea>',
  '<div class="a"style="color:red"">x</div><div config=\'{"value":"</div>"}\'></div>',
  'Giá 5$ <b>và</b> 6$, $x<sup>2</sup>$',
  '<!--[if mso]><xml></xml><![endif]--><o:p></o:p><select><option selected>A<option>B</select>',
])('sound HTML stays as it is: %s', html => {
  expect(soundHtml(html)).toBe(html);
});

// In the first row an HTML parser would take `<b$ và $c>` for a tag and leave only `$ad$` as text.
// The third row shows that a real `<i>` beside a formula still works as a tag.
test.each([
  ['$a<b$ và $c>d$', '$a<b$ và $c>d$'],
  ['$a<b>c$', '$a<b>c$'],
  ['\\(a<b \\) nên <i>đúng</i>', '\\(a<b \\) nên đúng'],
  ['a<b thì c>d', 'a<b thì c>d'],
  ['x<-1, y<=2, 0<z<t', 'x<-1, y<=2, 0<z<t'],
])('“%s” loses no word to a tag that is none', (html, text) => {
  expect(JSDOM.fragment(soundHtml(html)).textContent).toBe(text);
});

test.each([
  ['x \uf0b3 0, x &#61603; 0, x &#xF0B9; 0', 'x ≥ 0, x ≤ 0, x ≠ 0'],
  ['$a\uf020\uf03c b$', '$a < b$'],
  ["0,6 <span style='font-family:Symbol'>m</span>m", '0,6 μm'],
  ['x <font face="Symbol">&sup3;</font> 0', 'x ≥ 0'],
  ['<b style="font-family:Symbol">Cho</b> <span style="font-family:Symbol">hàm</span>', 'Cho hàm'],
  ['<span style="font-family:Segoe UI Symbol">a</span>', 'a'],
  ['<span style="font-family:Arial;mso-fareast-font-family:Symbol">a</span>', 'a'],
  ["<span style='mso-char-type:symbol;mso-symbol-font-family:Symbol'>Þ</span>", '⇒'],
  ['<span style="font-size:13pt; font-family: &quot;Symbol&quot;">D</span>', 'Δ'],
  ['<span style="font-family:Wingdings">\uf0e0</span>', '\uf0e0'],
])('%s shows the signs of the font "Symbol"', (html, text) => {
  expect(JSDOM.fragment(soundHtml(html)).textContent).toBe(text);
});

// Rows with `undefined` must come back unchanged: lone hard blanks in short pieces, text that has
// ordinary blanks too, and blanks inside a formula or an attribute.
test.each([
  // "|": a line may break.
  ['Một&nbsp;câu&nbsp;dài&nbsp;không&nbsp;ngắt', 'Một |câu |dài |không |ngắt'],
  [
    '<b>Một</b>&#160;câu<span>\u00a0</span>$a~b$&nbsp;dài&nbsp;\\(c\\)',
    'Một |câu |$a~b$ |dài |\\(c\\)',
  ],
  ['<p>Tháng&nbsp;1</p><p>Tháng&nbsp;2</p>3&nbsp;mm<br>4&nbsp;mm', undefined],
  ['TP.&nbsp;Hồ&nbsp;Chí&nbsp;Minh có 9&nbsp;000&nbsp;000 dân', undefined],
  ['$a&nbsp;b&nbsp;c&nbsp;d&nbsp;e$ <img alt="a&nbsp;b&nbsp;c&nbsp;d&nbsp;e">', undefined],
])('%s breaks where all its blanks are hard ones', (html, lines) => {
  const sound = soundHtml(html);
  // `<wbr>` adds no text, so it becomes "|" before parsing. The table's ordinary blanks are turned
  // into hard ones, which also proves that `soundHtml` keeps them.
  if (!lines) expect(sound).toBe(html);
  else
    expect(JSDOM.fragment(sound.replace(/<wbr>/g, '|')).textContent).toBe(
      lines.replace(/ /g, '\u00a0'),
    );
});

// The second value lists the expected data attributes. 482.25pt equals the 643px of the first row.
// A negative indent counts as outside only if no margin makes up for it: 36pt with -18pt still
// starts 18pt inside.
test.each([
  ['<table width="643"><tr><td>Hình bên</td><td><img src="a"></td></tr></table>', 'wide beside'],
  ["<table style='width:482.25pt'><tr><td>1</td></tr><tr><td><img></td></tr></table>", 'wide'],
  ['<table width="100%"><tr><td><table style="width: 90px"></table></td></tr></table>', 'beside'],
  ['<table width=80 style="border-width:300px"><tr><td>1</td></tr></table>', ''],
  [
    '<table><tr><td><img width="60" height="30"></td><td><img style="width:32px"></td></tr></table>',
    '',
  ],
  [`<p class="MsoListParagraph" style='text-indent:-.25in;mso-list:l0'>a) Một</p>`, 'outside'],
  ['<p style="margin-left:-14.2pt">Một</p>', 'outside'],
  ['<p style="margin: 0px 0px 8pt -0.5in;">Một</p>', 'outside'],
  // Lists, dialogues, verses.
  ['<p style="margin-left:36.0pt;text-indent:-18.0pt">a) Một</p>', ''],
  ['<p style="margin: 0in 0in 8pt 0.5in; text-indent: -0.5in;">a) Một</p>', ''],
  ['<p style="padding-left:40px; text-indent:-40px">Lan: Một</p>', ''],
  ['<p style="margin: 0px 0px 0px 40px; letter-spacing: -0.1px">Một</p>', ''],
])('%s is marked for phones: %s', (html, marks) => {
  // Only the outermost element is read, so a mark on the nested table would not count.
  const { dataset } = JSDOM.fragment(soundHtml(html)).firstElementChild as HTMLElement;
  expect(Object.keys(dataset).join(' ')).toBe(marks);
});

/**
 * Elements left open, end tags without a start, and an open comment, `textarea` or quote that
 * could swallow all that follows.
 */
const BROKEN = [
  '<div>một',
  'một</div></div>',
  '$a<b$',
  '<p><b>đậm</p>',
  '<table><tr><td>một</div>',
  '<table><div><tr><td>một</td></tr></table></div>',
  '<ul><li><div>một<li>hai</ul></div>',
  '<button><div><button>một</button></div>',
  '<select><option>một',
  '<textarea>một',
  '<svg><div>một</svg></div>',
  '<!-- một',
  '<a href="x>một',
  '</span></p></table>một',
];

// One fragment goes into five places at once: content, question, two options and explanation.
test.each(BROKEN)('%s harms nothing around it, wherever it stands', broken => {
  const page = questionPage(
    {
      typeAnswer: 0,
      dataMix: { contentHtml: broken },
      question: broken,
      options: [{ name: broken }, { name: broken }, { name: 'sau' }],
      explain: broken,
    },
    { isPractice: true },
  );
  const parts = '.question-container > *, .options > *, .option:last-child > *, #explain > *';
  // The expected skeleton comes from a page with empty texts, so the test spells out no markup of
  // its own.
  const sound = questionPage(
    { typeAnswer: 0, question: '', options: [{}, {}, { name: 'sau' }] },
    { isPractice: true },
  );
  const namesOf = (of: Document) =>
    Array.from(of.querySelectorAll(parts), element => `${element.tagName} ${element.className}`);
  expect(namesOf(page)).toEqual(namesOf(sound));
  // The third option follows both broken ones, so a leak shows here: a parser carries an unclosed
  // `<b>` on into later text.
  expect(texts(page, '.option:last-child .option-content')).toEqual(['sau']);
  expect(page.querySelector('.option:last-child b, .options > :not(.option)')).toBeNull();
});
