import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { colors, type Drawing, svg } from './draw.ts';

// Marks that no icon set can give: our own, and those that sign-in buttons must carry.

export const google = svg(
  24,
  24,
  `<path fill="#4285F4" d="M22.56 12.25c0-.78-.07-1.53-.2-2.25H12v4.26h5.92a5.06 5.06 0 0 1-2.2 3.32v2.77h3.57c2.08-1.92 3.27-4.74 3.27-8.1Z"/>
  <path fill="#34A853" d="M12 23c2.97 0 5.46-.98 7.28-2.66l-3.57-2.77c-.98.66-2.23 1.06-3.71 1.06-2.86 0-5.29-1.93-6.16-4.53H2.18v2.84A11 11 0 0 0 12 23Z"/>
  <path fill="#FBBC05" d="M5.84 14.09a6.6 6.6 0 0 1 0-4.18V7.07H2.18a11 11 0 0 0 0 9.86l3.66-2.84Z"/>
  <path fill="#EA4335" d="M12 5.38c1.62 0 3.06.56 4.21 1.64l3.15-3.15A11 11 0 0 0 2.18 7.07l3.66 2.84C6.71 7.31 9.14 5.38 12 5.38Z"/>`,
);

export const microsoft = svg(
  21,
  21,
  `<path fill="#F25022" d="M0 0h10v10H0z"/><path fill="#7FBA00" d="M11 0h10v10H11z"/>
  <path fill="#00A4EF" d="M0 11h10v10H0z"/><path fill="#FFB900" d="M11 11h10v10H11z"/>`,
);

const load = createRequire(import.meta.url);

/** Apple allows its own outline only. */
export const apple = svg(
  384,
  512,
  readFileSync(load.resolve('@fortawesome/fontawesome-free/svgs/brands/apple.svg'), 'utf8').match(
    /<path.*\/>/,
  )?.[0] ?? '',
);

/** The two leaves of the app's own mark: a book that opens to a V. */
export function leaves(left = colors.blue, right = '#F59A32', vein = colors.white): Drawing {
  const stroke = `fill="none" stroke="${vein}" stroke-opacity=".6" stroke-width="11" stroke-linecap="round"`;
  return svg(
    396,
    384,
    `<g transform="translate(-58 -74)">
    <path fill="${left}" d="M256 458C130 408 52 276 60 74c126 24 196 152 196 384Z"/>
    <path ${stroke} d="M100 140c64 70 108 150 132 232"/>
    <path fill="${right}" d="M256 458c126-50 204-182 196-384-126 24-196 152-196 384Z"/>
    <path ${stroke} d="M412 140c-64 70-108 150-132 232"/></g>`,
  );
}
