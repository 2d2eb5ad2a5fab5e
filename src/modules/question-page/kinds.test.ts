import { ScriptedTemplate, TypeApp, TypeView } from '@/shared/constants/playerEnums';
import { isK12, isKids, isKidsByGradde, renderHtml } from '.';
import sheets from './generated/styles/kids';
import { samples } from './samples';

const token = (claims: object) => `e30.${btoa(JSON.stringify(claims))}.x`;

test.each([
  [{ GradeId: 'C5' }, true],
  [{ gradeId: 'C6', GradeId: 'C1' }, false],
  [{ GradeId: 'c12' }, false],
  [{}, false],
])('a pupil with %j counts as a kid: %s', (claims, expected) => {
  expect(isKidsByGradde(token(claims))).toBe(expected);
});

test('an absent answer kind is neither the school’s nor the kids’', () => {
  expect([undefined, null].map(isK12)).toEqual([false, false]);
  expect([3, 4, 6, '4'].map(isKids)).toEqual([false, true, false, true]);
  expect(isKidsByGradde('no token')).toBe(false);
});

test('a field that the server sent as null is absent from the page', () => {
  const record = { stepId: 7, typeAnswer: 0, typeView: null, options: null };
  const page = renderHtml(record as never, TypeApp.Velmora, {});
  expect(page).toContain('velmora typeview-undefined template-undefined"');
});

test('each template with a script has a stylesheet, by which the browser tests find it', () => {
  const expected = Object.values(ScriptedTemplate).map(template => `template${template}`);
  expect(expected.filter(name => !(name in sheets))).toEqual([]);
});

test('samples/ shows each kind and each template', () => {
  const missing = new Set([
    ...Object.keys(sheets),
    ...Object.values(ScriptedTemplate).map(template => `template${template}`),
    ...Object.values(TypeView).map(view => `typeView ${view}`),
  ]);
  for (const { question } of Object.values(samples)) {
    missing.delete(`template${question.template}`);
    missing.delete(`typeView ${question.typeView}`);
  }
  expect([...missing]).toEqual([]);
});
