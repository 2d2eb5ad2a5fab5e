/** Work that the sample pupils have done before: each state has something to look at. */
import { type HandedIn, type Part, practiceOf, sectionOf } from './material.ts';

const ESSAY =
  'The library lent more and more books. In 2021 there were 120 books and in 2024 there were 260.\n\nOnly in 2023 the number falls, because the library was closed for some weeks. I think that pupils read more when they have a quiet room.';

/** Two of three answers are right. */
const answersTo = (parts: Part[]): HandedIn['answers'] =>
  parts.flatMap(({ dataMaterial, dataStandard }) =>
    dataStandard
      ? [{ stepId: dataStandard.stepId, dataOptionText: [ESSAY] }]
      : (dataMaterial?.data ?? []).map(({ stepId, indexStart, answerFreeText = [] }) => ({
          stepId,
          dataOptionText: answerFreeText.map((text, gap) =>
            (indexStart + gap) % 3 < 2 ? text : '',
          ),
        })),
  );

const nothing: HandedIn = { answers: [] };
const isMarkedByTeacher = true;

/** The second practice of each list is begun, the third handed in. */
function practice(id: string): Partial<HandedIn> | undefined {
  if (/^LT-\d-2$/.test(id)) return {};
  if (!/^LT-\d-3$/.test(id)) return undefined;
  return { answers: answersTo(practiceOf(id, nothing)), isMarkedByTeacher };
}

/** The second test of "Starter" is done, of the third its listening. */
function section(id: string): Partial<HandedIn> | undefined {
  const [, test, type] = /^starter-([23])\.([123])$/.exec(id) ?? [];
  if (!test || (test === '3' && type === '3')) return undefined;
  if (test === '3' && type === '2') return {};
  return { answers: answersTo(sectionOf(Number(type), id, nothing)), isMarkedByTeacher };
}

export const sampleWork = (id: string): Partial<HandedIn> | undefined =>
  practice(id) ?? section(id);
