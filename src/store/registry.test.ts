import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { runSaga, type SagaMonitor, stdChannel } from 'redux-saga';
import { rootReducers, rootWatchers } from './registry';

type Found = Partial<{ getInitialState: unknown; action: { type: string } }> | undefined;

const found = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
  .filter(path => /\/(slice|actions)\.ts$/.test(path))
  .flatMap(path =>
    Object.entries<Found>(require(join(__dirname, path))).map(([name, value]) => ({
      name: `${path}: ${name}`,
      value,
    })),
  );

const names = (missing: typeof found) => missing.map(({ name }) => name);

test('every reducer stands in rootReducers', () => {
  const registered: unknown[] = Object.values(rootReducers);
  const reducers = found.filter(({ value }) => value?.getInitialState);
  expect(reducers.length).toBeGreaterThan(20);
  expect(names(reducers.filter(({ value }) => !registered.includes(value)))).toEqual([]);
});

test('every request has a worker in rootWatchers: its screen would wait for ever', () => {
  const taken: unknown[] = [];
  const sagaMonitor: SagaMonitor = {
    effectTriggered: ({ effect }) => taken.push(effect.type === 'TAKE' && effect.payload.pattern),
  };
  const tasks = rootWatchers.map(watcher =>
    runSaga({ channel: stdChannel(), sagaMonitor }, watcher),
  );
  for (const task of tasks) task.cancel();
  const served = taken.flat().map(String);
  const requests = found.filter(({ value }) => value?.action);
  expect(requests.length).toBeGreaterThan(100);
  const unserved = requests.filter(({ value }) => !served.includes(String(value?.action?.type)));
  expect(names(unserved)).toEqual([]);
});
