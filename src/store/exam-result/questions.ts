import { TypeData } from '../players/question';
import { asList } from '../request/slice';
import type { ExamResultFile, ExamResultQuestion } from './types';

/** The questions in their order; those of a group share its passage. */
export const resultQuestions = (file: ExamResultFile | null | undefined): ExamResultQuestion[] =>
  asList(file?.data).flatMap(({ typeData, indexSection, dataStandard, dataMaterial }) => {
    if (typeData === TypeData.Single) return dataStandard ? { ...dataStandard, indexSection } : [];
    if (typeData !== TypeData.Group) return [];
    const { contentHtml = '', codeVideo = '', urlMedia = '' } = dataMaterial ?? {};
    const dataMix = { contentHtml, codeVideo, urlMedia };
    return asList(dataMaterial?.data).map(question => ({ ...question, indexSection, dataMix }));
  });
