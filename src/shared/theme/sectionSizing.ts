import { Dimensions } from 'react-native';
import { isTablet, platformName } from '@/platform/device-info';
import { scaleToHeight } from './sizing';

const { width, height } = Dimensions.get('window');
const isLargeIos = platformName === 'ios' && Math.max(width, height) > 1024;

/**
 * `RFFonsize` of the home tab's test and course sections and of the classroom's assignment tabs. It
 * differs on purpose: large iPhones are scaled like any other phone.
 */
export const sectionFontSize = (size: number): number =>
  isLargeIos || isTablet() ? size : scaleToHeight(size);
