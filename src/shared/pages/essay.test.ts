import { essayHtml } from './essay';

test.each([
  [
    'typed text keeps its lines and signs',
    'a < b\n\n<b>x</b>',
    'a &lt; b<br><br>&lt;b&gt;x&lt;/b&gt;',
  ],
  [
    'an editor’s text its form',
    '<p>One&nbsp;<strong>two</strong></p>',
    '<p>One\u00a0<strong>two</strong></p>',
  ],
  ['but no scripts', '<p>a</p><script>run()</script><style>p{}</style>', '<p>a</p>'],
  [
    'no handlers, links or frames',
    '<p onclick="run()"><a href="javascript:run()">a</a></p><iframe src="x"></iframe>',
    '<p>a</p>',
  ],
  [
    'pictures without handlers',
    '<figure><img src="https://a.vn/1.png" alt="&quot;" onerror="run()"><img src="javascript:run()"></figure>',
    '<figure><img src="https://a.vn/1.png" alt="&quot;"></figure>',
  ],
])('%s', (_what, essay, shown) => {
  expect(essayHtml(essay).text).toBe(shown);
});
