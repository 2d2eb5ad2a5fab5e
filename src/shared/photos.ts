import { pickPicture, scalePicture } from '@/platform/pictures';
import { QUALITY_RESIZE } from '@/shared/constants/const';
import { getBlob } from '@/shared/files';

const WIDTH = 600;

export type AnswerPhoto = {
  uri: string;
  path: string;
  name: string;
  size: number;
  width: number;
  height: number;
  type: 'image/jpeg';
};

const nameOf = (uri: string) => {
  const name = uri.slice(uri.lastIndexOf('/') + 1);
  return name.includes('.') ? name : `${name}.jpg`;
};

type Source = 'camera' | 'library';
/** Hears of a photo before it is made smaller. */
type OnChosen = () => void;

const photoFrom = async (source: Source, onChosen?: OnChosen): Promise<AnswerPhoto> => {
  try {
    const { uri } = await pickPicture(source, { cropped: true });
    onChosen?.();
    const scaled = await scalePicture(uri, { width: WIDTH, quality: QUALITY_RESIZE / 100 });
    return {
      uri: scaled.uri,
      path: scaled.uri,
      name: nameOf(scaled.uri),
      size: (await getBlob(scaled.uri)).size,
      width: scaled.width,
      height: scaled.height,
      type: 'image/jpeg',
    };
  } catch (error) {
    const cause = error instanceof Error ? error.message : String(error);
    throw new Error(`ImageResizer${cause}`, { cause: error });
  }
};

/** Small enough to send over a weak line. A cancelled choice fails like any other trouble. */
export const selectImageV2 = (onChosen?: OnChosen) => photoFrom('library', onChosen);
export const openCamera = (onChosen?: OnChosen) => photoFrom('camera', onChosen);
