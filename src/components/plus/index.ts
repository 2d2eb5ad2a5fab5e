export { ListMyLearns } from './ListMyLearns';
export { PlusMyCoursesTab } from './PlusMyCoursesTab';
export { VideoCourse1 } from './VideoCourse1';
