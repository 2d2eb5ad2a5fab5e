export { LearningChartScreen } from './chart/LearningChartScreen';
export { StudyActivityScreen } from './diary/StudyActivityScreen';
export { ProcessHistoryScreen } from './history/ProcessHistoryScreen';
export { MainProcessScreen } from './MainProcessScreen';
export { ProcessMateryScreen } from './mastery/ProcessMateryScreen';
