/** Work that the sample pupils have done before: each state has something to look at. */
import { type HandedIn, type Part, practiceOf, sectionOf } from './material.ts';

const ESSAYS = [
  'The library lent more and more books. In 2021 there were 120 books and in 2024 there were 260.\n\nOnly in 2023 the number falls, because the library was closed for some weeks. I think that pupils read more when they have a quiet room.',
  'I like to study alone, because it is quiet and I can read a page again.\n\nMy friends say that a group is better. When one of us doesn’t understand a lesson, another explains it. In my opinion both ways are good: first alone, then together.',
];

/** Two of three answers are right. The others belong to another gap, or are missing. */
const answersTo = (parts: Part[]): HandedIn['answers'] =>
  parts.flatMap(({ dataMaterial, dataStandard }, place) =>
    dataStandard
      ? [{ stepId: dataStandard.stepId, dataOptionText: [ESSAYS[place] ?? ''] }]
      : (dataMaterial?.data ?? []).map(({ stepId, indexStart, answerFreeText = [] }) => ({
          stepId,
          dataOptionText: answerFreeText.map((text, gap) =>
            (indexStart + gap) % 3 < 2 ? text : (answerFreeText[gap - 1] ?? ''),
          ),
        })),
  );

const nothing: HandedIn = { answers: [] };
const isMarkedByTeacher = true;

/** The second practice of each list is begun, the third handed in. */
function practice(id: string): Partial<HandedIn> | undefined {
  if (/^LT-\d-2$/.test(id)) return {};
  if (!/^LT-\d-3$/.test(id)) return undefined;
  // What is said isn't sent.
  if (id.startsWith('LT-5')) return nothing;
  return { answers: answersTo(practiceOf(id, nothing)), isMarkedByTeacher };
}

/**
 * The second test of "Starter" is done, of the third its listening. The first "Academic" one waits
 * for its teacher, with one task left out.
 */
function section(id: string): Partial<HandedIn> | undefined {
  const [, test, type] = /^(starter-[23]|academic-1)\.([123])$/.exec(id) ?? [];
  if (!test || (test === 'starter-3' && type === '3')) return undefined;
  if (test === 'starter-3' && type === '2') return {};
  const answers = answersTo(sectionOf(Number(type), id, nothing));
  if (test === 'academic-1' && type === '3') return { answers: answers.slice(0, 1) };
  return { answers, isMarkedByTeacher };
}

export const sampleWork = (id: string): Partial<HandedIn> | undefined =>
  practice(id) ?? section(id);
