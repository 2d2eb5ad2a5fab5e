/*
 * Assembles the scripts of a mock exam page: the common one first, then the dots script only for
 * the `Dots` view.
 */
import { TypeView } from '@/shared/constants/playerEnums';
import { type Html, html, script } from '@/shared/pages/html';
import type { DataStandard } from '../contract/question';
import dots from '../generated/scripts/dots';
import mockExam from '../generated/scripts/mockExam';

export const getMockExamJs = ({ typeView }: DataStandard): Html =>
  html`${script(mockExam)}${typeView === TypeView.Dots && script(dots)}`;
