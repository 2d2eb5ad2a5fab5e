/*
 * Checks which stylesheets a page carries and in what order, and that the custom properties they
 * read have values. Each `<style>` block is turned back into a short label through a map keyed by
 * the sheet's full text, so a page can be compared with a list such as base, kids, 72, override.
 */
import * as device from '@/platform/device-info';
import { type TypeAnswer, TypeApp } from '@/shared/constants/playerEnums';
import paper from '@/shared/pages/generated/styles/paper';
import { style } from '@/shared/pages/html';
import templates from '../generated/styles/kids';
import { renderHtml } from '../renderHtml';
import { commonStyle, getAllStylesKids, getTemplate } from './kids';
import { getK12CorvaneStyle, getK12Style, getMainStyle, getOverideStyle } from './sheets';

const numbers = Array.from({ length: 100 }, (_, number) => number);
/**
 * A template without a look gives an empty text and drops out.
 */
const own = numbers.filter(number => getTemplate(number).text);
/**
 * An unlisted sheet comes out as `undefined` and fails the comparison.
 */
const sheets = new Map<string, string | number>([
  [getMainStyle().text, 'base'],
  [getK12Style(0).text, 'school'],
  [getK12CorvaneStyle(0).text, 'corvane'],
  [commonStyle().text, 'kids'],
  [style(paper).text, 'paper'],
  [getOverideStyle().text, 'override'],
  ...own.map((number): [string, number] => [getTemplate(number).text, number]),
]);
/**
 * The `s` flag lets a sheet span lines, and the lazy `.*?` ends it at the first closing tag. The
 * line break belongs to the match because the keys hold it too.
 */
const sheetsOf = (page: string) =>
  (page.match(/<style>.*?<\/style>\n/gs) ?? []).map(sheet => sheets.get(sheet));

/**
 * Takes `unknown` so that rows can pass what the types forbid, such as '5' or '72'.
 */
const pageOf = (typeAnswer: unknown, template: unknown, typeApp: TypeApp = TypeApp.Velmora) =>
  renderHtml({ typeAnswer: typeAnswer as TypeAnswer, template: template as number }, typeApp, {});

// The text '5' still counts as a kids' answer kind, but the text '72' names no template. Template
// 0 has a look, so a mere truth test on the number would lose it.
test.each([
  [0, undefined, TypeApp.Velmora, ['school']],
  [3, 65, TypeApp.Kids, ['school']],
  [1, undefined, TypeApp.Corvane, ['corvane']],
  [4, undefined, TypeApp.Corvane, ['kids', 'paper']],
  [4, 0, TypeApp.Kids, ['kids', 0]],
  ['5', 72, TypeApp.Velmora, ['kids', 72]],
  [5, '72', TypeApp.Kids, ['kids']],
  [5, 14, TypeApp.Kids, ['kids']],
  [6, 65, TypeApp.Kids, []],
  [7, 68, TypeApp.Velmora, []],
  [undefined, 68, TypeApp.Velmora, []],
])(
  'answer kind %j with template %j in %s carries %j',
  (typeAnswer, template, typeApp, expected) => {
    const page = pageOf(typeAnswer, template, typeApp);
    expect(sheetsOf(page)).toEqual(['base', ...expected, 'override']);
  },
);

test('each template’s look comes after the common one', () => {
  // Fails if a generated sheet is empty or its number lies outside 0 to 99.
  expect(own).toHaveLength(Object.keys(templates).length);
  expect(sheetsOf(getAllStylesKids().text)).toEqual(
    numbers.flatMap(number => (own.includes(number) ? ['kids', number] : ['kids'])),
  );
});

/** A misspelt custom property draws nothing, and nobody says so. */
test('every custom property that a page reads is given', () => {
  // `undefined` stands for a page of answer kind 0, the numbers for kind 4. Only `var(--x)` is
  // looked for: one with a fallback needs no value.
  const missing = [undefined, ...own].flatMap(template => {
    const page = pageOf(template === undefined ? 0 : 4, template);
    const read = [...page.matchAll(/var\((--[\w-]+)\)/g)].map(([, name]) => name);
    return read.filter(name => !page.includes(`${name}:`)).map(name => [template, name]);
  });
  expect(missing).toEqual([]);
});

test.each([24, 32, 33, 69])('template %i is larger on an iPad', template => {
  const phone = getTemplate(template).text;
  // `getTemplate` reads `isPad` at each call, so the phone's text has to be taken before this.
  const onIpad = jest.replaceProperty(device, 'isPad', true);
  const [, sizes = ''] = /:root{(.*?)}/.exec(getTemplate(template).text) ?? [];
  // Restored before the checks, so a failing one can't leave later tests on an iPad.
  onIpad.restore();
  const names = sizes.split(';').map(size => size.split(':')[0]);
  // A size works only if the sheet reads it with a fallback, as in `var(--tile-width,`. With no
  // `:root` block the one name is empty and the check fails.
  expect(names.filter(name => !phone.includes(`var(${name},`))).toEqual([]);
  expect(phone).not.toContain(sizes);
});
