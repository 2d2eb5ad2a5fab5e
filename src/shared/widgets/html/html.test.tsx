import { render, screen, userEvent } from '@testing-library/react-native';
import type { TestNode } from 'test-renderer';
import { openAddress } from '@/platform/open-outside';
import { WithColors } from '@/shared/testing/WithColors';
import { HtmlView } from '../HtmlView';

jest.mock('@/platform/open-outside', () => ({ openAddress: jest.fn(async () => {}) }));

const textOf = (node: TestNode): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

/** What stands on the screen, one entry a text block. */
const read = async (html: string) => {
  await render(<HtmlView html={html} />, { wrapper: WithColors });
  return screen.container
    .queryAll(host => host.type === 'Text' && host.parent?.type !== 'Text')
    .map(textOf);
};

test.each<[string, string, string[]]>([
  ['plain text with references', 'x &lt; 3 &amp; y&nbsp;= 2', ['x < 3 & y\u00a0= 2']],
  [
    'blanks as a browser shows them',
    '<p>\n  Bài <b> giảng </b>\n  hay <br> Cảm ơn <br></p> \n <p>Hết</p>',
    ['Bài giảng hay\nCảm ơn', 'Hết'],
  ],
  ['text beside blocks', 'Trước<div>giữa <span>đây</span></div>sau', ['Trước', 'giữa đây', 'sau']],
  [
    'numbered and plain lists',
    '<ol start=3><li>a<li>b</ol><ul><li>c</ul>',
    ['3.', 'a', '4.', 'b', '•', 'c'],
  ],
  ['formulas', 'H<sub>2</sub>O, x<sup>-1</sup>, e<sup>πi</sup>', ['H₂O, x⁻¹, e^πi']],
  ['code', '<pre>if a:\n  b = 1</pre>', ['if a:\n\u00a0\u00a0b = 1']],
  [
    'nothing that a page would run',
    'a<script>alert(1)</script><style>b{}</style><svg><text>c</text></svg>',
    ['a'],
  ],
  ['tags that were never closed', '<b><p>đậm', ['đậm']],
])('draws %s', async (_, html, texts) => {
  expect(await read(html)).toEqual(texts);
});

test('a text nested without end is drawn too', async () => {
  expect((await read(`${'<div>'.repeat(20_000)}sâu`)).join('')).toBe('sâu');
});

test('only links to the web, to a letter or a call can be tapped', async () => {
  await read(
    '<a href="javascript:alert(1)">xấu</a> <a href="//velmora.test/a?b=1&amp;c=2">tốt</a>' +
      '<a href="https://velmora.test/p"><p>cả đoạn</p></a>',
  );
  await userEvent.press(screen.getByText('xấu'));
  await userEvent.press(screen.getByText('tốt'));
  await userEvent.press(screen.getByText('cả đoạn'));
  expect(jest.mocked(openAddress).mock.calls).toEqual([
    ['https://velmora.test/a?b=1&c=2'],
    ['https://velmora.test/p'],
  ]);
});

test('tag styles reach the texts inside, and a written black does not hide a text in the dark', async () => {
  await render(
    <HtmlView
      html='<div><p style="color: #000">đen</p><p style="color: rgb(255, 0, 0)">đỏ</p></div>'
      tagsStyles={{ body: { fontStyle: 'italic' }, p: { color: 'white' } }}
    />,
    { wrapper: WithColors },
  );
  expect(screen.getByText('đen')).toHaveStyle({ color: 'white', fontStyle: 'italic' });
  expect(screen.getByText('đỏ')).toHaveStyle({ color: 'rgb(255, 0, 0)' });
});
