export { LectureElectronicDocumentScreen } from './LectureElectronicDocumentScreen';
export { LectureElectronicInfoScreen } from './LectureElectronicInfoScreen';
export { LectureElectronicStepScreen } from './LectureElectronicStepScreen';
export { LectureEletronicScreen } from './LectureEletronicScreen';
export { LectureElectronicExamScreen } from './quiz/LectureElectronicExamScreen';
