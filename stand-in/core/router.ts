/*
 * Compiles the endpoint table once into regular expressions, then answers each lookup by service,
 * method and path. A hit gives the route with its decoded parameters. Otherwise the caller gets
 * the methods of the paths that do fit, and an empty list means that no path fits.
 */
import type { Route } from './routes.ts';
import type { ServiceName } from './services.ts';

interface Compiled {
  route: Route;
  pattern: RegExp;
  names: string[];
  /** Fixed paths win over ":name", and those over "*rest". */
  rank: number;
}

function compile(route: Route): Compiled {
  const names: string[] = [];
  const parts = route.path.split('/').map(part => {
    if (!/^[:*]/.test(part)) return part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
    names.push(part.slice(1));
    return part.startsWith(':') ? '([^/]+)' : '(.+)';
  });
  const rank = names.length + (route.path.includes('*') ? 100 : 0);
  return { route, pattern: new RegExp(`^${parts.join('/')}$`), names, rank };
}

export type Match =
  { route: Route; params: Record<string, string> } | { route?: undefined; methods: string[] };

export function createRouter(all: Route[]) {
  const seen = new Set<string>();
  for (const { service, method, path } of all) {
    // Names are dropped, so "a/:id" and "a/:name" share the key "a/:" and clash at start-up.
    const key = `${method} ${service}/${path.replace(/([:*])\w+/g, '$1')}`;
    if (seen.has(key)) throw new Error(`Two endpoints answer ${method} ${service}/${path}`);
    seen.add(key);
  }
  const compiled = all.map(compile).sort((a, b) => a.rank - b.rank);

  return (service: ServiceName, method: string, path: string): Match => {
    const fitting = compiled.filter(
      ({ route, pattern }) => route.service === service && pattern.test(path),
    );
    // The first hit is the most specific one, since the list is sorted by rank.
    const found = fitting.find(({ route }) => route.method === method);
    if (!found) return { methods: fitting.map(({ route }) => route.method) };
    const values = found.pattern.exec(path)?.slice(1) ?? [];
    const params = Object.fromEntries(
      found.names.map((name, index) => [name, decodeURIComponent(values[index] ?? '')]),
    );
    return { route: found.route, params };
  };
}
