// Both packages have a browser side of their own: a file input and a canvas.
import { ImageManipulator, SaveFormat, type SaveOptions } from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import { takePhoto } from '../photo-camera';
import { dropFile } from '../uploads';

export { lastingAddress } from '../uploads';
export { endsCancelled, pictureOf, savePicture, whenChosen } from './files';

export type Picture = {
  uri: string;
  width: number;
  height: number;
  /** These three where the system tells them. */
  mimeType?: string;
  fileName?: string | null;
  fileSize?: number;
};

const ONE_PHOTO: ImagePickerOptions = {
  mediaTypes: 'images',
  // Else an iPhone gives photos of its own kind, which most browsers can't draw.
  preferredAssetRepresentationMode: Representation.Compatible,
};

const isAndroid = Platform.OS === 'android';

const take = async () => {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('The camera may not be used');
  return takePhoto();
};

type Choice = {
  /** iPhones could only crop to a square, which would cut a page of answers off: there it stays whole. */
  cropped?: boolean;
  /** Below 1 it is written anew, for what is sent without being made smaller. */
  quality?: number;
};

const choose = async ({ cropped = false, quality = 1 }: Choice) => {
  const allowsEditing = cropped && isAndroid;
  const { assets } = await launchImageLibraryAsync({ ...ONE_PHOTO, allowsEditing, quality });
  const photo = assets?.[0];
  // Android tells the type of the photo that it has made a JPEG of, such as an HEIC.
  const isRenamed = isAndroid && quality < 1 && photo?.mimeType !== 'image/png';
  return photo && isRenamed ? { ...photo, mimeType: 'image/jpeg' } : photo;
};

const cancelled = () => Object.assign(new Error('No picture was chosen'), { code: 'CANCELLED' });

/**
 * One photo; what is chosen counts for one of the library. Fails when the user cancels, with a `code` as
 * the system's own failures have.
 */
export const pickPicture = async (
  from: 'camera' | 'library',
  choice: Choice = {},
): Promise<Picture> => {
  const picture = await (from === 'camera' ? take() : choose(choice));
  if (!picture) throw cancelled();
  return picture;
};

/** One whole photo of the library. None when the user cancels. */
export const pickPhoto = (): Promise<Picture | undefined> => choose({ quality: 0.9 });

type Work = ReturnType<typeof ImageManipulator.manipulate>;

/** Takes the place of the photo at `uri`: whole ones would fill an old phone. */
const saved = async (uri: string, work: Work, options: SaveOptions) => {
  const image = await work.renderAsync();
  try {
    const picture = await image.saveAsync(options);
    dropFile(uri);
    return picture;
  } finally {
    // An old phone's memory is full long before they are collected.
    image.release();
    work.release();
  }
};

/** Makes a picked photo a smaller JPEG without metadata; the height follows from the width. */
export const scalePicture = async (
  uri: string,
  { width, quality }: { width: number; quality: number },
): Promise<Picture> => {
  // The package's browser half wrongly asks for a height too; one side is enough for both.
  const size = { width } as { width: number; height: number };
  // Read whole, a photo of 48 megapixels can end the app.
  const work = ImageManipulator.manipulate(uri, { maxWidth: width }).resize(size);
  return saved(uri, work, { format: SaveFormat.JPEG, compress: quality });
};

export type SquarePicture = Picture & { type: string; base64: string };

// Others, such as an iPhone's own kind, become photos that every server can read.
const KEPT: Record<string, SaveFormat | undefined> = {
  'image/png': SaveFormat.PNG,
  'image/webp': SaveFormat.WEBP,
};

/**
 * One picture of the library as a square with sides of so many pixels. The user crops it where the
 * system can; else its middle is cut out. Fails as `pickPicture` does when the user cancels.
 */
export const pickSquare = async (side: number): Promise<SquarePicture> => {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsEditing: true,
    aspect: [1, 1],
  });
  const picture = assets?.[0];
  if (!picture) throw cancelled();
  const { uri, width, height } = picture;
  const shorter = Math.min(width, height);
  const middle = {
    originX: Math.floor((width - shorter) / 2),
    originY: Math.floor((height - shorter) / 2),
    width: shorter,
    height: shorter,
  };
  const format = KEPT[picture.mimeType ?? ''] ?? SaveFormat.JPEG;
  const work = ImageManipulator.manipulate(uri).crop(middle).resize({ width: side, height: side });
  const square = await saved(uri, work, { format, compress: 0.9, base64: true });
  return { ...square, type: `image/${format}`, base64: square.base64 ?? '' };
};
