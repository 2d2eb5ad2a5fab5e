import { NETWORK_ERROR } from '../http/transports';
import type { World } from './standIn';

/** The pupil's token goes into the first record by itself. */
type Given<Args> = {
  readonly [Place in keyof Args]: Args[Place] extends { token: string }
    ? Omit<Args[Place], 'token'> & { token?: string }
    : Args[Place];
};

/** One server call as the server must see it. */
interface Expected<Args extends unknown[]> {
  /** "PUT main/api/…": method, service, path and query; "?time=now" stands for the current time. */
  sends: string;
  /** What the function is given; a function when it needs the running server. */
  given?: Given<Args> | ((world: World) => Given<Args>);
  /** The JSON body; without it none may be sent. */
  body?: unknown;
  /** false: no token may go out. */
  bearer?: false;
  /** What the caller gets when there is no connection; without it the call must reject. */
  offline?: unknown;
  /** What the reply holds, where a screen's road depends on it. */
  reply?: unknown;
}

/** A row for each function of the module; what else it exports has none. */
export type Endpoints<Module extends object> = {
  [Name in keyof Module as Module[Name] extends (...args: never) => Promise<unknown>
    ? Name
    : never]: Module[Name] extends (...args: infer Args) => unknown ? Expected<Args> : never;
};

/** The table's type has matched names and arguments; here all functions are alike. */
type AnyRow = Expected<unknown[]>;
type AnyModule = Record<string, (...args: unknown[]) => Promise<unknown>>;

/**
 * Calls every function of an API module against the stand-in, which refuses a wrong method, path,
 * header or body by itself. The table can't leave a function out: its type lists them all.
 */
export const describeEndpoints = <Module extends object>(
  name: string,
  module: Module,
  world: World,
  table: Endpoints<Module>,
) =>
  describe(name, () => {
    const rows = Object.entries<AnyRow>(table);
    const api = module as AnyModule;
    const argumentsOf = ({ given = [{}] }: AnyRow) => {
      const args = typeof given === 'function' ? given(world) : given;
      const [first, ...others] = args;
      const isRecord = first && typeof first === 'object' && !Array.isArray(first);
      return isRecord ? [{ token: world.token, ...first }, ...others] : args;
    };

    test.each(rows)('%s', async (functionName, expected) => {
      const reply = await api[functionName]?.(...argumentsOf(expected));

      const [request, ...others] = world.server.log.requests;
      if (!request) throw new Error('Nothing was sent');
      const query = decodeURIComponent(request.query).replace(/time=\d{13}$/, 'time=now');
      expect({
        sends: `${request.method} ${decodeURIComponent(request.path).slice(1)}${query}`,
        body: request.body,
        authorization: request.headers.authorization,
        problem: request.problem,
        status: request.status,
        others,
      }).toEqual({
        sends: expected.sends,
        body: expected.body,
        authorization: expected.bearer === false ? undefined : `Bearer ${world.token}`,
        problem: undefined,
        status: 200,
        others: [],
      });
      if ('reply' in expected) expect(reply).toMatchObject(expected.reply as object);
    });

    // The way there is the same for all: they fail together, without a server.
    test('without a connection', async () => {
      const sent = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('offline'));
      const outcomes = rows.map(async ([functionName, expected]) => [
        functionName,
        await api[functionName]?.(...argumentsOf(expected)).then(
          reply => ({ reply }),
          error => ({ error }),
        ),
      ]);
      const wanted = rows.map(([functionName, expected]) => [
        functionName,
        'offline' in expected ? { reply: expected.offline } : { error: new Error(NETWORK_ERROR) },
      ]);
      const heard = await Promise.all(outcomes);
      sent.mockRestore();
      expect(Object.fromEntries(heard)).toEqual(Object.fromEntries(wanted));
    });
  });
