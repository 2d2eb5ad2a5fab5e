import assert from 'node:assert/strict';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, afterEach, before, test } from 'node:test';
import { sampleAccounts } from './account/accounts.ts';
import { type StandIn, startStandIn } from './server.ts';
import { presign } from './storage/routes.ts';

let standIn: StandIn;
before(async () => {
  standIn = await startStandIn({ quiet: true });
});
afterEach(() => standIn.reset());
after(() => standIn.close());

const json = { Accept: 'application/json', 'Content-Type': 'application/json' };

async function call(
  key: string,
  { token, refresh, body }: { token?: string; refresh?: string; body?: unknown } = {},
) {
  const [method, path] = key.split(' ');
  const response = await fetch(`${standIn.url}/${path}`, {
    method,
    headers: {
      ...json,
      ...(token && { Authorization: `Bearer ${token}` }),
      ...(refresh && { RefreshToken: `Bearer ${refresh}` }),
    },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return { http: response.status, reply: await response.json() };
}

const signIn = (userName: string, password = 'velmora') =>
  call('POST oauth/api/account/login', {
    body: {
      userName,
      password,
      phoneNumber: userName,
      loginType: 'Username',
      rememberMe: true,
      openApp: 'VELMORA',
    },
  });

const device = { deviceToken: null, deviceId: 'a', deviceOS: 'android', applicationVersion: 274 };

const refresh = (tokens: { access_token?: string; refresh_token?: string }) =>
  call('POST oauth/api/account/refresh-token', {
    token: tokens.access_token,
    refresh: tokens.refresh_token,
    body: device,
  });

const claimsOf = (token: string) =>
  JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());

test('every sample account signs in with its own password only', async () => {
  for (const { userName, password } of sampleAccounts) {
    const { reply } = await signIn(userName, password);
    assert.equal(reply.status, 200);
    assert.equal(claimsOf(reply.access_token).userName, userName);
    assert.equal((await signIn(userName, 'Velmora')).reply.status, 400);
  }
});

test('only the newest refresh token of a sign-in is accepted', async () => {
  const { reply: first } = await signIn('lop9');
  const { reply: other } = await signIn('lop9');
  const { http, reply: second } = await refresh(first);
  assert.equal(http, 200);
  assert.equal((await refresh(first)).http, 401);
  assert.equal((await refresh(second)).http, 200);
  assert.equal((await refresh(other)).http, 200, 'another device keeps its own');

  const { reply: last } = await signIn('lop9');
  assert.equal((await refresh({ access_token: last.access_token })).http, 400);
  assert.equal(
    (await refresh({ ...last, refresh_token: last.access_token })).http,
    401,
    'an access token is no refresh token',
  );
  const forged = last.refresh_token.replace(/.$/, (end: string) => (end === 'A' ? 'E' : 'A'));
  assert.equal((await refresh({ ...last, refresh_token: forged })).http, 401);
});

test('a token lives as long as the switch says, and a device that signed out is out', async () => {
  standIn.faults.tokenLife = -1;
  const { reply: old } = await signIn('lop9');
  assert.equal(
    (await call('GET main/api/account/statistic', { token: old.access_token })).http,
    401,
  );

  standIn.faults.tokenLife = 29 * 60;
  const { reply } = await refresh(old);
  const { exp, iat } = claimsOf(reply.access_token);
  assert.equal(exp - iat, 29 * 60);
  const token = reply.access_token;
  await call('GET oauth/api/account/sign-out-byid?deviceId=a', { token });
  assert.equal((await refresh(reply)).http, 401);
});

test('a new grade and a new password count from then on', async () => {
  const { reply } = await signIn('moi');
  assert.equal('GradeId' in claimsOf(reply.access_token), false);
  const token = reply.access_token;
  const grade = await call('PUT oauth/api/account/profile/grade?gradeId=C7', { token });
  assert.equal(claimsOf(grade.reply.access_token).GradeId, 'C7');
  assert.equal((await refresh(grade.reply)).http, 200);

  const body = { oldPassword: 'velmora', newPassword: 'mới', confirmPassword: 'mới' };
  const change = () => call('POST oauth/api/account/changepassword', { token, body });
  assert.equal((await change()).reply.status, 200);
  assert.equal((await change()).reply.status, 400);
  assert.equal((await signIn('moi', 'mới')).reply.status, 200);
});

test('a wrong request gets its reason as answer and in the log', async () => {
  const { reply } = await signIn('lop9');
  const token = reply.access_token;
  const cases: [key: string, sent: Parameters<typeof call>[1], http: number, reason: RegExp][] = [
    ['GET main/api/account/statistics', { token }, 404, /No such address/],
    ['POST main/api/account/statistic', { token }, 405, /takes GET/],
    ['GET main/api/account/statistic', {}, 401, /"Authorization" is missing/],
    ['GET main/api/account/statistic', { token: `${token}x` }, 401, /not ours/],
    ['GET main/api/account/statistic', { token, refresh: token }, 200, /^$/],
    ['POST oauth/api/account/login', { body: { userName: 'lop9' } }, 400, /body.loginType must be/],
    [
      'POST oauth/api/account/refresh-token',
      { token, refresh: 'x', body: { ...device, os: 1 } },
      400,
      /unknown field "os"/,
    ],
    [
      'POST oauth/api/account/username/phoneNumber?phoneNumber',
      { token },
      400,
      /takes no "Authorization"/,
    ],
    ['GET main/%E0%A4%A', { token }, 404, /No such address/],
    ['GET web/%E0%A4%A', {}, 400, /URI/],
    ['GET nowhere', {}, 404, /No service/],
  ];
  for (const [key, sent, http, reason] of cases) {
    const answer = await call(key, sent);
    assert.equal(answer.http, http, key);
    assert.match(http === 200 ? '' : answer.reply.message, reason);
    assert.match(standIn.log.requests.at(-1)?.problem ?? '', reason);
  }
});

test('faults hit the paths and the number of requests they name', async () => {
  const { reply } = await signIn('lop9');
  const token = reply.access_token;
  const statistic = () => call('GET main/api/account/statistic', { token });
  const path = '/main/api/account/*';

  standIn.faults.add({ path, status: 503, count: 1 });
  assert.equal((await statistic()).http, 503);
  assert.equal((await statistic()).http, 200);

  standIn.faults.add({ path, malformed: true, count: 1 });
  await assert.rejects(statistic, SyntaxError);
  standIn.faults.add({ path, delay: 150, count: 1 });
  const start = performance.now();
  await statistic();
  assert.ok(performance.now() - start >= 149);

  const rename = (DisplayName: string) =>
    call('POST oauth/api/account/profile/update', { token, body: { DisplayName } });
  const name = () => standIn.db.accounts.find(one => one.userName === 'lop9')?.displayName;
  standIn.faults.add({ path: '/oauth/*', drop: 'request', count: 1 });
  await assert.rejects(rename('Một'), TypeError);
  assert.notEqual(name(), 'Một');
  standIn.faults.add({ path: '/oauth/*', drop: 'reply', count: 1 });
  await assert.rejects(rename('Hai'), TypeError);
  assert.equal(name(), 'Hai', 'the server has it although the app never heard');

  const clock = 'GET time/api/timezone/Asia/Ho_Chi_Minh';
  await call('POST __stand-in/faults', { body: { path: '/time/*', clockOffset: 600_000 } });
  const ahead = (await call(clock)).reply.unixtime - Date.now() / 1000;
  assert.ok(Math.abs(ahead - 600) < 2);
  const typo = await call('POST __stand-in/faults', { body: { path: '/time/*', dely: 5 } });
  assert.equal(typo.http, 400);
  await call('DELETE __stand-in/faults');
  assert.deepEqual(standIn.faults.list, []);
});

test('object storage takes a file only at an address made for it', async () => {
  const address = presign(standIn.url, 'answers/bài 1.json');
  const put = (url: string) => fetch(url, { method: 'PUT', body: '[{"stepIndex":0}]' });
  assert.equal((await put(address.replace('1.json', '2.json'))).status, 403);
  assert.equal((await put(presign(standIn.url, 'old.json', Date.now() - 7_200_000))).status, 403);
  assert.equal((await put(address)).status, 200);
  const read = await fetch(`${address.split('?')[0]}?time=1`);
  assert.ok(Math.abs(Date.parse(read.headers.get('Last-Modified') ?? '') - Date.now()) < 5_000);
  assert.deepEqual(await read.json(), [{ stepIndex: 0 }]);
  assert.deepEqual(standIn.log.to('answers', 'PUT').at(-1)?.body, [{ stepIndex: 0 }]);
  assert.equal((await fetch(`${standIn.url}/storage/answers/none.json`)).status, 403);
});

test('the web app is served with its routes, and nothing beside its folder', async t => {
  const folder = await mkdtemp(join(tmpdir(), 'stand-in-'));
  t.after(() => rm(folder, { recursive: true }));
  const app = join(folder, 'app');
  await writeFile(join(folder, 'secret.txt'), 'no');
  await mkdir(app);
  await writeFile(join(app, 'index.html'), '<p>Velmora</p>');
  const server = await startStandIn({ staticDir: app, quiet: true });
  t.after(() => server.close());
  const status = async (path: string) => (await fetch(server.url + path)).status;

  assert.match(await (await fetch(`${server.url}/some/page`)).text(), /Velmora/);
  assert.equal(await status('/missing.js'), 404);
  assert.equal(await status('/..%2Fsecret.txt'), 404);
});

test('a mock exam is graded as it was handed in', async () => {
  const { reply: me } = await signIn('lop9');
  const ask = (key: string, body?: unknown) => call(key, { token: me.access_token, body });
  const testId = 'thi-thu-vao-10-TOAN';
  const { reply: begun } = await ask(`GET main/api/exam/test/start/${testId}`);
  const file = async (path: string) =>
    (await fetch(`${standIn.url}/mock-exam/${testId}/${path}`)).json();
  const { data, totalQuestion } = await file(`config/${begun.idFile}.json`);
  assert.equal(totalQuestion, 11);
  const [{ dataStandard: choice }, { dataStandard: rows }] = data;
  await ask('PUT main/api/exam/test/receive/answer', {
    testId,
    ...{ logId: begun.logId, idFile: begun.idFile },
    data: [
      { stepId: choice.stepId, dataOptionId: ['1'] },
      { stepId: rows.stepId, dataOptionText: ['true', 'true', 'false', 'false'] },
    ],
  });
  const { reply: info } = await ask(`GET main/api/exam/test/info/${testId}`);
  assert.deepEqual([info.status, info.totalCorrect, info.score], [2, 1, 0.9]);
  const done = await file(`done/${info.logId}.json`);
  assert.deepEqual(
    [done.data[0].dataStandard.rightAnswer, done.data[1].dataStandard.rightAnswer],
    [true, false],
  );
});
