// Both packages have a browser side of their own: a file input and a canvas.
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';

export type Picture = { uri: string; width: number; height: number };

// iPhones can only crop to a square, which would cut a page of answers off.
const ONE_PHOTO: ImagePickerOptions = {
  mediaTypes: 'images',
  allowsEditing: Platform.OS === 'android',
};

const take = async () => {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('The camera may not be used');
  return launchCameraAsync(ONE_PHOTO);
};

/** One photo, cropped by the user where the system can. Fails when the user cancels. */
export const pickPicture = async (from: 'camera' | 'library'): Promise<Picture> => {
  const { assets } = await (from === 'camera' ? take() : launchImageLibraryAsync(ONE_PHOTO));
  const picture = assets?.[0];
  if (!picture) throw new Error('No picture was chosen');
  return picture;
};

/** A JPEG copy without the photo's metadata; the height follows from the width. */
export const scalePicture = async (
  uri: string,
  { width, quality }: { width: number; quality: number },
): Promise<Picture> => {
  // The package's browser half wrongly asks for a height too; one side is enough for both.
  const size = { width } as { width: number; height: number };
  const work = ImageManipulator.manipulate(uri).resize(size);
  const image = await work.renderAsync();
  try {
    return await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  } finally {
    // Whole photos fill an old phone's memory long before they are collected.
    image.release();
    work.release();
  }
};
