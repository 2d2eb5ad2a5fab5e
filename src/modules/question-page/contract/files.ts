/** What a pupil may attach, told by the ending of its address. */
const RECORDINGS = ['mp3', 'mp4', 'mp4a', 'm4a', 'wav'];
const PICTURES = ['jpg', 'jpeg', 'png'];

export const extensionOf = (address: string): string =>
  address.slice(address.lastIndexOf('.') + 1).toLowerCase();

export const isRecording = (address: string): boolean => RECORDINGS.includes(extensionOf(address));
export const isPicture = (address: string): boolean => PICTURES.includes(extensionOf(address));
