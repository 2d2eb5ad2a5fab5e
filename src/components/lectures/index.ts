export { DetailCourseWare } from './DetailCourseWare';
export { LectureElectronicDocumentScreen } from './LectureElectronicDocumentScreen';
export { LectureElectronicInfoScreen } from './LectureElectronicInfoScreen';
export { LectureElectronicStepScreen } from './LectureElectronicStepScreen';
export { LectureEletronicScreen } from './LectureEletronicScreen';
export { MyLesson } from './MyLesson';
export { LectureElectronicExamScreen } from './quiz/LectureElectronicExamScreen';
