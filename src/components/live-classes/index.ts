export { OnlineDocument, OnlineExercise } from './documents';
export { OnlineClassHistory } from './OnlineClassHistory';
export { OnlineClassRoom } from './OnlineClassRoom';
export { OnlineScreen } from './OnlineScreen';
export { VideoReplay } from './VideoReplay';
