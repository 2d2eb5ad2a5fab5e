import { TypeData } from './question';

/** An entry of a homework: one question, or several with a passage, a recording or a film. */
export interface HomeworkEntry<Question extends object> {
  typeData?: number;
  dataStandard?: Question | null;
  dataMaterial?: {
    data?: Question[] | null;
    codeYoutube?: string;
    contentHtml?: string;
    codeVideo?: string;
    urlMedia?: string;
  } | null;
}

/** Unlike in tests, what the questions share stands beside them. */
export const homeworkQuestions = <Question extends object>(
  entries: readonly (HomeworkEntry<Question> | null)[],
): Question[] =>
  entries.flatMap(entry => {
    if (entry?.typeData !== TypeData.Group) return entry?.dataStandard ?? [];
    const { data, codeYoutube, contentHtml, codeVideo, urlMedia } = entry.dataMaterial ?? {};
    const dataMix = { codeYoutube, contentHtml, codeVideo, urlMedia };
    return (data ?? []).map(question => ({ ...question, dataMix }));
  });
