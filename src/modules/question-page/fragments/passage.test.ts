import { attributes, questionPage, texts } from './readPage';
import { startOfHtml } from './startOfHtml';

test.each([
  ['plain text', 'abcdefghijkl', 'abcdefghij'],
  ['a tag', 'abcdefgh<br>ijkl', 'abcdefgh'],
  ['an entity', 'abcdefg&nbsp;hijk', 'abcdefg'],
  ['a character of two code units', 'abcdefghi🌾jk', 'abcdefghi'],
  ['a formula', 'abc $x^2+1$ de', 'abc '],
  ['an open element', 'a<b>cd<i>e</i>fgh</b>', 'a<b>cd<i>e</i></b>'],
])('a cut leaves %s whole', (_, text, start) => {
  expect(startOfHtml(text, 10)).toBe(start);
});

test('a passage is folded from 201 characters on, unless it has a layout of its own', () => {
  const shown = (contentHtml: string) =>
    texts(questionPage({ dataMix: { contentHtml } }), '.mix-container .content');
  const long = 'a'.repeat(201);
  expect(shown(long.slice(1))).toEqual([long.slice(1)]);
  expect(shown(long)).toEqual([`${long}\nRút gọn`, `${'a'.repeat(200)}...\nXem thêm`]);
  for (const html of [`<p>${long}</p>`, `<img src="a.png">${long}`]) {
    expect(shown(html)).toEqual([long]);
  }
});

test('media addresses stay inside their attributes', () => {
  const address = 'https://a.vn/"><img src=x onerror=alert(1)>.mp3';
  const page = questionPage({
    dataMix: { urlMedia: address, codeVideo: '"><script>' },
    questionUrlSpeech: address,
  });
  expect(attributes(page, '.mix-container source', 'src')).toEqual([address]);
  expect(attributes(page, '.play-audio', 'audio')).toEqual([address]);
  expect(page.querySelector('.question-container :is(script, img)')).toBeNull();
});

test('a section is counted from one', () => {
  expect(
    texts(questionPage({ indexSection: 0, sectionName: 'Đọc' }), '.section-container'),
  ).toEqual(['Phần 1: Đọc']);
  expect(texts(questionPage({ indexSection: 0 }), '.section-container')).toEqual([]);
});
