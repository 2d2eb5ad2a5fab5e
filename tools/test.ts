/**
 * `npm test`: every check, then one closing line that counts the tests.
 * `npm test -- STEP …` runs one step (or all that begin so: `types`) with its output as it comes;
 * further words go to its program.
 * `npm test -- --phones` adds the phone builds, as CI does.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureBrowser } from './lib/browser.ts';
import { type Result, root, run } from './lib/command.ts';

type Count = { passed: number; failed: number; skipped: number };
type Step = {
  name: string;
  about: string;
  command: string[];
  /** Reads how many tests ran; steps without tests count only when they fail. */
  count?: (output: string) => Count;
  env?: Record<string, string>;
  /** The step whose output this one reads: it says nothing when that one has failed. */
  needs?: string;
};

const scratch = mkdtempSync(join(tmpdir(), 'velmora-test-'));
process.on('exit', () => rmSync(scratch, { recursive: true, force: true }));
const jestReport = join(scratch, 'jest.json');
const roadsReport = join(scratch, 'roads.json');
const readJson = (file: string) => JSON.parse(readFileSync(file, 'utf8'));

function countJest(): Count {
  const report = readJson(jestReport);
  return {
    passed: report.numPassedTests,
    // A test file that can't even start has no failed test of its own.
    failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
    skipped: report.numPendingTests + report.numTodoTests,
  };
}

function countNodeTests(output: string): Count {
  const number = (word: string) => Number(new RegExp(`^ℹ ${word} (\\d+)`, 'm').exec(output)?.[1]);
  return { passed: number('pass'), failed: number('fail'), skipped: number('skipped') };
}

function countRoads(): Count {
  const { stats, errors } = readJson(roadsReport);
  return {
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected + errors.length,
    skipped: stats.skipped,
  };
}

const types = (name: string, about: string, ...project: string[]): Step => ({
  name: `types-${name}`,
  about: `types ${about}`,
  command: ['tsc', '--noEmit', ...project],
  needs: 'pages',
});

/** The rows of one inner list run side by side; the lists run one after another. */
const STEPS: Step[][] = [
  [{ name: 'pages', about: 'question pages', command: ['node', 'tools/page/build.ts'] }],
  [
    types('phone', 'for phones'),
    types('web', 'for the browser', '-p', 'tsconfig.web.json'),
    types('node', 'of Node programs', '-p', 'tsconfig.node.json'),
    types('pages', 'of page scripts', '-p', 'src/modules/question-page/page'),
    { name: 'lint', about: 'lint and format', command: ['biome', 'check', '--error-on-warnings'] },
    { name: 'arrows', about: 'import arrows', command: ['node', 'tools/arrows.ts'] },
    {
      name: 'web',
      about: 'web build',
      command: ['expo', 'export', '--platform', 'web', '--output-dir', 'dist'],
      env: { EXPO_PUBLIC_OPEN_EXAM: '1' },
    },
  ],
  [
    {
      name: 'programs',
      about: 'tests of Node programs',
      command: ['node', '--test', '--test-reporter=spec', '{tools,stand-in}/**/*.test.ts'],
      count: countNodeTests,
    },
    {
      name: 'jest',
      about: 'unit tests',
      command: ['jest', '--json', `--outputFile=${jestReport}`],
      count: countJest,
    },
  ],
  [
    {
      name: 'e2e',
      about: 'roads in a browser',
      command: ['playwright', 'test', '--reporter=list,json'],
      env: { PLAYWRIGHT_JSON_OUTPUT_FILE: roadsReport },
      count: countRoads,
      needs: 'web',
    },
  ],
];

const PHONE_STEPS: Step[][] = [
  [
    {
      name: 'phones',
      about: 'Android and iOS bundles',
      command: ['expo', 'export', '--platform', 'android', '--platform', 'ios'].concat(
        '--output-dir',
        join(scratch, 'phones'),
      ),
    },
    {
      name: 'native',
      about: 'native projects',
      command: ['node', 'tools/native.ts', join(scratch, 'native')],
    },
  ],
];

const total: Count = { passed: 0, failed: 0, skipped: 0 };
const broken = new Set<string>();

async function perform(step: Step, live: boolean, more: string[] = []): Promise<Result> {
  // Somebody's own .env.local must not decide which services the tested build talks to.
  let env: Record<string, string> = { EXPO_NO_DOTENV: '1', ...step.env };
  if (step.name === 'e2e') {
    const browser = await ensureBrowser();
    if ('problem' in browser) return { code: 1, output: `${browser.problem}\n`, seconds: 0 };
    env = { ...env, CHROMIUM_PATH: browser.path };
  }
  const [program = '', ...args] = step.command;
  return run(program, [...args, ...more], { env, live });
}

function tally(step: Step, { code, output }: Result): string {
  let count: Count = { passed: 0, failed: 0, skipped: 0 };
  try {
    if (step.count) count = step.count(output);
  } catch {
    // No report: the program itself broke, which its exit code tells.
  }
  if (code !== 0 && count.failed === 0) count.failed = 1;
  total.passed += count.passed;
  total.failed += count.failed;
  total.skipped += count.skipped;
  return step.count ? `, ${count.passed} passed` : '';
}

async function check(step: Step): Promise<void> {
  if (step.needs && broken.has(step.needs)) {
    console.log(`–  ${step.about}: left out, since “${step.needs}” failed`);
    return;
  }
  const result = await perform(step, false);
  const note = tally(step, result);
  if (result.code === 0) {
    console.log(`✓  ${step.about} (${result.seconds.toFixed(1)} s${note})`);
    return;
  }
  broken.add(step.name);
  console.log(`\n✗  ${step.about}: npm test -- ${step.name}\n\n${result.output.trimEnd()}\n`);
}

/** Leaves out what only the count needs, so that a single step prints as its program does. */
function isForPeople(word: string): boolean {
  return !/^--(json|outputFile=.*|reporter=.*|test-reporter=.*)$/.test(word);
}

const [first, ...rest] = process.argv.slice(2);
const everything = [...STEPS, ...PHONE_STEPS];

if (first && first !== '--phones') {
  const all = everything.flat();
  const steps = all.filter(({ name }) => name === first || name.startsWith(`${first}-`));
  if (steps.length === 0) {
    console.error(`No step “${first}”. There are: ${all.map(({ name }) => name).join(', ')}.`);
    process.exit(2);
  }
  // The app takes half a minute to build: one that is there is left as it is.
  const isThere = (name: string) => name === 'web' && existsSync(join(root, 'dist/index.html'));
  const needed = all.filter(
    ({ name }) => steps.some(({ needs }) => needs === name) && !isThere(name),
  );
  let worst = 0;
  for (const step of [...needed, ...steps]) {
    const plain = { ...step, command: step.command.filter(isForPeople) };
    const result = await perform(plain, true, steps.includes(step) ? rest : []);
    if (result.output) console.error(result.output);
    worst = Math.max(worst, result.code);
  }
  process.exit(worst);
}

for (const group of first === '--phones' ? everything : STEPS) await Promise.all(group.map(check));

const skipped = total.skipped > 0 ? `, ${total.skipped} skipped` : '';
console.log(`\n${total.passed} passed, ${total.failed} failed${skipped}`);
process.exitCode = total.failed > 0 ? 1 : 0;
