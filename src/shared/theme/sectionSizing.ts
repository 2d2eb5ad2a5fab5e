// A second scale, for the home tab's test and course sections and the classroom's assignment tabs.
// It differs on purpose: large iPhones are scaled like any other phone.
import { Dimensions } from 'react-native';
import { isTablet, platformName } from '@/platform/device-info';
import { scaleToHeight } from './sizing';

const { width, height } = Dimensions.get('window');
const isLargeIos = platformName === 'ios' && Math.max(width, height) > 1024;

export const RFFonsize = (size: number): number =>
  isLargeIos || isTablet() ? size : scaleToHeight(size);
