/*
 * Answers the account requests of the 'oauth' service, from sign-in to deletion, straight from the
 * accounts and sessions held in db. Handlers that change profile claims edit the account object in
 * place and then hand out new tokens, because the claims carry the profile. A session id runs
 * through it all: sign-in starts one, renewal keeps it, and sign-out marks it as ended. Some
 * refusals are returned as ordinary answers with a status in the body, while an HttpError ends the
 * request with a real HTTP status.
 */
import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import type { Account } from './accounts.ts';
import { issueTokens, readToken, type Session } from './tokens.ts';

/**
 * Passes C1 to C12 as a whole: C0, C09 and C13 fail, and so does a small "c".
 */
const GRADE = /^C([1-9]|1[0-2])$/;

/**
 * A missing header becomes an empty text, which fails the signature check in readToken, so callers
 * get undefined and not an exception.
 */
const bearer = (header: string | string[] | undefined) =>
  String(header ?? '').replace(/^Bearer /, '');

/** New tokens with the account's present claims, for the sign-in that asks. */
function renewed({ db, account, faults, headers }: Context) {
  // Handing on the session id makes issueTokens update that entry, which keeps its deviceId but
  // replaces its refreshId. The app must therefore store both new tokens. If no id can be read,
  // issueTokens starts a new session.
  const session = readToken(bearer(headers.authorization))?.session;
  return {
    status: 200,
    message: '',
    ...issueTokens(db.sessions, account, faults.tokenLife, session),
  };
}

/**
 * No session id is passed, so each sign-in gets its own entry and the account's other devices stay
 * signed in.
 */
const signedIn = ({ db, faults }: Pick<Context, 'db' | 'faults'>, account: Account) => ({
  status: 200,
  message: '',
  ...issueTokens(db.sessions, account, faults.tokenLife),
});

/**
 * The 400 stands in the JSON body only: the HTTP status is still 200, since handle wraps a plain
 * object with json().
 */
const refused = (message: string) => ({ status: 400, message });

/**
 * Gives undefined for a session that the map doesn't hold, as after a restart, and for one of
 * another user. Callers must cope with both.
 */
const sessionOf = ({ db, account, headers }: Context): Session | undefined => {
  const session = db.sessions.get(readToken(bearer(headers.authorization))?.session ?? '');
  return session?.userId === account.userId ? session : undefined;
};

export const accountRoutes = routes('oauth', {
  'POST api/account/login': {
    auth: false,
    body: {
      userName: 'string',
      loginType: 'string',
      phoneNumber: 'string',
      password: 'string',
      rememberMe: 'boolean',
      openApp: 'string',
    },
    handle: ({ body, db, faults }) => {
      // Only the name is trimmed and put in lower case; the password must match exactly.
      const name = body.userName.trim().toLowerCase();
      // Brothers and sisters share a parent's phone number: the password tells them apart.
      const account = db.accounts.find(
        one =>
          [one.userName, one.email, one.phoneNumber].includes(name) &&
          one.password === body.password,
      );
      return account
        ? signedIn({ db, faults }, account)
        : refused('Tên đăng nhập hoặc mật khẩu không đúng');
    },
  },

  'POST api/account/refresh-token': {
    // The access token may have run out while the request was on its way.
    auth: 'optional',
    headers: ['authorization', 'refreshtoken'],
    body: {
      deviceToken: 'string?',
      deviceId: 'string?',
      deviceOS: 'string',
      applicationVersion: 'number',
    },
    handle: ({ body, db, headers, faults }) => {
      // readToken ignores expiry, so an access token that has run out still shows here which
      // sign-in it belongs to.
      const access = readToken(bearer(headers.authorization));
      const refresh = readToken(bearer(headers.refreshtoken));
      const account = db.accounts.find(one => one.userId === refresh?.userId);
      if (!account || access?.use !== 'access' || refresh?.use !== 'refresh') {
        throw new HttpError(401, 'Phiên đăng nhập không hợp lệ');
      }
      const session = db.sessions.get(refresh.session);
      // With no remembered session this is undefined, so after a restart a signed refresh token
      // that hasn't expired is enough to go on.
      const replaced = session && session.refreshId !== refresh.jti;
      // exp is in seconds and Date.now() in milliseconds. A token with exp 1000 counts as expired
      // from 1,000,000 ms on, that moment included.
      const expired = refresh.exp * 1000 <= Date.now();
      if (access.session !== refresh.session || replaced || session?.ended || expired) {
        throw new HttpError(401, 'Phiên đăng nhập đã hết hạn');
      }
      // The same session id goes in, so the refresh token just used no longer matches refreshId,
      // and sending it again ends in a 401.
      const tokens = issueTokens(db.sessions, account, faults.tokenLife, refresh.session);
      // Must be read again: issueTokens put a new object into the map, so a deviceId written to
      // the earlier one would be lost.
      const kept = db.sessions.get(refresh.session);
      if (kept && body.deviceId) kept.deviceId = body.deviceId;
      return { status: 200, message: '', ...tokens };
    },
  },

  'POST api/account/changepassword': {
    body: { oldPassword: 'string', newPassword: 'string', confirmPassword: 'string' },
    handle: ({ body, account }) => {
      if (body.oldPassword !== account.password) return refused('Mật khẩu cũ không đúng');
      if (!body.newPassword) return refused('Mật khẩu mới không được để trống');
      if (body.newPassword !== body.confirmPassword) {
        return refused('Mật khẩu xác nhận không khớp');
      }
      // No new tokens are needed, as the password is not among the claims.
      account.password = body.newPassword;
      return { status: 200, message: 'Đổi mật khẩu thành công' };
    },
  },

  'POST api/account/profile/update': {
    body: {
      Birthday: 'string?',
      DisplayName: 'string',
      DistrictId: 'id?',
      ProvinceId: 'id?',
      PhoneNumber: 'string?',
      Email: 'string?',
      SchoolId: 'id?',
    },
    handle: context => {
      const { account, body } = context;
      if (!body.DisplayName.trim()) throw new HttpError(400, 'Tên hiển thị không được để trống');
      // The whole profile is overwritten, not merged: an optional field left out of the body
      // resets to an empty text or -1.
      account.displayName = body.DisplayName;
      account.birthday = body.Birthday ?? '';
      account.provinceId = body.ProvinceId ?? -1;
      account.districtId = body.DistrictId ?? -1;
      account.schoolId = body.SchoolId ?? -1;
      account.phoneNumber = body.PhoneNumber ?? '';
      account.email = body.Email ?? '';
      return renewed(context);
    },
  },

  'POST api/account/profile/avatar': {
    body: { imageBase64: 'string', extFile: 'string' },
    handle: context => {
      const { account, body, db, origin } = context;
      // "data:image/png;base64,iVBO" gives the type "image/png" and the base64 text "iVBO".
      // Without a match both default to an empty text, which the next check turns into a 400.
      const [, type = '', base64 = ''] =
        /^data:(image\/[\w.+-]+);base64,(.+)$/s.exec(body.imageBase64) ?? [];
      if (!base64) throw new HttpError(400, 'Ảnh không đọc được');
      // The time in the key gives a later picture a new address, so a copy cached under the old
      // one isn't shown in its place.
      const key = `avatar/${account.userId}-${Date.now()}`;
      db.files.set(key, { bytes: Buffer.from(base64, 'base64'), type });
      account.avatar = `${origin}/storage/${key}`;
      return renewed(context);
    },
  },

  'PUT api/account/profile/grade': {
    query: ['gradeId'],
    handle: context => {
      const gradeId = context.query.get('gradeId') ?? '';
      if (!GRADE.test(gradeId)) return refused('Lớp không hợp lệ');
      context.account.gradeId = gradeId;
      return renewed(context);
    },
  },

  'POST api/account/active': {
    body: {
      deviceType: 'string',
      deviceId: 'string?',
      deviceVersion: 'string',
      appVersion: 'id',
      deviceToken: 'string?',
    },
    handle: context => {
      const session = sessionOf(context);
      // This ties the device to the sign-in, which sign-out-byid needs to find it. A request
      // without a deviceId leaves the known one in place.
      if (session && context.body.deviceId) session.deviceId = context.body.deviceId;
      return { status: 200, message: '' };
    },
  },

  'GET api/account/sign-out-byid': {
    query: ['deviceId'],
    handle: ({ db, account, query }) => {
      for (const session of db.sessions.values()) {
        if (session.userId === account.userId && session.deviceId === query.get('deviceId')) {
          // The entry is marked and not removed: refresh-token accepts a session it can't find, so
          // deleting it here would let the device renew its tokens.
          session.ended = true;
        }
      }
      return { status: 200, message: '' };
    },
  },

  'DELETE api/account/delete': {
    headers: ['app-version', 'device-id', 'device-token', 'device-type'],
    body: { passWord: 'string', userName: 'string' },
    handle: ({ body, account, db }) => {
      if (body.userName !== account.userName || body.passWord !== account.password) {
        return refused('Mật khẩu không đúng');
      }
      // The account is the very object that checkBearer found in this array, so indexOf finds it.
      // Tokens still in use then fail, because their userId leads to no account.
      db.accounts.splice(db.accounts.indexOf(account), 1);
      return { status: 200, message: '' };
    },
  },

  // The query key "phoneNumber" comes without a value; the number is in the body.
  'POST api/account/username/phoneNumber': {
    auth: false,
    query: ['phoneNumber'],
    body: { codeApp: 'string', phoneNumber: 'string' },
    // Everything but digits is dropped before comparing, so "0912 345 678" finds "0912345678".
    // Several accounts may share a number, hence a list, which is empty when none matches.
    handle: ({ body, db }) =>
      db.accounts
        .filter(one => one.phoneNumber === body.phoneNumber.replace(/\D/g, ''))
        .map(({ userName, displayName, avatar, syntaxSMS }) => ({
          userName,
          displayName,
          avatar,
          syntaxSMS,
        })),
  },

  // Any code signs in the grade-9 pupil, "moi" a new one; "sai" is refused.
  'GET api/sso/:provider/receive-code': {
    auth: false,
    query: ['code', 'state'],
    handle: ({ params, query, db, faults }) => {
      const code = query.get('code');
      if (!['google', 'apple'].includes(params.provider)) {
        throw new HttpError(404, `Không có cách đăng nhập "${params.provider}"`);
      }
      const account = db.accounts.find(one => one.userName === (code === 'moi' ? 'moi' : 'lop9'));
      // The account can be missing even for a good code, since the delete endpoint removes sample
      // accounts too.
      if (!code || code === 'sai' || !account) return refused('Mã đăng nhập không hợp lệ');
      return signedIn({ db, faults }, account);
    },
  },
});
