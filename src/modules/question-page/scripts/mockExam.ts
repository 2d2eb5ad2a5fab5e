import { type Html, html, script } from '@/shared/pages/html';
import type { DataStandard } from '../contract/question';
import dots from '../generated/scripts/dots';
import mockExam from '../generated/scripts/mockExam';

const DOTS = 6;

export const getMockExamJs = ({ typeView }: DataStandard): Html =>
  html`${script(mockExam)}${typeView === DOTS && script(dots)}`;
