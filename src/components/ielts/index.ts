export { IeltsExamDetailScreen } from './exam/IeltsExamDetailScreen';
export { IeltsExamScreen } from './exam/IeltsExamScreen';
export { IeltsExamStep } from './exam/IeltsExamStep';
export { IeltsHomeScreen } from './IeltsHomeScreen';
export { IeltsRoutes } from './IeltsRoutes';
