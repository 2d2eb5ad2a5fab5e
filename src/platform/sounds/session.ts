import { setAudioModeAsync } from 'expo-audio';

let isRecording = false;

/** What runs the microphone says so: iOS has one mode for everything that the app hears and plays. */
export const recordIn = (records: boolean): Promise<void> => {
  isRecording = records;
  return setAudioModeAsync({ allowsRecording: records, playsInSilentMode: true });
};

/** Phones play whatever an app starts by itself. */
export const onTap = (_step: () => void) => () => {};

/** Lets sounds be heard on an iPhone whose ringer is off. A recording allows it already. */
export const playAloud = async (): Promise<void> => {
  if (!isRecording) await setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true });
};
