export { IeltsExamDetailScreen } from './exam/IeltsExamDetailScreen';
export { IeltsExamScreen } from './exam/IeltsExamScreen';
export { IeltsExamStep } from './exam/IeltsExamStep';
export { IeltsHomeScreen } from './IeltsHomeScreen';
export { IeltsRoutes } from './IeltsRoutes';
export { IeltsExamResult, IeltsPlaying } from './web-app/IeltsExamPages';
export { IeltsMission } from './web-app/IeltsMission';
export { IeltsSchoolDetail } from './web-app/IeltsSchoolDetail';
export { IeltsSchoolPlayingMobile } from './web-app/IeltsSchoolPlayingMobile';
