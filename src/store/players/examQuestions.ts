const MATERIAL_GROUP = 1;

/** An entry of a school exam's question file: one question, or several about one passage. */
export type ExamQuestionEntry<Question extends object> = {
  typeData?: number;
  indexSection?: number;
  dataStandard?: Question;
  dataMaterial?: {
    data: Question[];
    contentHtml?: string;
    codeVideo?: string;
    codeYoutube?: string;
  };
};

export type ExamQuestion<Question extends object> = Question & {
  dataMix?: { codeYoutube?: string; contentHtml?: string; codeVideo?: string };
  indexSection?: number;
  sectionName?: string;
};

const questionsOf = <Question extends object>(
  entry: ExamQuestionEntry<Question>,
): ExamQuestion<Question>[] => {
  if (entry.typeData !== MATERIAL_GROUP) return [{ ...(entry.dataStandard as Question) }];
  if (!entry.dataMaterial) throw new TypeError('A group without its questions');
  const { data, contentHtml, codeVideo, codeYoutube } = entry.dataMaterial;
  // The exam files name the two videos the other way round than the question page does.
  const dataMix = { codeYoutube: codeVideo, contentHtml, codeVideo: codeYoutube };
  return data.map(question => ({ ...question, dataMix }));
};

/** An exam's questions in the order in which they are shown; none when the file is malformed. */
export const mapQuestionToDataStand = <Question extends object>(
  entries: readonly ExamQuestionEntry<Question>[],
  sectionNames?: Readonly<Record<number, string>> | null,
): ExamQuestion<Question>[] => {
  try {
    return entries.flatMap(entry => {
      const { indexSection } = entry;
      const section = indexSection && {
        indexSection,
        sectionName: sectionNames?.[indexSection],
      };
      return questionsOf(entry).map(question => ({ ...question, ...(section || {}) }));
    });
  } catch {
    return [];
  }
};
