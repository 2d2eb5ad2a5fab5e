/**
 * What a question page and its player tell each other. `@/shared/messages/codec` writes and reads
 * the frames. Page scripts import this file too: types only.
 */
import type { Id } from './question';

export type { Id };

type StepAndText = { stepId: string; dataOptionText: (string | null)[] };

export type SendAnswerPayload = {
  /** A number, or the text of an id that is none. */
  dataOptionId?: Id[];
  dataOptionText?: (string | null)[];
  /** Our own pages send none; the HTML of a question may. */
  textAnswer?: string;
  imageAnswer?: string[];
  linkAnswer?: string;
};

/** Page to app: the value of each key, undefined for keys without one. */
export type QuestionPageEvents = {
  SendAnswer: SendAnswerPayload;
  sendImage: null;
  ChooseImage: StepAndText;
  ChooseCamera: StepAndText;
  StartAudio: StepAndText;
  StopAudio: StepAndText;
  RemoveImageAnswer: { dataOptionText: (string | null)[]; imageAnswer: string[] };
  /** Addresses joined by ","; the position as text. */
  PreviewImage: { images: string; index: string };
  Warning: undefined;
  BookMark: { numberQuestion: string; isBookmark: boolean };
  Review: { flashcardId: string | undefined };
  Lesson: { flashcardVideo: string | undefined; stepId: string | undefined };
  ReViewLate: { stepId: string | undefined };
  'RECORD-SPEAKING': string;
  'RECORD-SPEAKING-STOP': string;
  'LISTEN-SPEAKING': string;
  'STOP-LISTEN-SPEAKING': string;
  'SAVE-SPEAKING': string;
  SAVE_RECORDING: null;
  'SHOW-IPA-MODAL': number;
};

/** Page to app: keys that travel alone, without a separator. */
export type BareEventKey = 'SHOW-DONE-CONTAINER' | 'ERROR-RECORD';

export type SpeakingPhoneme = { text: string; decision: string };
export type SpeakingScore = {
  utterance?: { words?: { phonemes?: SpeakingPhoneme[] }[] }[];
};

export type ShowAnswerPayload = {
  options?: { isAnswer?: boolean; userSelect?: boolean }[];
  userOptionText?: (string | null)[];
  answerFreeText?: (string | null)[];
  content?: string;
  typeAnswer?: number;
  typeView?: number;
  explain?: string;
  attempted?: number;
  gotRight?: number;
  flashcardId?: Id;
  flashcardVideo?: Id;
  isAnswer?: boolean;
  /** `payload` is the JSON text of a `SpeakingScore`. */
  speaking?: { payload?: string };
};

/** App to page. */
export type QuestionPageCommands = {
  ShowAnswer: ShowAnswerPayload;
  ShowAnswerSchool: { dataOptionId?: Id[] };
  ToggleExpain: boolean;
  showImage: { image: string };
  ShowImageAnswer: { stepId: Id; urlFile: string };
  LockAnswer: boolean;
  Dimiss: null;
  BookMark: { bookMarkStatus?: boolean };
  ReViewLate: { statusStep?: number };
  StartAudio: unknown;
  StopAudio: unknown;
  'ERROR-RECORD': { error?: string };
};

/** App to page: the recorder's reports to pages with a spoken answer. */
export type SpeakingPageCommands = {
  'START-RECORD': { uri: string };
  'STOP-RECORD': { duration: string; audioPath: string; canPlay: boolean; buttonStatus: number };
  AUDIO_PLAYING: { isPlaying: boolean };
  'STOP-LISTEN-RECORD': null;
};

type Message<T> = { [K in keyof T]: { key: K; value: T[K] } }[keyof T];

export type QuestionPageEvent = Message<QuestionPageEvents> | { key: BareEventKey; value?: never };
export type QuestionPageCommand = Message<QuestionPageCommands & SpeakingPageCommands>;
