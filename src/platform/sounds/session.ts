import { setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';

let isRecording = false;

/** What runs the microphone says so: iOS has one mode for everything that the app hears and plays. */
export const recordIn = (records: boolean): Promise<void> => {
  isRecording = records;
  return setAudioModeAsync({ allowsRecording: records, playsInSilentMode: true });
};

/** Phones play whatever an app starts by itself. */
export const onTap = (_step: () => void) => () => {};

/**
 * Lets sounds be heard on an iPhone whose ringer is off. A recording allows it already. Android needs no
 * such mode, and would put a call that is under way on the loudspeaker.
 */
export const playAloud = async (): Promise<void> => {
  if (Platform.OS === 'ios' && !isRecording)
    await setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true });
};
