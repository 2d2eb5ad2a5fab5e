export { TextBookDetailScreen } from './TextBookDetailScreen';
export { TextBookScreen } from './TextBookScreen';
