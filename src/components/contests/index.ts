export { ContestMenu } from './ContestMenu';
export { ExamConditionsScreen } from './conditions/ExamConditionsScreen';
export { International } from './International';
export { InternationalExamAMC, InternationalExamBebras } from './rounds';
