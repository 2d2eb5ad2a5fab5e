export { ExamProblemScreen } from './ExamProblemScreen';
export { ExamSchoolScreen } from './ExamSchoolScreen';
export { ExamSuggestedScreen } from './ExamSuggestedScreen';
