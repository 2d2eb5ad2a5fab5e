import { getIconSubject, getSubjectCardImage } from './icons';

test.each([
  ['DIALITHCS', 'DIALY'],
  ['TIENGANHVAO10', 'ANH'],
  ['TINHOCTHPT', 'TINHOC'],
  ['DIALYTHCS', ''],
  ['toan', ''],
  ['', ''],
  [undefined, ''],
])('the card of “%s” shows the subject “%s”', (code, subject) => {
  expect(getSubjectCardImage(code)).toBe(getIconSubject(subject));
});
