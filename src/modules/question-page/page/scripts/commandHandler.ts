/*
 * Hands each incoming command to the function that carries it out. A command comes as a key and a
 * raw text: the text is read as JSON, its shape is checked, and the value goes to the key's entry
 * in one table. Loading the module also puts lockAnswer on the shared page object, and leaves the
 * focused box whenever the page is hidden.
 */
import { readJsonField } from '@/shared/messages/codec';
import { onCommand } from '@/shared/pages/page/lib/commands';
import type { QuestionPageCommands } from '../../contract/messages';
import { page } from '../lib/page';
import { addAttachment, appendToEditor } from './commands/attachments';
import { lockAnswer } from './commands/lock';
import { startRecorder, stopRecorder } from './commands/recorder';
import { showAnswer, toggleExplanation } from './commands/showAnswer';
import { showStoredChoice } from './commands/storedChoice';

const GREY = '#aeaeae';

page.lockAnswer = lockAnswer;

/** Whatever is being typed counts as an answer once its box is left. */
const leaveInput = () => (document.activeElement as HTMLElement | null)?.blur();

const handlers: { [K in keyof QuestionPageCommands]: (value: QuestionPageCommands[K]) => void } = {
  ShowAnswer: showAnswer,
  ShowAnswerSchool: showStoredChoice,
  ToggleExpain: toggleExplanation,
  showImage: appendToEditor,
  ShowImageAnswer: addAttachment,
  // Read-only pages put a function of their own there.
  LockAnswer: isLocked => page.lockAnswer(isLocked),
  Dimiss: leaveInput,
  BookMark: ({ bookMarkStatus }) => {
    $('#bookmark').attr('bookmark-status', String(bookMarkStatus));
    $('.fa-bookmark').css('color', bookMarkStatus === true ? 'orange' : GREY);
  },
  ReViewLate: ({ statusStep }) =>
    $('#review-late .fa-star').css('color', statusStep === 2 || statusStep === 4 ? 'orange' : GREY),
  StartAudio: startRecorder,
  StopAudio: stopRecorder,
  'ERROR-RECORD': value => page.handleCheckFailPerMission?.(value.error, value),
};

/**
 * These take a plain value such as true, or none at all. The others read fields of an object, and
 * a null or a bare number would make them throw.
 */
const TAKES_NO_RECORD = ['ToggleExpain', 'LockAnswer', 'Dimiss', 'StartAudio', 'StopAudio'];

onCommand((key, text) => {
  // Only the table's own keys count: a plain lookup would find inherited names such as "toString"
  // too.
  if (!Object.keys(handlers).includes(key)) return;
  const value = readJsonField(text);
  if (value === undefined) return;
  if (!TAKES_NO_RECORD.includes(key) && (typeof value !== 'object' || value === null)) return;
  (handlers[key as keyof typeof handlers] as (value: unknown) => void)(value);
});

// The phone may end an app that went to the background without asking.
document.addEventListener('visibilitychange', () => {
  if (document.hidden) leaveInput();
});
