/**
 * Turns the scripts and stylesheets of our pages into constants: one module for each file, so that a
 * fault in one leaves all others usable. Fills the web-asset folder too. `--watch` stays and builds again on every change.
 */
import {
  globSync,
  mkdirSync,
  readFileSync,
  renameSync,
  rmSync,
  watch,
  writeFileSync,
} from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { type BuildOptions, build, transform } from 'esbuild';
import { root } from '../lib/command.ts';
import { buildAssets } from './assets.ts';

/** Each has its sources in `page` and gets its constants into `generated`. */
const FOLDERS = [
  'src/shared/pages',
  'src/modules/question-page',
  'src/components/ielts/pages',
  'src/components/lectures/quiz',
].map(folder => ({
  source: join(root, folder, 'page'),
  target: join(root, folder, 'generated'),
}));
type Folder = (typeof FOLDERS)[number];

/** Web views of the oldest phones that we serve. */
const OLD = { target: ['chrome67', 'safari13', 'ios13'] };

const options: BuildOptions = {
  ...OLD,
  bundle: true,
  write: false,
  minify: true,
  // Plain statements: the builders put them into a function.
  format: 'esm',
  charset: 'utf8',
  platform: 'browser',
  // Those all have it; Safari's old faults with it concern forms that we don't write.
  supported: { destructuring: true },
  external: ['*.svg', '*.png', '*.woff2'],
  logLevel: 'warning',
};

const read = (file: string) => {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return undefined;
  }
};

/** Replaces the file in one step, and only when it changed: Metro and other builds are watching. */
function put(file: string, text: string) {
  if (read(file) === text) return;
  mkdirSync(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, text);
  renameSync(draft, file);
}

const note = '// Built by tools/page/build.ts.\n';

/**
 * Several templates may stand on one page: whatever a template's sheet says without naming it counts
 * inside that template alone.
 */
async function within(template: string, sheet: string): Promise<string> {
  const root = `.${template}`;
  const { code } = await transform(`${root}{${sheet}}`, { ...OLD, loader: 'css', minify: true });
  // The template and the class of every question stand on one element, and it is the template's root.
  return [root, '.app-container', ':root'].reduce(
    (text, same) => text.replaceAll(`${root} ${same}`, root),
    code.trim(),
  );
}

/** Resolves to the module's name, also when its source is at fault. */
async function buildOne(
  { source, target }: Folder,
  entry: string,
): Promise<{ module: string; isSound: boolean }> {
  const module = entry.replace(/\.(ts|css)$/, '');
  try {
    const { outputFiles } = await build({
      ...options,
      tsconfig: join(source, 'tsconfig.json'),
      entryPoints: [join(source, entry)],
    });
    const built = outputFiles?.[0]?.text.trim() ?? '';
    const [, template] = /^styles\/kids\/(.+)$/.exec(module) ?? [];
    const text = template ? await within(template.replace('template', 'template-'), built) : built;
    put(join(target, `${module}.ts`), `${note}export default ${JSON.stringify(text)};\n`);
    return { module, isSound: true };
  } catch {
    // esbuild has said where. The last sound version stays.
    if (read(join(target, `${module}.ts`)) === undefined) {
      put(join(target, `${module}.ts`), `${note}export default '';\n`);
    }
    return { module, isSound: false };
  }
}

/** One record of all sheets in the folder, by file name, and a type that names their templates. */
function putIndex(target: string, of: string, modules: string[]) {
  const names = modules.filter(module => dirname(module) === of).map(module => basename(module));
  const imports = names.map(name => `import ${name} from './${name}';\n`).join('');
  const record = `const sheets: Record<string, string> = { ${names.join(', ')} };\n`;
  const templates = names.map(name => name.replace('template', '')).join(' | ');
  const type = `export type KidsTemplate = ${templates};\n`;
  put(join(target, of, 'index.ts'), `${note}${imports}\n${type}${record}export default sheets;\n`);
}

async function buildFolder(folder: Folder): Promise<boolean> {
  const { source, target } = folder;
  const entries = globSync(['scripts/*.ts', 'styles/*.css', 'styles/kids/*.css'], { cwd: source });
  const built = await Promise.all(entries.sort().map(entry => buildOne(folder, entry)));
  const modules = built.map(({ module }) => module);
  if (modules.some(module => dirname(module) === 'styles/kids')) {
    putIndex(target, 'styles/kids', modules);
  }

  const wanted = new Set([...modules, 'styles/kids/index'].map(module => `${module}.ts`));
  for (const file of globSync('**/*.ts', { cwd: target })) {
    if (!wanted.has(file)) rmSync(join(target, file), { force: true });
  }
  return built.every(({ isSound }) => isSound);
}

export const buildPages = async (): Promise<boolean> =>
  (await Promise.all(FOLDERS.map(buildFolder))).every(Boolean);

if (import.meta.main) {
  const [isSound] = await Promise.all([buildPages(), buildAssets()]);
  if (!isSound) process.exitCode = 1;
  if (process.argv.includes('--watch')) {
    let pending: NodeJS.Timeout | undefined;
    // All of them at each change: scripts of one folder take what they share from another.
    for (const { source } of FOLDERS) {
      watch(source, { recursive: true }, () => {
        clearTimeout(pending);
        pending = setTimeout(buildPages, 50);
      });
    }
  }
}
