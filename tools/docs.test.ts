import assert from 'node:assert/strict';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { test } from 'node:test';

const HOMES = ['', 'src/', 'src/shared/', 'src/components/', 'src/modules/'];
/** Folders whose names begin a path; other words with a slash are types, routes and the like. */
const ROOTS =
  /^(src|stand-in|tools|e2e|plugins|app|components|modules|store|shared|platform|common)\//;
/** A document may invent a domain to show how one is added. */
const INVENTED = /^(src\/)?(store|stand-in|components)\/notices\b/;

const isThere = (path: string) =>
  HOMES.some(home => ['', '.ts', '.tsx', '.js'].some(end => existsSync(`${home}${path}${end}`)));

test('the documents name files that exist', () => {
  const documents = ['README.md', ...readdirSync('docs').map(name => `docs/${name}`)];
  const lost = documents
    .filter(name => name.endsWith('.md'))
    .flatMap(name => {
      const text = readFileSync(name, 'utf8');
      const folder = name.startsWith('docs/') ? 'docs/' : '';
      const links = [...text.matchAll(/\]\((?!\w+:|#)([^)#]+)/g)]
        .map(([, path = '']) => folder + path)
        .filter(path => !existsSync(path));
      const paths = [...text.matchAll(/`([\w./-]+)`/g)]
        .map(([, path = '']) => path)
        .filter(path => ROOTS.test(path) && !INVENTED.test(path) && !isThere(path));
      return [...links, ...paths].map(path => `${name}: ${path}`);
    });
  assert.deepEqual(lost, []);
});
