/** Homework that asks every kind of question, some of them about one passage. */
import { tasksOf } from '../practice/tasks.ts';
import type { Answer } from './attempts.ts';
import type { Question } from './questions.ts';

/** Nobody listens to homework, so nothing is to be spoken. */
const tasks = () =>
  tasksOf('KT-TOAN-C9-1')
    .filter(({ right }) => !('spoken' in right))
    .map((task, index) => ({ ...task, index }));

export const mixedQuestions = (assignId: string): Question[] =>
  tasks().map(({ index, question, options, right, explain, passage }) => ({
    ...question,
    stepId: `${assignId}.${index + 1}`,
    stepIndex: index,
    options: options?.map((name, place) => ({ idOption: place + 1, name })),
    answerOptionId: 'option' in right ? right.option + 1 : undefined,
    answerFreeText: 'texts' in right ? right.texts : 'oneOf' in right ? right.oneOf : undefined,
    hasOneText: 'oneOf' in right,
    maxScore: 'self' in right ? 4 : 1,
    explain,
    passage,
  }));

const essay = `<p><strong>Bài làm</strong></p><p>Ta có Δ′ = m² − m + 1 = (m − ½)² + ¾ &gt; 0 với mọi m.</p><p>Vậy phương trình luôn có <i>hai nghiệm phân biệt</i>. Em vẽ thêm hình để kiểm tra:</p><figure class="image"><img src="data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="250" height="250" fill="none" stroke="#2b4182" stroke-width="3"><path fill="#fffbe9" stroke="none" d="M0 0h250v250H0z"/><path d="M20 180h210M125 230V20"/><path stroke="#d13b49" d="M50 30q75 360 150 0"/></svg>',
)}"></figure>`;

/** What a pupil gave to those questions that have no options. */
export const earlierText = ({ answerFreeText, typeAnswer }: Question): Partial<Answer> =>
  typeAnswer === 3
    ? { optionText: [essay], linkAnswer: 'https://example.com/bai-lam' }
    : { optionText: answerFreeText?.slice(0, typeAnswer === 1 ? undefined : 1) };

/** Homework's groups carry their passage beside the questions. */
export const inGroups = <Entry extends { stepId: string; passage?: string }>(entries: Entry[]) =>
  entries.flatMap(({ passage, ...entry }, index) => {
    if (!passage) return { typeData: 0, dataStandard: entry };
    if (entries[index - 1]?.passage === passage) return [];
    const data = entries
      .filter(other => other.passage === passage)
      .map(({ passage: _, ...question }) => question);
    return { typeData: 1, dataMaterial: { data, contentHtml: passage } };
  });
