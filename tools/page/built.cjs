// Builds the question pages for a program that reads them: its settings require this file, so that
// it finds them as their sources are now, whoever starts it. A page with a fault is told and keeps
// its last sound version.
const { spawnSync } = require('node:child_process');
const { delimiter, join } = require('node:path');

const root = join(__dirname, '../..');
// The project's own Node, where the machine's is older.
const PATH = join(root, 'node_modules/.bin') + delimiter + process.env.PATH;
spawnSync('node', ['tools/page/build.ts'], {
  cwd: root,
  env: { ...process.env, PATH },
  stdio: ['ignore', 'inherit', 'inherit'],
});
