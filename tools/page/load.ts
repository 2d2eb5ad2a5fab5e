import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'esbuild';
import { root } from '../lib/command.ts';
import { buildAssets } from './assets.ts';
import { buildPages } from './build.ts';

/** As `samples/sample.ts` has it, with only what the tools touch. */
export type Sample = {
  question: Record<string, unknown>;
  typeApp?: string;
  mode?: object;
  isResult?: boolean;
  isLesson?: boolean;
  isMockExam?: boolean;
  taps?: string[];
  answer?: object;
  commands?: { key: string; value?: unknown }[];
};

export type Pages = {
  samples: Record<string, Sample>;
  documentOf(sample: Sample): string;
  renderWaitingPage(expectsEssay?: boolean): string;
  renderMockExamWaitingPage(expectsEssay?: boolean): string;
  encodeExamCommand(key: string, value: unknown): string;
  encodeCommand(key: string, value?: unknown): string;
};

/** A module of the app as it now is, for Node. All that pages need is built first. */
export async function loadBuilders<Module>(entry: string): Promise<Module> {
  await Promise.all([buildPages(), buildAssets()]);
  const scratch = mkdtempSync(join(tmpdir(), 'velmora-pages-'));
  const outfile = join(scratch, 'pages.mjs');
  try {
    await build({
      entryPoints: [join(root, entry)],
      outfile,
      bundle: true,
      format: 'esm',
      platform: 'node',
      logLevel: 'warning',
      tsconfig: join(root, 'tsconfig.json'),
      // A platform layer answers as it does in a browser.
      resolveExtensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
      alias: { 'react-native': 'react-native-web' },
      // Node has no address bar.
      define: { __DEV__: 'true', 'location.search': '""' },
    });
    return await import(pathToFileURL(outfile).href);
  } finally {
    rmSync(scratch, { recursive: true, force: true });
  }
}

/** The question pages' builders and samples. */
export const loadPages = (): Promise<Pages> =>
  loadBuilders('src/modules/question-page/samples/index.ts');
