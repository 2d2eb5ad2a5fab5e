import type { ImageSourcePropType } from 'react-native';

/** The first row with a word that the code contains decides: several codes contain two. */
const ICONS: [words: string[], icon: ImageSourcePropType][] = [
  [['TOAN', 'NUMBROOK', 'PELRIX'], require('@/asserts/images/Mock/math.png')],
  [['VATLI', 'VATLY'], require('@/asserts/images/Mock/VatLy.png')],
  [['HOA'], require('@/asserts/images/Mock/HoaHoc.png')],
  [['SINH'], require('@/asserts/images/Mock/Sinh.png')],
  [['TIENGVIET', 'NGUVAN'], require('@/asserts/images/Mock/NguVan.png')],
  [['LICHSU'], require('@/asserts/images/Mock/LichSu.png')],
  [['DIALY', 'DIALI'], require('@/asserts/images/Mock/DiaLy.png')],
  [['ANH'], require('@/asserts/images/Mock/english.png')],
  [['GDCD', 'GDDP'], require('@/asserts/images/Mock/GDCD.png')],
  [['TINHOC'], require('@/asserts/images/Mock/TinHoc.png')],
  [['CONGNGHE'], require('@/asserts/icon/subjects/icon_technologi.png')],
  [['KHTN'], require('@/asserts/icon/subjects/icon_KHTN.png')],
  [['KHXH'], require('@/asserts/icon/subjects/icon_KHXH.png')],
];

const standard: ImageSourcePropType = require('@/asserts/icon/icon_mission_new.png');

export const getIconSubject = (code?: string | null): ImageSourcePropType => {
  const upper = (code ?? '').toUpperCase();
  return ICONS.find(([words]) => words.some(word => upper.includes(word)))?.[1] ?? standard;
};

/** Codes that have a card of their own. Compared as they stand: "DIALYTHCS" is none of them. */
const CARDS = new Set([
  'TOAN',
  'TOANTHCS',
  'TOANVAO10',
  'VATLY',
  'TIENGANHTHPT3',
  'ANHTHPT2',
  'ANH',
  'TIENGANHVAO10',
  'DIALY',
  'DIALITHCS',
  'HOAHOC',
  'HOAHOCTHCS',
  'SINH',
  'SINHTHCS',
  'GDCD',
  'GDCDTHCS',
  'LICHSU',
  'LICHSUTHCS',
  'NGUVAN',
  'TINHOCTHPT',
]);

/** The picture on cards of lectures, missions and school exams. */
export const getSubjectCardImage = (code?: string | null): ImageSourcePropType =>
  code && CARDS.has(code) ? getIconSubject(code) : standard;
