// A reader of codes sees what a phone's would: the drawn squares, with the logo's place covered.
import { readFileSync } from 'node:fs';
import { render, screen } from '@testing-library/react-native';
import sharp from 'sharp';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { QrCode } from './QrCode';

beforeAll(() => {
  const wasm = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });
});

const drawnPath = () =>
  screen.container.queryAll(({ type }) => type === 'RNSVGPath')[0]?.props.d as string;

const read = async (path: string, cover: number) => {
  const side = Math.max(
    ...Array.from(path.matchAll(/M(\d+) \d+h(\d+)/g), ([, x, w]) => Number(x) + Number(w)),
  );
  const logo = side * cover;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="-2 -2 ${side + 4} ${side + 4}"><rect x="-2" y="-2" width="100%" height="100%" fill="#fff"/><path d="${path}"/><rect x="${(side - logo) / 2}" y="${(side - logo) / 2}" width="${logo}" height="${logo}" fill="#fff"/></svg>`;
  const { data, info } = await sharp(Buffer.from(svg))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const picture = {
    data: new Uint8ClampedArray(data),
    width: info.width,
    height: info.height,
    colorSpace: 'srgb',
  } as ImageData;
  return (await readBarcodes(picture)).map(({ text }) => text);
};

const cipher = 'U2FsdGVkX199ZkdPP+gPfTZMHUKm7N/ENvxopJOp7xs=';

test.each([
  [undefined, false, 'NA'],
  ['L1.23ế7', false, 'L1.23ế7'],
  [cipher.repeat(12), false, cipher.repeat(12)],
  [`L1.${'0123'.repeat(30)}`, true, `L1.${'0123'.repeat(30)}`],
])('%s, with a logo: %s', async (value, hasLogo, text) => {
  await render(<QrCode value={value} hasLogo={hasLogo} />);
  expect(await read(drawnPath(), hasLogo ? 0.22 : 0)).toEqual([text]);
});

test('the squares stay dark in the colours of the dark mode', async () => {
  await render(<QrCode color="#ffffff" backgroundColor="#192934" />);
  const fillOf = (name: string) =>
    screen.container.queryAll(({ type }) => type === name)[0]?.props.fill.payload >>> 0;
  expect([fillOf('RNSVGPath'), fillOf('RNSVGRect')]).toEqual([0xff192934, 0xffffffff]);
});
