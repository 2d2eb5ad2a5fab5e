import { JSDOM } from 'jsdom';
import { filmAddress } from '@/shared/pages/filmAddress';
import { served } from '@/shared/pages/soundHtml';
import { FRAMING_PAGES, VIDEO_EMBED, VIMEO_EMBED } from '@/shared/settings';
import { renderHtmlExamOnlineResult } from '../exam/renderHtmlExamOnlineResult';
import { renderListBookmark } from '../exam/renderListBookmark';
import { attributes, questionPage, resultPage, texts } from './readPage';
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

const FILM = `${VIDEO_EMBED}abc-1?rel=0&amp;start=9`;
const framed = (address: string) =>
  `<iframe width="560" src="${address}" allowfullscreen></iframe>`;

// Phones' pages have no web address, and players refuse such.
test.each([
  ['its id', () => questionPage({ dataMix: { codeVideo: 'abc-1' } }), 'abc-1'],
  ['a shared link', () => questionPage({ dataMix: { codeYoutube: 'abc-1' } }), 'abc-1'],
  ['a passage', () => questionPage({ dataMix: { contentHtml: framed(FILM) } })],
  ['a question', () => questionPage({ question: framed(FILM) })],
  ['an explanation', () => resultPage({ rightAnswer: true, explain: framed(FILM) })],
  [
    'a graded mock exam',
    () =>
      renderHtmlExamOnlineResult([
        { dataStandard: { stepId: 's', stepIndex: 0, typeAnswer: 0, content: framed(FILM) } },
      ]),
  ],
  ['a bookmark', () => renderListBookmark([{ question: framed(FILM) } as never], 1)],
])('a film by %s is framed by a page of ours', (_, open, film = 'abc-1?rel=0&start=9') => {
  const opened = open();
  const page = typeof opened === 'string' ? new JSDOM(opened).window.document : opened;
  expect(attributes(page, 'iframe', 'src')).toEqual([
    `${FRAMING_PAGES}player.html#${VIDEO_EMBED}${film}`,
  ]);
});

const bare = VIDEO_EMBED.replace(/^http:/, '');
test.each([
  [`src="${bare}abc"`, `src="${FRAMING_PAGES}player.html#${VIDEO_EMBED}abc"`],
  [
    `src='${VIMEO_EMBED}video/1?h=2'`,
    `src='${FRAMING_PAGES}player.html#${VIMEO_EMBED}video/1?h=2'`,
  ],
  [`src="https://hinh.example/a"`, undefined],
  [`src="https://hinh.example/?${VIDEO_EMBED}abc"`, undefined],
  [`src="${VIDEO_EMBED}../scorm"`, undefined],
  [`data-src="${VIDEO_EMBED}abc"`, undefined],
])('a frame with %s', (written, expected = written) => {
  expect(served(`<iframe ${written}></iframe>`).text).toBe(`<iframe ${expected}></iframe>`);
});

test.each(['https://www.youtube.com', 'http://youtube.com', '//www.youtube-nocookie.com'])(
  'a film at %s is known',
  site => {
    const player = 'https://www.youtube.com/embed/';
    expect(filmAddress(`${site}/embed/abc?rel=0`, [player])).toBe(`${player}abc?rel=0`);
  },
);

test('a section is counted from one', () => {
  expect(
    texts(questionPage({ indexSection: 0, sectionName: 'Đọc' }), '.section-container'),
  ).toEqual(['Phần 1: Đọc']);
  expect(texts(questionPage({ indexSection: 0 }), '.section-container')).toEqual([]);
});
