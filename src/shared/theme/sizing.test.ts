type Device = {
  width: number;
  height: number;
  platformName?: 'ios' | 'android';
  isPad?: boolean;
  tablet?: boolean;
};

/** Sizes are taken when the modules load, so each device gets its own copy of them. */
const on = ({ width, height, platformName = 'ios', isPad = false, tablet = isPad }: Device) => {
  jest.resetModules();
  jest.doMock('@/platform/device-info', () => ({ platformName, isPad, isTablet: () => tablet }));
  const { Dimensions } = require('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
  return {
    ...(require('./sizing') as typeof import('./sizing')),
    section: require('./sectionSizing') as typeof import('./sectionSizing'),
    styles: require('./styles') as typeof import('./styles'),
  };
};

test('tablets keep the design sizes', () => {
  const { RFFonsize, RFSquare, Platform } = on({ width: 820, height: 1180, isPad: true });
  expect([RFFonsize(14), RFSquare(10), Platform.SizeScale(12)]).toEqual([14, 10, 14]);
});

test('large iPhones keep font sizes, except in the sections with a scale of their own', () => {
  const { RFFonsize, RFSquare, section } = on({ width: 393, height: 852 });
  expect(RFFonsize(14)).toBe(14);
  expect(RFSquare(10)).toBeCloseTo((10 * 852) / 680);
  expect(section.sectionFontSize(14)).toBeGreaterThan(14);
});

test.each([
  [{ width: 375, height: 667 }, 12],
  [{ width: 360, height: 640, platformName: 'android' } as const, 13],
])('SizeScale of 12 on %j is %d', (device, size) => {
  expect(on(device).Platform.SizeScale(12)).toBe(size);
});

test('a start on the side scales like one upright', () => {
  const sizes = (width: number, height: number) => {
    const { RFSquare, scaleSizeUi, Platform } = on({ width, height, platformName: 'android' });
    return [RFSquare(10), scaleSizeUi(50), Platform.SizeScale(12)];
  };
  expect(sizes(680, 360)).toEqual(sizes(360, 680));
});

test.each([
  [
    { width: 375, height: 812 },
    { X: true, above: true, at14: false, at16: false },
  ],
  [
    { width: 390, height: 844 },
    { X: false, above: true, at14: false, at16: false },
  ],
  [
    { width: 393, height: 600 },
    { X: false, above: false, at14: false, at16: true },
  ],
  [
    { width: 430, height: 932 },
    { X: false, above: false, at14: true, at16: false },
  ],
  [
    { width: 375, height: 812, platformName: 'android' } as const,
    { X: false, above: false, at14: false, at16: false },
  ],
])('notch tests on %j', (device, expected) => {
  const { isIphoneX, isIphoneXAbove, isIphone14, isIphone16 } = on(device);
  expect({
    X: isIphoneX(),
    above: isIphoneXAbove(),
    at14: isIphone14(),
    at16: isIphone16(),
  }).toEqual(expected);
});

test('choices made for the two phone systems hold in a browser, which counts as Android', () => {
  const { Platform, styles } = on({ width: 360, height: 640, platformName: 'android' });
  expect(Platform.select({ ios: 1, android: 2 })).toBe(2);
  expect(Platform.select({ ios: 1, default: 3 })).toBe(3);
  expect(styles.mainStyle.headerContainer.paddingTop).toBe(15);
});
