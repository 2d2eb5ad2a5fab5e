/** The words of spoken answers. All of them are public; this player itself uses the first two. */
import { platformName } from '@/platform/device-info';
import { SpeakingPractice } from '@/shared/constants/playerEnums';

/** What the handler is told, by the page or by the footer. */
export const SpeakingEvents = SpeakingPractice;

/** What it tells the page. */
export const SpeakingWebEvents = {
  START_RECORD: 'START-RECORD',
  STOP_RECORD: 'STOP-RECORD',
  ERROR_RECORD: 'ERROR-RECORD',
  START_LISTEN: 'START-LISTEN-RECORD',
  STOP_LISTEN: 'STOP-LISTEN-RECORD',
  SHOW_IPA: 'SHOW-IPA',
  ERROR_PLAYBACK: 'ERROR-PLAYBACK',
  PLAY_AUDIO: 'PLAY_AUDIO',
  PAUSE_AUDIO: 'PAUSE_AUDIO',
  AUDIO_PLAYING: 'AUDIO_PLAYING',
  RECORDING_SAVED: 'RECORDING_SAVED',
  GET_PRE_SIGNED_SPEAKING: 'GET_PRE_SIGNED_SPEAKING',
} as const;

const { START_RECORDING, STOP_RECORDING, START_PLAYING, PAUSE_PLAYING, STOP_PLAYING } =
  SpeakingEvents;
export const InclusdesKey = {
  START_RECORDING,
  STOP_RECORDING,
  START_PLAYING,
  PAUSE_PLAYING,
  STOP_PLAYING,
};

export const SpeakingStatus = {
  INIT: 'INIT',
  RECORDING: 'RECORDING',
  RECORDED: 'RECORDED',
  PLAYING: 'PLAYING',
  SAVING: 'SAVING',
  ERROR: 'ERROR',
} as const;

export const SpeakingError = {
  PERMISSION_DENIED: 'PERMISSION_DENIED',
  INIT_FAILED: 'INIT_FAILED',
  RECORD_FAILED: 'RECORD_FAILED',
  PLAY_FAILED: 'PLAY_FAILED',
  SAVE_FAILED: 'SAVE_FAILED',
  NO_RECORDING: 'NO_RECORDING',
  FILE_NOT_FOUND: 'FILE_NOT_FOUND',
} as const;

/** Changes nothing: the recorder has its own settings, in `platform/recorder`. */
export const AUDIO_CONFIG = {
  AudioEncoderAndroid: 'aac',
  AudioSourceAndroid: 6,
  AVEncoderAudioQualityKeyIOS: 'high',
  AVNumberOfChannelsKeyIOS: 2,
  AVFormatIDKeyIOS: 'aac',
  OutputFormatAndroid: 'mpeg_4',
  SampleRateAndroid: 44100,
  MaxDuration: 300,
  AudioQuality: 'max',
  WaveForm: true,
} as const;

export const RECORDING_PATH = platformName === 'ios' ? 'speaking.m4a' : 'speaking.mp4';
