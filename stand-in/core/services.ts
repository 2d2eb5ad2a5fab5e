/** Every service the app calls, each under its own path on the one address. */
export const servicePaths = {
  main: '/main/',
  oauth: '/oauth/',
  school: '/school/',
  qel: '/qel/',
  web: '/web/',
  // Callers append "/config/…" or an id straight away, so this one has no slash of its own.
  mockExam: '/mock-exam',
  forum: '/forum/',
  storage: '/storage/',
  time: '/time/',
  collector: '/collector/',
  deepLink: '/deep-link/',
  qr: '/qr/',
  signOn: '/sign-on/',
  store: '/store/',
  frames: '/frames/',
} as const;

export type ServiceName = keyof typeof servicePaths;

/** Which service a path belongs to, and the rest of the path without a leading slash. */
export function findService(pathname: string): { service: ServiceName; rest: string } | undefined {
  for (const [service, prefix] of Object.entries(servicePaths)) {
    if (pathname.startsWith(prefix)) {
      return {
        service: service as ServiceName,
        rest: pathname.slice(prefix.length).replace(/^\/+/, ''),
      };
    }
  }
  return undefined;
}
