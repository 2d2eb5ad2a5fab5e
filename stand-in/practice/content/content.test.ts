/*
 * Checks the question bank from two sides: the questions picked for a practice, test or homework
 * code, and the raw text of the bank itself. The first two tests take codes, from the catalogue or
 * written out by hand, pass them to stepsOf and compare the question texts that come back with the
 * topic they should belong to. The last test skips the selection and walks through all topics of
 * all subjects. The tests share only the imported content, which they read without changing, so
 * they can run in any order.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { chaptersOf, problemsOf, subjectsOf } from '../catalogue.ts';
import { type Step, stepsOf } from '../questions.ts';
import { content } from './index.ts';

// Follows the catalogue from grade to subject to chapter to problem, so new catalogue entries are
// covered without editing the test. Questions are compared by their text alone; options and
// explanations play no part here.
test('every practice asks five different questions of its own topic', () => {
  // Both ends are included, so the level codes run from C1 to C12. A grade with no subjects gives
  // an empty list and passes without an assertion.
  for (let grade = 1; grade <= 12; grade += 1) {
    // The level is passed twice, first to find the subjects and then to find the chapters of each
    // subject at that same level. flatMap joins the chapter lists of a grade into one list.
    for (const chapter of subjectsOf(`C${grade}`).flatMap(({ id }) =>
      chaptersOf(id, `C${grade}`),
    )) {
      // The chapter name is the key into the subject's topics, so the two spellings must agree.
      // When the subject or topic is absent, the empty list makes the includes check below fail
      // for the first question asked, which reports the gap as a failed assertion instead of a
      // TypeError.
      const own = content[chapter.subjectId]?.[chapter.name]?.map(({ content }) => content) ?? [];
      for (const { code, name } of problemsOf(chapter)) {
        // The set drops repeated texts, so five steps with one question asked twice leave a size
        // of 4 and fail the next assertion. No title is passed, so the code alone has to lead to
        // the right topic.
        const asked = new Set(stepsOf(code).map(({ content }) => content));
        assert.equal(asked.size, 5, `${code} ${name}`);
        // Having five different questions is not enough, since they could come from another
        // chapter; each text must also occur in this chapter's own topic.
        for (const text of asked) assert(own.includes(text), `${code} asks "${text}"`);
      }
    }
  }
});

// Covers codes that are written out here instead of being read from the catalogue. Each case gives
// a code, an optional title and the topic whose questions must come back.
test('tests and homework ask about what their names say', () => {
  // The first case has no title, so its topic must be found from the code alone. The others pair a
  // code with a title that differs from the topic name, such as "Unit 3: Healthy living" for the
  // topic "Healthy living". Renaming one of these topics in the content means changing the case
  // here too.
  const cases = [
    ['KT-TOAN-C9-2', undefined, 'Hệ hai phương trình bậc nhất'],
    ['TOAN-9A1-he-phuong-trinh', 'Luyện tập: Hệ phương trình', 'Hệ hai phương trình bậc nhất'],
    ['NGUVAN-9A1-nghi-luan', 'Đọc hiểu văn bản nghị luận', 'Văn bản nghị luận'],
    ['TIENGANH-9A1-unit-3', 'Unit 3: Healthy living', 'Healthy living'],
  ] as const;
  // Merges the topics of all subjects into one object, so a case can name its topic without its
  // subject. If two subjects shared a topic name, the later one would replace the earlier one
  // here.
  const all = Object.assign({}, ...Object.values(content));
  for (const [code, title, topic] of cases) {
    for (const step of stepsOf(code, title)) {
      // The name content in the arrow function is the text of one question and hides the imported
      // bank only inside that function. A topic name that is not in the merged object throws here,
      // before the assertion is reached.
      const own = all[topic].some(({ content }: Step) => content === step.content);
      assert(own, `${code} asks "${step.content}"`);
    }
  }
  // This code is checked without a title and without an expected topic: only the number of
  // different questions matters, and it must be five.
  const exam = stepsOf('giua-ki-1.VATLY').map(({ content }) => content);
  assert.equal(new Set(exam).size, 5);
});

// Reads the bank directly, so it also covers questions that no practice happens to pick.
test('every question has four different options, an explanation and whole formulas', () => {
  for (const topics of Object.values(content)) {
    // A subject may have no topics, and the empty object then gives nothing to loop over. flat
    // turns the list of topics, each a list of questions, into one list of questions. From here on
    // content means the question text, not the bank.
    for (const { content, options, right, explain } of Object.values(topics ?? {}).flat()) {
      // Trimming comes first, so two options that differ only in the spaces around them count as
      // the same. Four options with one repeated give a size of 3 and fail.
      assert.equal(new Set(options.map(text => text.trim())).size, 4, content);
      // Tests the option found at the index, not the index itself, because 0 is a valid position
      // but would count as false. An index outside the list gives undefined and fails.
      assert(options[right], content);
      for (const text of [content, explain, ...options]) {
        // An empty question, option or explanation is falsy and stops the test here, with the
        // question text as the message.
        assert(text, content);
        // Splitting gives one part more than there are dollar signs, so an odd number of parts
        // means the signs come in pairs. "$x$" gives 3 parts and passes; "$x" gives 2 and fails.
        assert.equal(text.split('$').length % 2, 1, `an open formula: ${text}`);
        // Compares the number of opening and closing braces. "\frac{1}{2}" splits into 3 parts on
        // either brace and passes, while "\frac{1}{2" gives 3 and 2 and fails.
        assert.equal(text.split('{').length, text.split('}').length, `an open brace: ${text}`);
      }
    }
  }
});
