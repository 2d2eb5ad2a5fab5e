/**
 * Fills the web-asset folder: the page-side libraries under the names that pages ask for, and our
 * own pictures. Browsers get it at /web/, phones by plugins/with-web-assets.js.
 */
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { transform } from 'esbuild';
import { root } from '../lib/command.ts';

export const webAssets = join(root, 'public/web');
const modules = join(root, 'node_modules');
const own = join(import.meta.dirname, 'assets');
const pictures = join(root, 'src/modules/assets/question-template');

/** Only what pages use: sortable lists, draggable elements and drop targets. */
const JQUERY_UI = [
  'version',
  'data',
  'disable-selection',
  'plugin',
  'scroll-parent',
  'widget',
  'widgets/mouse',
  'widgets/draggable',
  'widgets/droppable',
  'widgets/sortable',
];

/** Everything that an ordinary formula needs, so that nothing is fetched one after another. */
const MATHJAX = [
  'jax/input/TeX/config',
  'jax/output/HTML-CSS/config',
  'extensions/tex2jax',
  'extensions/MathEvents',
  'jax/element/mml/jax',
  'extensions/TeX/noErrors',
  'extensions/TeX/noUndefined',
  'jax/input/TeX/jax',
  'extensions/TeX/AMSmath',
  'extensions/TeX/AMSsymbols',
  'extensions/TeX/autoload-all',
  'jax/output/HTML-CSS/jax',
  'jax/output/HTML-CSS/autoload/mtable',
];

/** This one must run when it is asked for, not before: the output has no font until then. */
const FONT_DATA = 'jax/output/HTML-CSS/fonts/TeX/fontdata.js';

/** What rarer formulas fetch when they come. */
const MATHJAX_MORE = [
  'extensions/TeX',
  'jax/element',
  'jax/output/HTML-CSS/autoload',
  'jax/output/HTML-CSS/fonts/TeX',
  'fonts/HTML-CSS/TeX/woff',
];

/** Drawings of our own, under the names that pages ask for. */
const PICTURES = {
  'icon-speaker.svg': 'icon-speaker.svg',
  'icon-wave.svg': 'icon-wave.svg',
  'icon-snail.svg': 'icon-snail.svg',
  'icon-micro.svg': 'question-template/icon-micro.svg',
  'icon-ear.svg': 'question-template/icon-ear.svg',
  'icon-ear-listening.svg': 'question-template/icon-ear-listening.svg',
  'icon-backspace.svg': 'question-template/icon-backspace.svg',
  'icon-spine-book.svg': 'assets/learn/practices/icon-spine-book.svg',
  'icon_brain@3x.png': 'icon_brain.png',
};

const text = (...path: string[]) => readFileSync(join(...path), 'utf8');
const minify = async (code: string) =>
  (await transform(code, { minify: true, charset: 'utf8', target: 'chrome67' })).code;

function mathJax(): string {
  const folder = join(modules, 'mathjax');
  const names = MATHJAX.map(name => JSON.stringify(`[MathJax]/${name}.js`));
  return [
    '(function(){',
    text(own, 'mathjax-start.js'),
    text(folder, 'MathJax.js'),
    `;MathJax.Ajax.Preloading(${names});`,
    ...MATHJAX.map(name => text(folder, `${name}.js`)),
    `;function fontData(){${text(folder, FONT_DATA)}}`,
    text(own, 'mathjax-end.js'),
    '})();',
  ].join('\n');
}

export async function buildAssets(): Promise<void> {
  // Its text tells what the folder was built from.
  const stamp = join(webAssets, 'built-from.txt');
  const versions = [
    'jquery',
    'jquery-ui',
    'mathjax',
    '@ckeditor/ckeditor5-build-classic',
    'jsplumb',
  ]
    .map(name => `${name} ${JSON.parse(text(modules, name, 'package.json')).version}`)
    .join('\n');
  const state = `${versions}\n${await recipe()}\n`;
  if (existsSync(stamp) && text(stamp) === state) return;

  rmSync(webAssets, { recursive: true, force: true });
  mkdirSync(webAssets, { recursive: true });
  const write = (name: string, code: string) => writeFileSync(join(webAssets, name), code);
  const copy = (from: string, to: string) =>
    cpSync(join(modules, from), join(webAssets, to), { recursive: true });

  copy('jquery/dist/jquery.min.js', 'jquery.min.js');
  const widgets = JQUERY_UI.map(name => text(modules, 'jquery-ui/ui', `${name}.js`)).join('\n');
  write('jquery-ui.min.js', await minify(widgets));
  copy('jquery-ui-touch-punch/jquery.ui.touch-punch.min.js', 'jquery-pull-touch.js');
  copy('jsplumb/dist/js/jsplumb.min.js', 'jsplumb.min.js');

  write('ckeditor.js', await minify(text(own, 'ckeditor.js')));
  const editor = text(modules, '@ckeditor/ckeditor5-build-classic/build/ckeditor.js');
  // Lowered: as it comes, phones older than 2021 can't even read it.
  write('ckeditor-classic.js', await minify(editor.replace(/\n\/\/# sourceMappingURL=.*/, '')));

  write('MathJax.min.js', await minify(text(own, 'MathJax.min.js')));
  mkdirSync(join(webAssets, 'mathjax'));
  write('mathjax/mathjax.js', await minify(mathJax()));
  for (const part of MATHJAX_MORE) copy(`mathjax/${part}`, `mathjax/${part}`);

  copy('@fortawesome/fontawesome-free/css/all.min.css', 'fontawesome/css/all.min.css');
  for (const font of ['brands-400', 'regular-400', 'solid-900']) {
    copy(
      `@fortawesome/fontawesome-free/webfonts/fa-${font}.woff2`,
      `fontawesome/webfonts/fa-${font}.woff2`,
    );
  }
  for (const [from, to] of Object.entries(PICTURES)) {
    cpSync(join(pictures, from), join(webAssets, to), { recursive: true });
  }
  write('built-from.txt', state);
}

async function recipe(): Promise<string> {
  const { createHash } = await import('node:crypto');
  const hash = createHash('sha1').update(text(import.meta.filename));
  for (const file of ['MathJax.min.js', 'ckeditor.js', 'mathjax-start.js'])
    hash.update(text(own, file));
  for (const file of Object.keys(PICTURES)) hash.update(readFileSync(join(pictures, file)));
  return hash.digest('hex');
}

if (import.meta.main) await buildAssets();
