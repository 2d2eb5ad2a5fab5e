/**
 * Fills the web-asset folder: the page-side libraries under the names that pages ask for, and our
 * own pictures. Browsers get it at /web/, phones by plugins/with-web-assets.js.
 */
import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { build, transform } from 'esbuild';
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
  'mark-right.svg': 'mark-right.svg',
  'mark-wrong.svg': 'mark-wrong.svg',
};

const text = (...path: string[]) => readFileSync(join(...path), 'utf8');
const target = 'chrome67';
const minify = async (code: string) => (await transform(code, { minify: true, target })).code;

/*
 * A library stands in a function that is called at once. Browsers know that only by the bracket
 * before the word "function"; else they read the whole library twice, up to half of its start.
 */
const atOnce = { banner: { js: '(function(){"use strict";' }, footer: { js: '})();' } };
const readOnce = (jquery: string) =>
  jquery.replace(/(:this,)(function\(.*\})(\);\s*)$/s, '$1($2)$3');

/**
 * Newer browsers then prepare all functions beside the page's own work, instead of one by one when
 * they are called: pages with an editor or a formula open a twentieth sooner.
 */
const PREPARE_ALL = '//# allFunctionsCalledOnLoad\n';

async function editor(): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: [join(own, 'editor.js')],
    bundle: true,
    write: false,
    minify: true,
    format: 'esm',
    ...atOnce,
    target,
    supported: { destructuring: true },
    // Each part names its own sheet, in a dialect. One sheet has them all, in plain CSS.
    loader: { '.svg': 'text', '.css': 'empty' },
    plugins: [
      {
        name: 'editor',
        setup({ onLoad, onResolve }) {
          onLoad({ filter: /ckeditor5\.css$/ }, async ({ path }) => {
            const { code } = await transform(text(path), { loader: 'css', minify: true, target });
            return { contents: code, loader: 'text' };
          });
          // For colour pickers, which we don't have.
          onResolve({ filter: /^color-(convert|parse)$/ }, ({ path }) => ({
            path: join(modules, path, 'index.js'),
            sideEffects: false,
          }));
        },
      },
    ],
  });
  return outputFiles[0]?.text ?? '';
}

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

/** Frames films for pages without a web address of their own; the settings say whose. */
async function player(): Promise<string> {
  const { code } = await transform(text(root, 'src/shared/settings.ts'), { loader: 'ts' });
  const { FILM_PLAYERS } = await import(`data:text/javascript,${encodeURIComponent(code)}`);
  const { outputFiles } = await build({
    entryPoints: [join(root, 'src/shared/pages/page/player.ts')],
    bundle: true,
    write: false,
    minify: true,
    define: { FILM_PLAYERS: JSON.stringify(FILM_PLAYERS) },
    target,
  });
  const script = outputFiles[0]?.text ?? '';
  return text(own, 'player.html').replace('SCRIPT', () => script);
}

/** What reads QR codes in a browser. Phones read them themselves, and get all of the folder above. */
function copyScanner(): void {
  const name = 'zxing_reader.wasm';
  const from = join(modules, 'zxing-wasm/dist/reader', name);
  const to = join(root, 'public/scanner', name);
  const isThere = existsSync(to) && readFileSync(to).equals(readFileSync(from));
  if (!isThere) cpSync(from, to);
}

const versionOf = (name: string) =>
  `${name} ${JSON.parse(text(modules, name, 'package.json')).version}`;

/** An empty folder to build in, unless `folder` was built from the same state already. */
function draftOf(folder: string, state: string): string | undefined {
  const stamp = join(folder, 'built-from.txt');
  if (existsSync(stamp) && text(stamp) === state) return undefined;
  const draft = `${folder}.${process.pid}`;
  mkdirSync(draft, { recursive: true });
  writeFileSync(join(draft, 'built-from.txt'), state);
  return draft;
}

/** Whole, at the end: an app may be running, and other builds with it. */
function putInPlace(draft: string, folder: string): void {
  rmSync(folder, { recursive: true, force: true });
  renameSync(draft, folder);
}

/** What rarer documents fetch. Devices have the other standard fonts themselves. */
const PDF_PARTS = [
  'cmaps',
  'iccs',
  'standard_fonts/FoxitDingbats.pfb',
  'standard_fonts/FoxitSymbol.pfb',
  'standard_fonts/LICENSE_FOXIT',
  'wasm',
];

/** Draws PDF files in browsers whose own viewer doesn't do. Phones draw them themselves. */
async function buildPdfViewer(): Promise<void> {
  const library = join(modules, 'pdfjs-dist');
  const source = join(root, 'src/platform/pdf-view/viewer.web.ts');
  const folder = join(root, 'public/pdf');
  const recipe = createHash('sha1').update(text(import.meta.filename) + text(source));
  const state = `${versionOf('pdfjs-dist')}\n${recipe.digest('hex')}\n`;
  const draft = draftOf(folder, state);
  if (!draft) return;
  await build({
    entryPoints: [
      { in: source, out: 'viewer' },
      { in: join(library, 'legacy/web/pdf_viewer.css'), out: 'viewer' },
      { in: join(library, 'legacy/build/pdf.worker.mjs'), out: 'worker' },
    ],
    outdir: draft,
    bundle: true,
    minify: true,
    format: 'esm',
    // The last for many an old iPad. The library's version 6 would need Safari 17.4.
    target: 'safari15',
    loader: { '.svg': 'dataurl', '.gif': 'dataurl' },
    logLevel: 'error',
  });
  for (const part of PDF_PARTS) {
    cpSync(join(library, part), join(draft, part), { recursive: true });
  }
  putInPlace(draft, folder);
}

export async function buildAssets(): Promise<void> {
  copyScanner();
  await buildPdfViewer();
  const versions = [
    'jquery',
    'jquery-ui',
    'mathjax',
    '@ckeditor/ckeditor5-build-classic',
    'jsplumb',
    'font-awesome',
    'bootstrap',
  ]
    .map(versionOf)
    .join('\n');
  const playerPage = await player();
  const state = `${versions}\n${await recipe(playerPage)}\n`;
  const draft = draftOf(webAssets, state);
  if (!draft) return;
  const write = (name: string, code: string) => writeFileSync(join(draft, name), code);
  const copy = (from: string, to: string) =>
    cpSync(join(modules, from), join(draft, to), { recursive: true });

  write('jquery.min.js', readOnce(text(modules, 'jquery/dist/jquery.min.js')));
  const widgets = JQUERY_UI.map(name => text(modules, 'jquery-ui/ui', `${name}.js`)).join('\n');
  mkdirSync(join(draft, 'jquery-ui'));
  write('jquery-ui/widgets.js', await minify(widgets));
  write('jquery-ui.min.js', await minify(text(own, 'jquery-ui.min.js')));
  const touch = text(modules, 'jquery-ui-touch-punch/jquery.ui.touch-punch.min.js');
  // The phone may take a finger away, for a call or its own gestures. The next drag would then
  // move the item of the last one.
  const cancellable = touch.replace(/touchend:(a\.proxy\(b,"_touchEnd"\))/g, '$&,touchcancel:$1');
  write('jquery-pull-touch.js', `if(jQuery.ui){${cancellable}}`);
  copy('jsplumb/dist/js/jsplumb.min.js', 'jsplumb.min.js');

  // Pages of marked homework name it and use nothing of it.
  write('fabric.min.js', '');

  write('ckeditor.js', await minify(text(own, 'ckeditor.js')));
  mkdirSync(join(draft, 'ckeditor'));
  write('ckeditor/editor.js', PREPARE_ALL + (await editor()));

  write('MathJax.min.js', await minify(text(own, 'MathJax.min.js')));
  mkdirSync(join(draft, 'mathjax'));
  write('mathjax/mathjax.js', PREPARE_ALL + (await minify(mathJax())));
  for (const part of MATHJAX_MORE) copy(`mathjax/${part}`, `mathjax/${part}`);

  copy('@fortawesome/fontawesome-free/css/all.min.css', 'fontawesome/css/all.min.css');
  copy('@fortawesome/fontawesome-free/css/v4-shims.min.css', 'fontawesome/css/v4-shims.min.css');
  for (const font of ['brands-400', 'regular-400', 'solid-900']) {
    copy(
      `@fortawesome/fontawesome-free/webfonts/fa-${font}.woff2`,
      `fontawesome/webfonts/fa-${font}.woff2`,
    );
  }
  // IELTS content is written for these.
  copy('font-awesome/css/font-awesome.min.css', 'font47/css/font-awesome.min.css');
  copy('font-awesome/fonts/fontawesome-webfont.woff2', 'font47/fonts/fontawesome-webfont.woff2');
  copy('bootstrap/dist/css/bootstrap.min.css', 'bootstrap.min.css');
  const look = await transform(text(own, 'numbrook.css'), { loader: 'css', minify: true, target });
  write('numbrook.css', look.code);
  write('player.html', playerPage);
  for (const [from, to] of Object.entries(PICTURES)) {
    cpSync(join(pictures, from), join(draft, to), { recursive: true });
  }
  putInPlace(draft, webAssets);
}

async function recipe(playerPage: string): Promise<string> {
  const hash = createHash('sha1').update(text(import.meta.filename) + playerPage);
  for (const file of readdirSync(own)) hash.update(text(own, file));
  for (const file of Object.keys(PICTURES)) hash.update(readFileSync(join(pictures, file)));
  return hash.digest('hex');
}

if (import.meta.main) await buildAssets();
