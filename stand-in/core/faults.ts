export interface Fault {
  /** Full path with its service, "*" for any text: "/oauth/api/account/*". */
  path: string;
  method?: string;
  /** Only the next n matching requests; without it until removed. */
  count?: number;
  /** Wait this many ms before the request is handled. */
  delay?: number;
  /** Answer with this status; the request is not handled. */
  status?: number;
  /** Cut the connection: before the request is handled, or after (the server has it, the app never hears). */
  drop?: 'request' | 'reply';
  /** Handle the request but send a broken half of the JSON answer. */
  malformed?: boolean;
  /** The server clock is this many ms ahead for these requests. */
  clockOffset?: number;
}

const DAY = 86_400;

const kinds: Record<keyof Fault, (value: unknown) => boolean> = {
  path: value => typeof value === 'string' && value.startsWith('/'),
  method: value => typeof value === 'string',
  count: value => Number.isInteger(value) && Number(value) > 0,
  delay: value => Number(value) >= 0,
  status: value => Number.isInteger(value) && Number(value) >= 200 && Number(value) <= 599,
  drop: value => value === 'request' || value === 'reply',
  malformed: value => typeof value === 'boolean',
  clockOffset: value => typeof value === 'number',
};

const matches = (fault: Fault, method: string, path: string) => {
  if (fault.method && fault.method !== method) return false;
  const pattern = fault.path
    .split('*')
    .map(part => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'))
    .join('.*');
  return new RegExp(`^${pattern}$`).test(path);
};

export class Faults {
  list: Fault[] = [];
  /** Seconds that a new access token lives. */
  tokenLife = 7 * DAY;

  add(fault: Fault): void {
    for (const [key, value] of Object.entries(fault)) {
      if (!Object.hasOwn(kinds, key)) throw new Error(`Unknown fault field "${key}"`);
      if (!kinds[key as keyof Fault](value)) {
        throw new Error(`Fault field "${key}" can't be ${JSON.stringify(value)}`);
      }
    }
    if (!fault.path) throw new Error('A fault needs a path such as "/oauth/api/account/*"');
    this.list.push({ ...fault });
  }

  clear(): void {
    this.list = [];
    this.tokenLife = 7 * DAY;
  }

  /** All faults for this request in one; counts them down. */
  take(method: string, path: string): Partial<Fault> {
    const found = this.list.filter(fault => matches(fault, method, path));
    for (const fault of found) if (fault.count !== undefined) fault.count -= 1;
    this.list = this.list.filter(fault => fault.count !== 0);
    return Object.assign({}, ...found);
  }
}
