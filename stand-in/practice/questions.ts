/** What practices and tests ask: questions on their own topic, or on all topics of their subject. */
import { topicsOf } from '../progress/topics.ts';
import type { Question } from './content/ask.ts';
import { content } from './content/index.ts';

export interface Step extends Question {
  stepId: string;
}

const COUNT = 5;

/** "TOAN-C9-1-2", "KT-TOAN-C9-2", "TOAN-9A1-…" or "….TOAN": subject, grade, topic and level. */
const CODE = /([A-Z]{4,})(?:-C?(\d+)\w*)?(?:-(\d+))?(?:-(\d+))?/;

const wordsOf = (text: string): string[] => text.toLowerCase().match(/\p{L}+/gu) ?? [];
const covers = (text: string, part: string) =>
  wordsOf(part).every(word => wordsOf(text).includes(word));

/** "Luyện tập: Hệ phương trình" is about "Hệ hai phương trình bậc nhất". */
const isAbout = (title: string, topic: string) =>
  covers(title, topic) || covers(topic, title.split(': ').at(-1) ?? title);

/**
 * The questions of a practice or a test, each with a step id of its own. Where the code names no
 * topic, the title may.
 */
export function stepsOf(code: string, title?: string): Step[] {
  const [, subject = '', grade = '9', place = '0', level = '1'] = CODE.exec(code) ?? [];
  const subjectId = subject in content ? subject : 'TOAN';
  const topics = content[subjectId] ?? {};
  const names = topicsOf(subjectId, `C${grade}`);
  const name =
    names[Number(place) - 1] ?? (title && Object.keys(topics).find(topic => isAbout(title, topic)));
  const pools = (name ? [name] : names).map(topic => topics[topic] ?? []);
  // Harder levels and later tests start further on.
  const first = name ? Number(level) - 1 : Number(place);
  return Array.from({ length: COUNT }, (_, index) => {
    const pool = pools[index % pools.length] ?? [];
    return pool[(first + Math.floor(index / pools.length)) % pool.length] ?? [];
  })
    .flat()
    .map((question, index) => ({ ...question, stepId: `${code}.${index + 1}` }));
}
