import type { World } from './standIn';

/** One server call as the server must see it. */
interface Expected<Args extends unknown[]> {
  /** "PUT main/api/…": method, service, path and query; "?time=now" stands for the current time. */
  sends: string;
  /** What the function is given; a function when it needs the running server. */
  given?: Readonly<Args> | ((world: World) => Readonly<Args>);
  /** The JSON body; without it none may be sent. */
  body?: unknown;
  /** false: no token may go out. */
  bearer?: false;
  /** What the caller gets when there is no connection; without it the call must reject. */
  offline?: unknown;
  /** What the reply holds, where a screen's road depends on it. */
  reply?: unknown;
}

// biome-ignore lint/suspicious/noExplicitAny: functions of every kind.
type Api = Record<string, any>;
type FunctionNames<Module extends Api> = {
  // biome-ignore lint/suspicious/noExplicitAny: functions of every kind.
  [Name in keyof Module]: Module[Name] extends (...args: any[]) => Promise<unknown> ? Name : never;
}[keyof Module];

export type Endpoints<Module extends Api> = {
  [Name in FunctionNames<Module>]: Expected<Parameters<Module[Name]>>;
};

/**
 * Calls every function of an API module against the stand-in, which refuses a wrong method, path,
 * header or body by itself. The table can't leave a function out: its type lists them all.
 */
export const describeEndpoints = <Module extends Api>(
  name: string,
  api: Module,
  world: World,
  table: Endpoints<Module>,
) =>
  describe(name, () => {
    const rows = Object.entries(table) as [string, Expected<unknown[]>][];
    const argumentsOf = ({ given = [{}] }: Expected<unknown[]>) => {
      const args = typeof given === 'function' ? given(world) : given;
      const [first, ...others] = args;
      const isRecord = first && typeof first === 'object' && !Array.isArray(first);
      return isRecord ? [{ token: world.token, ...first }, ...others] : args;
    };

    test.each(rows)('%s', async (functionName, expected) => {
      const reply = await api[functionName](...argumentsOf(expected));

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

    test.each(rows)('%s without a connection', async (functionName, expected) => {
      const args = argumentsOf(expected);
      world.server.faults.add({ path: '/*', drop: 'request' });
      const outcome = api[functionName](...args);
      if ('offline' in expected) expect(await outcome).toEqual(expected.offline);
      else await expect(outcome).rejects.toThrow('Network request failed');
    });
  });
