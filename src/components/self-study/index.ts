export { PracticeChapterNew } from './practice/PracticeChapterNew';
export { PracticeProblemScreen } from './practice/PracticeProblemScreen';
export { PracticeSubjectScreen } from './practice/PracticeSubjectScreen';
export { ExamsCategoryNew } from './tests/ExamsCategoryNew';
export { TestInfoScreen } from './tests/TestInfoScreen';
export { TestSubjectsScreen } from './tests/TestSubjectsScreen';
export { TheorySubjectsScreen } from './theory/TheorySubjectsScreen';
