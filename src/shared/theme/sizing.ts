import { Dimensions } from 'react-native';
import { isTablet, platformName } from '@/platform/device-info';
import { isIpad, WINDOW } from '@/shared/constants/const';

/** Height of the phone that the screens are designed on. */
const DESIGN_HEIGHT = 680;

export const scaleToHeight = (size: number) => Math.round((size * WINDOW.height) / DESIGN_HEIGHT);

const isNotchedPhone = (matches: (width: number, height: number) => boolean) => (): boolean => {
  if (platformName !== 'ios' || isIpad()) return false;
  const { width, height } = Dimensions.get('window');
  return matches(width, height);
};

const hasSide = (...sides: number[]) =>
  isNotchedPhone((width, height) => sides.includes(width) || sides.includes(height));

export const isIphoneXAbove = hasSide(780, 812, 844, 896, 926);
export const isIphone14 = hasSide(852, 932);
// Public, unused here.
export const isIphoneX = hasSide(812, 896);
export const isIphone16 = isNotchedPhone((width, height) => height === 852 || width === 393);

/** Font sizes. The home and classroom sections take `sectionFontSize` instead. */
export const RFFonsize = (size: number): number =>
  isIpad() || isIphone14() ? size : scaleToHeight(size);

/** Squares and vertical lengths. */
export const RFSquare = (length: number): number =>
  isIpad() ? length : (length * WINDOW.height) / DESIGN_HEIGHT;

/** Widths and insets by the window's width. Public, unused here. */
export const scaleSizeUi = (size: number): number => (size * WINDOW.width) / 375;

const scale = Math.min(WINDOW.width / 375, WINDOW.height / 667);
const extra = platformName === 'android' ? 1 : 0;

type Choices<Value> = { ios?: Value; android?: Value; native?: Value; default?: Value };

export const Platform = {
  SizeScale: (size = 12): number => Math.ceil(isTablet() ? 1.15 * size : scale * (size + extra)),
  /** Builds write their own platform's name in its place, "web" too: code asks `platformName`. */
  OS: platformName,
  /** A browser counts as Android here too: choices for the two phone systems are complete. */
  select: <Value>(choices: Choices<Value>): Value | undefined =>
    platformName in choices
      ? choices[platformName]
      : 'native' in choices
        ? choices.native
        : choices.default,
};
