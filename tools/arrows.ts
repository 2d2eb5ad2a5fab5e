/**
 * Holds the import arrows of `src/` (docs/architecture.md draws them):
 * app → components, modules → components/common → store → shared → platform.
 */
import { globSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import ts from 'typescript';
import { root } from './lib/command.ts';

/** A folder may import folders of its own height or lower. */
const HEIGHT: Record<string, number> = {
  app: 5,
  components: 4,
  modules: 4,
  store: 3,
  shared: 2,
  platform: 1,
  asserts: 0,
};

/** Widgets of several areas that know the store: below the areas, above the store. */
const COMMON = 'components/common';
/**
 * Between store (3) and the areas (4): areas may import these widgets and the widgets may import
 * the store, but not the other way round.
 */
const COMMON_HEIGHT = 3.5;

/** Folders whose every subfolder is an area, or an engine that areas enter. */
const HOLDS_AREAS = ['components', 'modules'];

/** `@/modules`, or an engine that another one builds on. */
const ENGINE_INDEX = /^modules(\/[\w-]+)?(\/index(\.tsx?)?)?$/;

/** What only `platform/` may import, so that each has its browser variant. */
const DEVICE_PACKAGES = [
  /^expo-/,
  /^@react-native-(firebase|google-signin)\//,
  /^react-native-(blob-util|branch|pdf|webview)$/,
  /^@react-native-community\/datetimepicker$/,
  /^barcode-detector/,
];
/**
 * Checked only for imports from react-native itself; other names of that package, such as `View`,
 * are free to all.
 */
const DEVICE_NAMES = new Set([
  'ActionSheetIOS',
  'Alert',
  'Appearance',
  'AppState',
  'BackHandler',
  'DeviceEventEmitter',
  'Linking',
  'NativeEventEmitter',
  'NativeModules',
  'PermissionsAndroid',
  'Platform',
  'Settings',
  'Share',
  'StatusBar',
  'ToastAndroid',
  'TurboModuleRegistry',
  'Vibration',
]);

/**
 * `names` holds the exported names, not the local ones, and `line` counts from 1.
 */
type Import = { from: string; names: string[]; typeOnly: boolean; line: number };

/**
 * Works on the syntax tree, so the word import in a comment or a string is not mistaken for one.
 * The last argument leaves out parent links, which is why `getStart` below has to be given
 * `source`.
 */
function importsOf(file: string, text: string): Import[] {
  const source = ts.createSourceFile(file, text, ts.ScriptTarget.Latest, false);
  const found: Import[] = [];
  const add = (from: ts.Node | undefined, names: string[], typeOnly: boolean) => {
    // Passes over an export without "from" and a path that is computed at run time.
    if (!from || !ts.isStringLiteralLike(from)) return;
    const line = source.getLineAndCharacterOfPosition(from.getStart(source)).line + 1;
    found.push({ from: from.text, names, typeOnly, line });
  };
  const visit = (node: ts.Node): void => {
    if (ts.isImportDeclaration(node)) {
      const clause = node.importClause;
      const bindings = clause?.namedBindings;
      const named = bindings && ts.isNamedImports(bindings) ? [...bindings.elements] : [];
      // `import { type A, type B }` counts as types only, but one plain name or a default import
      // beside them makes it an ordinary import. The length check is needed because `every` is
      // true for an empty list.
      const allTypes = named.length > 0 && !clause?.name && named.every(name => name.isTypeOnly);
      // For `Platform as P` this gives Platform, so a new name does not get round the device rule.
      const names = named.map(name => (name.propertyName ?? name.name).text);
      add(node.moduleSpecifier, names, Boolean(clause?.isTypeOnly) || allTypes);
    } else if (ts.isExportDeclaration(node)) {
      const named = node.exportClause && ts.isNamedExports(node.exportClause);
      const names = named
        ? node.exportClause.elements.map(e => (e.propertyName ?? e.name).text)
        : [];
      add(node.moduleSpecifier, names, node.isTypeOnly);
    } else if (ts.isCallExpression(node)) {
      const { expression } = node;
      const loads =
        expression.kind === ts.SyntaxKind.ImportKeyword ||
        (ts.isIdentifier(expression) && expression.text === 'require');
      if (loads) add(node.arguments[0], [], false);
    }
    // Goes down into every node, so a `require` or `import()` inside a function is found too.
    ts.forEachChild(node, visit);
  };
  visit(source);
  return found;
}

/** The path below `src/`, or undefined for a package. */
function insideSrc(file: string, from: string): string | undefined {
  // "@/store/types" becomes "store/types".
  if (from.startsWith('@/')) return posix.normalize(from.slice(2));
  if (!from.startsWith('.')) return undefined;
  // From components/home/Home.tsx, "../bank/B" becomes "components/bank/B", so relative paths meet
  // the same rules as those with "@/".
  return posix.join(posix.dirname(file), from);
}

/**
 * components/home/parts/Row belongs to "components/home", while store/auth/slice is just "store".
 */
function areaOf(path: string): string {
  const [folder = '', area = ''] = path.split('/');
  return HOLDS_AREAS.includes(folder) ? `${folder}/${area}` : folder;
}

/**
 * Undefined for a folder that `HEIGHT` does not list; `complaint` then lets the import pass.
 */
const heightOf = (path: string) =>
  areaOf(path) === COMMON ? COMMON_HEIGHT : HEIGHT[path.split('/')[0] ?? ''];

const isTest = (file: string) => /\.test\.tsx?$|(^|\/)__(tests|mocks)__\//.test(file);

/**
 * Gives the first rule that is broken, or undefined if the import may stay. The order of the
 * checks counts: the exceptions for app and for store types have to be met before the comparisons
 * that would refuse them.
 */
function complaint(file: string, { from, names, typeOnly }: Import): string | undefined {
  const folder = file.split('/')[0] ?? '';
  const target = insideSrc(file, from);
  if (target === undefined) {
    if (folder === 'platform') return undefined;
    if (DEVICE_PACKAGES.some(name => name.test(from))) {
      return `only platform/ may import ${from}; use or add a facility there`;
    }
    const device = from === 'react-native' ? names.filter(name => DEVICE_NAMES.has(name)) : [];
    if (device.length === 0) return undefined;
    return `only platform/ may import ${device.join(', ')} from react-native; use @/platform/…`;
  }

  const targetFolder = target.split('/')[0] ?? '';
  const height = heightOf(file);
  const targetHeight = heightOf(target);
  if (height === undefined || targetHeight === undefined) return undefined;
  // Stands before the comparison of heights so that a test low down, say in store/, may still
  // build on app/.
  if (targetFolder === 'app') {
    if (folder === 'app' || isTest(file)) return undefined;
    return `nothing imports app/ (${from}); pass what is needed down to ${folder}/`;
  }
  if (targetHeight > height) {
    // The one way up that is open: shared (2) may name a type from store (3), since such an import
    // is gone at run time.
    if (typeOnly && targetFolder === 'store') return undefined;
    const here = height === COMMON_HEIGHT ? COMMON : folder;
    return `${here}/ may not import ${targetFolder}/ (${from}); arrows run the other way`;
  }
  // Entering an engine from outside: "modules/players" is an index and passes, "modules/players/x"
  // does not. Files within one engine import each other freely.
  if (targetFolder === 'modules' && areaOf(file) !== areaOf(target)) {
    // Its own index gathers the engines, and they share their pictures and sounds.
    const isInside = folder === 'modules' && /^modules\/assets\//.test(target);
    if (ENGINE_INDEX.test(target) || isInside || file === 'modules/index.ts') return undefined;
    return `modules/ is entered only through an index, not by ${from}`;
  }
  // By now the target is in components/, as other engines were dealt with above. This refuses both
  // home reaching into bank and an engine reaching into an area; the common widgets have their own
  // height and never get here.
  if (height === targetHeight && height === HEIGHT.components && areaOf(file) !== areaOf(target)) {
    return `${areaOf(file)} may not reach into ${areaOf(target)} (${from}); move what both need to shared/ or store/`;
  }
  return undefined;
}

/** `file` is the path below `src/`. */
export function complaints(file: string, text: string): string[] {
  return importsOf(file, text).flatMap(found => {
    const problem = complaint(file, found);
    return problem ? [`src/${file}:${found.line}: ${problem}`] : [];
  });
}

// Only when run as a program, so that the tests can import `complaints` without a walk through
// `src/`.
if (import.meta.main) {
  // Sorted, so that the complaints come out in the same order on every run.
  const files = globSync('**/*.{ts,tsx}', { cwd: `${root}src` }).sort();
  const found = files.flatMap(file => complaints(file, readFileSync(`${root}src/${file}`, 'utf8')));
  for (const line of found) console.log(line);
  console.log(`${files.length} files, ${found.length} imports against the arrows`);
  // Sets the code without ending the process, so the lines above are still written out. A 1 makes
  // a calling script fail.
  process.exitCode = found.length > 0 ? 1 : 0;
}
