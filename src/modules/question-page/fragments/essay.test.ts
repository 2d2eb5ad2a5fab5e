import { type DataStandard, WebViewType } from '../contract/question';
import { attributes, questionPage, resultPage, texts } from './readPage';

const School = { webViewType: WebViewType.School };
const Homework = { webViewType: WebViewType.Assigment };

const hostile = '\n</textarea>"\'><img src=x onerror="alert(1)">&lt;b&gt;';
const saved: DataStandard = {
  stepId: '7"><i>',
  userOptionText: [hostile],
  linkAnswer: hostile,
  imageAnswer: [`a.vn/${hostile}.png`, `a.vn/${hostile}.mp3`],
};

test('whatever a pupil saved is text, and comes back as it was', () => {
  const pages = [
    questionPage({ ...saved, typeAnswer: 2 }),
    questionPage({ ...saved, typeAnswer: 3 }, Homework),
    questionPage({ ...saved, typeAnswer: 3 }, School),
    questionPage({ ...saved, typeAnswer: 5, assigmentContenType: 11 }),
    resultPage({ ...saved, typeAnswer: 2 }, School),
  ];
  for (const page of pages) expect(page.querySelector('[onerror], i:not([class])')).toBeNull();

  const [plain, homework, school, short, result] = pages as [Document, ...Document[]];
  const value = (page: Document | undefined, selector: string) =>
    page?.querySelector<HTMLInputElement>(selector)?.value;
  expect([plain, school, result].map(page => value(page, '#text-area'))).toEqual(
    Array(3).fill(hostile),
  );
  // Boxes of one line hold no line breaks.
  expect(value(homework, '.input-link')).toBe(hostile.trim());
  expect(value(short, 'input#text-area')).toBe(hostile.trim());
  expect(attributes(school as Document, '.image-answer img', 'src')).toEqual([
    `a.vn/${hostile}.png`,
  ]);
  expect(attributes(result as Document, '[onclick]', 'data-images')).toEqual([
    `a.vn/${hostile}.png`,
  ]);
});

test('each mode has its own place to write', () => {
  const places = (typeAnswer: DataStandard['typeAnswer'], mode: object) =>
    attributes(
      questionPage({ typeAnswer }, mode),
      '#text-area, .input-link, #editor, .image-answer',
      'class',
    );
  expect(places(2, Homework)).toEqual(['text-area']);
  expect(places(3, Homework)).toEqual(['input-link', null]);
  expect(places(3, School)).toEqual(['text-area', 'box-image-answer image-answer']);
  expect(places(3, {})).toEqual(['text-area']);
  expect(places(5, {})).toEqual([]);
});

test('a marked essay of a homework is shown where nothing of it can run', () => {
  const page = resultPage({ ...saved, typeAnswer: 3 }, Homework);
  expect(page.querySelector('[onerror], #editor, #bt-add-image-ckeditor')).toBeNull();
  const frame = page.querySelector('iframe');
  expect(frame?.getAttribute('srcdoc')).toContain(hostile);
  expect(frame?.getAttribute('sandbox')).toBe('allow-same-origin');
  expect(resultPage({ typeAnswer: 3 }, Homework).querySelector('iframe')).toBeNull();
});

test('attachments are told apart by their ending', () => {
  const question: DataStandard = {
    typeAnswer: 2,
    imageAnswer: ['1.M4A', '2.PNG', '3.pdf', '4.jpg'],
  };
  const page = questionPage(question, School);
  expect(attributes(page, '.image-answer img', 'src')).toEqual(['2.PNG', '3.pdf', '4.jpg']);
  expect(attributes(page, '.image-answer audio source', 'type')).toEqual([
    'audio/m4a',
    'audio/mpeg',
    'audio/mp4',
  ]);
  const result = resultPage(question, School);
  expect(attributes(result, '.box-user-answer img', 'src')).toEqual(['2.PNG', '4.jpg']);
  expect(texts(result, '.box-user-answer .title')).toHaveLength(2);
});

test('a lone saved value counts as a list of one', () => {
  const question = { typeAnswer: 3, userOptionText: 'Bài làm', imageAnswer: 'a.png' } as never;
  const page = questionPage(question, School);
  expect(page.querySelector<HTMLInputElement>('#text-area')?.value).toBe('Bài làm');
  expect(attributes(page, '.image-answer img', 'src')).toEqual(['a.png']);
});
