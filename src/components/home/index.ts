export { HomeScreen } from './HomeScreen';
export { SelfLearningTab } from './SelfLearningTab';
export { SubjectMoreScreen } from './SubjectMoreScreen';
