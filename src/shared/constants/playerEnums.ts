/**
 * What players and question pages share. Page scripts import this file too, so it imports nothing
 * but types. The texts travel between page and app: several are spelt unlike their names. What nothing
 * here uses is public all the same.
 */
import type { CodeOf } from './enums';

/** The edition that a player is drawn for. */
export const TypeApp = {
  Velmora: 'Velmora',
  Corvane: 'Corvane',
  Kids: 'Kids',
  Tarv: 'Tarv',
} as const;
export type TypeApp = CodeOf<typeof TypeApp>;

export const TypeAnswer = {
  AnOption: 0,
  ManyOption: 1,
  TextOption: 2,
  /** Not marked by us: the pupil or the teacher does it. */
  NoAnswer: 3,
  OneText: 4,
  ManyText: 5,
  TextCode: 6,
  /** Spoken, scored by the server. */
  AIEnglish: 7,
} as const;
export type TypeAnswer = CodeOf<typeof TypeAnswer>;

/** What the pupil does on a question's page. Each has a row wherever the types ask for one. */
export const TypeView = {
  Inputs: 0,
  SortList: 1,
  ConnectColumns: 2,
  Painting: 3,
  DragPictures: 4,
  RightWrong: 5,
  /** In mock exams alone. */
  Dots: 6,
  FindWords: 7,
  DragItems: 8,
  SortZone: 9,
  ConnectCards: 10,
  /** Whatever its template does: one of `ScriptedTemplate`. */
  ByTemplate: 24,
} as const;
export type TypeView = CodeOf<typeof TypeView>;

/** Templates with a page script of their own. */
export const ScriptedTemplate = {
  TilesToLine: 65,
  TilesToSlots: 66,
  DropDowns: 67,
  RecordButtons: 68,
  NumberKeypad: 69,
  KeyRow: 72,
} as const;
export type ScriptedTemplate = CodeOf<typeof ScriptedTemplate>;

/** What a textbook lesson offers. */
export const ActivityType = {
  Practice: 0,
  Mathigon: 1,
  Video: 2,
  Test: 3,
  Worksheet: 4,
  SpeakingAI: 5,
  Flashcard: 6,
} as const;
export type ActivityType = CodeOf<typeof ActivityType>;

/** State of the button in a player's footer. */
export const ButtonStatus = {
  Skip: 0,
  Answer: 1,
  Continue: 2,
  Finish: 3,
  StudentDoRight: 4,
} as const;
export type ButtonStatus = CodeOf<typeof ButtonStatus>;

export const TimeStatus = { Stop: 0, Start: 1 } as const;
export type TimeStatus = CodeOf<typeof TimeStatus>;

export const Status = { ToDo: 0, Doing: 1, Finish: 2 } as const;
export type Status = CodeOf<typeof Status>;

export const NativeWebEvent = {
  ShowAnswer: 'ShowAnswer',
  ShowAnswerSchool: 'ShowAnswerSchool',
  LockAnswer: 'LockAnswer',
  SendAnswer: 'SendAnswer',
  SendImage: 'sendImage',
  ShowImage: 'showImage',
  ToggleExpain: 'ToggleExpain',
  Warning: 'Warning',
  BookMark: 'BookMark',
  ReviewLate: 'ReViewLate',
  ChooseImage: 'ChooseImage',
  ChooseCamera: 'ChooseCamera',
  StartAudio: 'StartAudio',
  StopAudio: 'StopAudio',
  ShowImageAnswer: 'ShowImageAnswer',
  RemoveImageAnswer: 'RemoveImageAnswer',
  Review: 'Review',
  Lesson: 'Lesson',
  Dimiss: 'Dimiss',
  PreviewImage: 'PreviewImage',
  ErrorRecord: 'ERROR-RECORD',
} as const;
export type NativeWebEvent = CodeOf<typeof NativeWebEvent>;

export const SpeakingPractice = {
  START_RECORDING: 'RECORD-SPEAKING',
  STOP_RECORDING: 'RECORD-SPEAKING-STOP',
  START_PLAYING: 'LISTEN-SPEAKING',
  STOP_PLAYING: 'STOP-LISTEN-SPEAKING',
  SAVE_RECORDING: 'SAVE-SPEAKING',
  REPORT_SPEAKING: 'REPORT-SPEAKING',
  PAUSE_PLAYING: 'PAUSE-PLAYING',
  GET_PRE_SIGNED_SPEAKING: 'GET_PRE_SIGNED_SPEAKING',
  SHOW_IPA: 'SHOW-IPA',
  SHOW_IPA_MODAL: 'SHOW-IPA-MODAL',
  ERROR_SPEAKING: 'ERROR-SPEAKING',
  CHECK_PERMISSION: 'CHECK-PERMISSION',
} as const;
export type SpeakingPractice = CodeOf<typeof SpeakingPractice>;

/** What becomes of an answer's earlier pictures when new ones arrive. */
export const AnswerS3Type = { add: 0, update: 1 } as const;
export type AnswerS3Type = CodeOf<typeof AnswerS3Type>;

export const PickerType = { camera: 0, picture: 1 } as const;
export type PickerType = CodeOf<typeof PickerType>;
