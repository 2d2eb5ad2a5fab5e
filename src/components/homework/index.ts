export { ClassListScreen } from './ClassListScreen';
export { HomeworkListScreen } from './HomeworkListScreen';
