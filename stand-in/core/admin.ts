/*
 * Runs the control requests that read or clear the log, set faults and reset the state. It works
 * directly on the objects passed in, so a change counts for the requests that follow.
 */
import type { Fault, Faults } from './faults.ts';
import type { RequestLog } from './log.ts';
import { HttpError, json, type Reply } from './reply.ts';

interface Parts {
  log: RequestLog;
  faults: Faults;
  reset: () => void;
}

/** "/__stand-in/…": what browser tests and people use to look in and to switch faults. */
export function administer(
  method: string,
  url: URL,
  body: unknown,
  { log, faults, reset }: Parts,
): Reply {
  switch (`${method} ${url.pathname.replace('/__stand-in/', '')}`) {
    case 'GET log': {
      const { searchParams: query } = url;
      return json(log.to(query.get('path') ?? '', query.get('method') ?? undefined));
    }
    case 'DELETE log':
      log.clear();
      return json({});
    case 'GET faults':
      return json({ tokenLife: faults.tokenLife, list: faults.list });
    case 'POST faults': {
      const { tokenLife, ...fault } = (body ?? {}) as Partial<Fault> & { tokenLife?: number };
      try {
        if (tokenLife !== undefined) {
          if (typeof tokenLife !== 'number') throw new Error('"tokenLife" is a number of seconds');
          faults.tokenLife = tokenLife;
        }
        // A body with just tokenLife adds no fault; without this check, add would refuse it for
        // having no path.
        if (Object.keys(fault).length > 0) faults.add(fault as Fault);
      } catch (error) {
        // Faults.add throws plain errors, which become a 400 with their message here.
        throw new HttpError(400, (error as Error).message);
      }
      return json({ tokenLife: faults.tokenLife, list: faults.list });
    }
    case 'DELETE faults':
      faults.clear();
      return json({});
    case 'POST reset':
      reset();
      return json({});
    default:
      throw new HttpError(404, 'See docs/stand-in.md for what "/__stand-in/" offers');
  }
}
