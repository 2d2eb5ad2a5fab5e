export { ClassListScreen } from './ClassListScreen';
export { HomeworkListScreen } from './HomeworkListScreen';
export { HomeWorkShareFile } from './shared-files/HomeWorkShareFile';
export { HomeWorkShareFileByType } from './shared-files/HomeWorkShareFileByType';
export { SchoolTabResultSharedFile } from './shared-files/SchoolTabResultSharedFile';
