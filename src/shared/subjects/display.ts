import type { ImageSourcePropType } from 'react-native';
import { AppConst } from '@/shared/constants/appConst';
import { appColors } from '@/shared/theme/colors';

type Display = { name?: string; color?: string; header?: ImageSourcePropType | null };

const english = require('@/asserts/images/bg_AnhTHPT3.png');
const maths = require('@/asserts/images/bg_Toan.png');
const physics = require('@/asserts/images/bg_VatLy.png');
const chemistry = require('@/asserts/images/bg_Hoa.png');
const history = require('@/asserts/images/bg_LichSu.png');
const geography = require('@/asserts/images/bg_DiaLi.png');
const civics = require('@/asserts/images/bg_GDCD.png');
const standard = require('@/asserts/images/bg_Anh.png');

const { bgMath, bgPhy, bgChem, bgBio, bgLite, bgHis, bgGeo, bgEng, bgEdu } = appColors;

/**
 * By code. What a row leaves out is the standard; a header of null has no picture, only the
 * subject's colour.
 */
const SUBJECTS: Record<string, Display> = {
  [AppConst.mathID]: { name: 'Toán', color: bgMath, header: maths },
  [AppConst.mathThpt]: { name: 'Toán' },
  [AppConst.mathVao10ID]: { color: bgMath, header: maths },
  [AppConst.mathThID]: { color: bgMath, header: maths },
  [AppConst.mathPX]: { color: bgMath, header: maths },
  [AppConst.mathThcs]: { header: require('@/asserts/icon/icon_ComStepToan.png') },
  [AppConst.phyID]: { name: 'Vật lí', color: bgPhy, header: physics },
  [AppConst.phyTHCSID]: { color: bgPhy, header: physics },
  [AppConst.chemID]: { name: 'Hóa Học', color: bgChem, header: chemistry },
  [AppConst.chemThID]: { color: bgChem, header: chemistry },
  [AppConst.bioID]: {
    name: 'Sinh Học',
    color: bgBio,
    header: require('@/asserts/images/bg_Sinh.png'),
  },
  [AppConst.literID]: { name: 'Ngữ Văn', color: bgLite, header: null },
  [AppConst.literIDTHCS]: { name: 'Ngữ Văn THCS', color: bgLite, header: null },
  [AppConst.hisID]: {
    name: 'Lịch sử',
    color: bgHis,
    header: require('@/asserts/icon/icon_ComSteplich_su.png'),
  },
  [AppConst.hisTHID]: { color: bgHis, header: history },
  [AppConst.kHXHTHCS]: { header: history },
  [AppConst.geoID]: { name: 'Địa lí', color: bgGeo, header: geography },
  [AppConst.geoTHID]: { color: bgGeo, header: geography },
  [AppConst.engID]: { name: 'Tiếng Anh', color: bgEng, header: english },
  // Under this code the lists show English in the colour of literature.
  [AppConst.engID2]: { name: 'Tiếng Anh', color: bgLite },
  [AppConst.engTHPTID]: { name: 'Tiếng Anh THPT', color: appColors.bgEngTHPT, header: english },
  [AppConst.engTHPT2]: { color: appColors.bgEngTHPT2, header: english },
  [AppConst.engTHPT3]: { color: bgEng, header: english },
  [AppConst.engGRM]: { name: 'Ngữ Pháp Tiếng Anh', color: bgEng, header: english },
  [AppConst.engTHCS]: { name: 'Tiếng Anh THCS', color: bgEng, header: english },
  [AppConst.gdcdID]: { name: 'Giáo Dục Công Dân', color: bgEdu, header: civics },
  [AppConst.gdcdTHID]: { color: bgEdu, header: civics },
  [AppConst.tinhocID]: { color: appColors.bgTinHoc, header: null },
};

type Code = string | null | undefined;

const find = (code: Code): Display => SUBJECTS[code ?? ''] ?? {};

export const getDisplaySubject = (code: Code): string => find(code).name ?? 'Học';

export const getBackroundSubject = (code: Code): string => find(code).color ?? '#2C9F99';

/** The picture behind a subject's header. Three subjects have none: their colour shows. */
export const getBackroundImageSubject = (code: Code): ImageSourcePropType | undefined => {
  const { header = standard } = find(code);
  return header ?? undefined;
};

/** Whether the subject's pages typeset formulas. Public, unused here. */
export const isSubjectMathJax = (code: Code): boolean =>
  code === AppConst.mathID || code === AppConst.phyID || code === AppConst.chemID;
