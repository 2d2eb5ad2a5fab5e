import type { Svg } from 'react-native-svg';

export type PictureFiles = {
  /** Whether a choice ends when the user cancels it. Older browsers leave it open until a later one. */
  endsCancelled: boolean;
  /** Only where a cancelled choice may never end: settles once the user has chosen a file, before it is read. */
  whenChosen?: () => Promise<void>;
  /** Puts a picture of this device among the user's photos. Fails when the user refuses that. */
  savePicture(address: string): Promise<void>;
  /**
   * What a drawing shows, as a PNG file of this name (without ".png"). Of pictures within the drawing
   * only those with a "data:" address are sure to be in it.
   */
  pictureOf(drawing: Svg, name: string): Promise<string>;
};
