export { MissionDetailScreen } from './MissionDetailScreen';
export { MissionScreen } from './MissionScreen';
