/** As `expo-image-picker` and `expo-image-manipulator` treat an HEIC of 48 megapixels. */
const mockPhone = { isCropped: false, quality: 1, read: 0 };
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: async ({ allowsEditing = false, quality = 1 }) => {
    Object.assign(mockPhone, { isCropped: allowsEditing, quality });
    // Android names what it was, whatever it has made of it.
    const mimeType = allowsEditing ? 'image/jpeg' : 'image/heic';
    return { assets: [{ uri: 'file:///photo.jpeg', width: 6_000, height: 8_000, mimeType }] };
  },
}));
jest.mock('expo-image-manipulator', () => {
  const image = { saveAsync: async () => ({ uri: 'file:///small.jpg' }), release: () => {} };
  const work = { resize: () => work, renderAsync: async () => image, release: () => {} };
  return {
    SaveFormat: { JPEG: 'jpeg' },
    ImageManipulator: {
      manipulate: (_: string, { maxWidth = 6_000 } = {}) => {
        mockPhone.read = maxWidth;
        return work;
      },
    },
  };
});
jest.mock('@/shared/files', () => ({ getBlob: async () => ({ size: 4 }) }));
jest.mock('@/shared/permissions/media', () => ({
  checkAndRequestPermissionImage: async () => true,
}));

const pickers = {
  'a school exam': () => require('@/shared/photos').selectImageV2(),
  'homework on paper': () => require('../homework/photos/takePhoto').takePhoto('library', () => {}),
  'a mock exam': () => require('../mock-exam/photos').selectImage(),
  'an error report': () => require('../report/useReport').choosePhoto(),
  "a PDF's sheet": () => require('../homework/pdf/inputs/takePhoto').takePhoto('library'),
};

test.each([
  ['a school exam', { isCropped: true, quality: 1, read: 600 }],
  ['homework on paper', { isCropped: false, quality: 1, read: 600 }],
  ['a mock exam', { isCropped: false, quality: 1, read: 600 }],
  ['an error report', { isCropped: false, quality: 1, read: 0 }],
  ["a PDF's sheet", { isCropped: false, quality: 0.9, read: 0 }],
] as const)('Android, a photo of the library for %s', async (place, treated) => {
  jest.resetModules();
  jest.replaceProperty(require('react-native').Platform, 'OS', 'android');
  mockPhone.read = 0;
  const photo = await pickers[place]();
  expect(mockPhone).toEqual(treated);
  // What was written anew is a JPEG, and must be sent as one.
  if (treated.quality < 1) expect(photo.type).toBe('image/jpeg');
});
