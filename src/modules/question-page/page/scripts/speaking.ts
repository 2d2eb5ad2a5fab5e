import { onCommand } from '@/shared/pages/page/lib/commands';
import { whenReady } from '@/shared/pages/page/lib/signals';
import { page, postBare } from '../lib/page';

declare const args: {
  imageMicro: string;
  imageMicroActive: string;
  imageReplay: string;
  imageReplaying: string;
};

const CAPTION = 'Nhấn để thu âm câu trả lời';
const LONGEST_RECORDING = 15_000;

let isRecording = false;
/** One recording for each attempt; "Làm lại" gives a new one. */
let hasTried = false;
let startedAt = 0;
let tick: number | undefined;
let limit: number | undefined;

const micro = () => $('#btn-micro');
const stepId = () => $('.question-speaking').attr('stepId') ?? '';

const showMicro = (picture: string) => $('#icon-btn-micro').attr('src', picture);
const showDone = (isDone: boolean) => {
  $('.question-answer-container-init').toggle(!isDone);
  $('.question-answer-container-init-done').toggle(isDone);
};

const showTime = () => {
  const seconds = Math.floor((Date.now() - startedAt) / 1000);
  const rest = `0${seconds % 60}`.slice(-2);
  $('#title-btn-wrapper').text(`${Math.floor(seconds / 60)}:${rest}`);
};

const end = () => {
  isRecording = false;
  window.clearInterval(tick);
  window.clearTimeout(limit);
  micro().removeClass('recording-effect running').attr('recording', 'false');
};

const returnToIdle = () => {
  end();
  hasTried = false;
  micro().attr('playing', 'false');
  $('#title-btn-wrapper').text(CAPTION);
  showMicro(args.imageMicro);
  showDone(false);
};

const start = () => {
  hasTried = true;
  isRecording = true;
  micro().addClass('recording-effect running').attr('recording', 'true');
  showMicro(args.imageMicroActive);
  // The recorder ends what is being played.
  showPlaying($('.recording-audio'), false);
  startedAt = Date.now();
  showTime();
  tick = window.setInterval(showTime, 1000);
  page.postMessage('RECORD-SPEAKING', stepId());
  limit = window.setTimeout(() => attempt(stop), LONGEST_RECORDING);
};

const stop = () => {
  end();
  showDone(true);
  showMicro(args.imageReplay);
  page.postMessage('RECORD-SPEAKING-STOP', stepId());
  postBare('SHOW-DONE-CONTAINER');
};

/** A fault leaves the pupil at the beginning, free to try again. */
const attempt = (step: () => void) => {
  try {
    step();
  } catch (error) {
    console.error(error);
    returnToIdle();
    postBare('ERROR-RECORD');
  }
};

const showPlaying = (buttons: JQuery, isPlaying: boolean) => {
  buttons.attr('playing', String(isPlaying));
  buttons.find('img').attr('src', isPlaying ? args.imageReplaying : args.imageReplay);
};

page.handleCheckFailPerMission = () => {};

onCommand(key => {
  if (key === 'ERROR-RECORD') returnToIdle();
  if (key === 'STOP-LISTEN-RECORD') showPlaying($('.recording-audio'), false);
});

whenReady(() => {
  micro().on('click', () => {
    if (isRecording) {
      attempt(() => {
        stop();
        page.postMessage('SAVE_RECORDING', null);
      });
    } else if (!hasTried) {
      attempt(start);
    }
  });
  $('.recording-audio').on('click', function () {
    const wasPlaying = $(this).attr('playing') === 'true';
    showPlaying($(this), !wasPlaying);
    page.postMessage(wasPlaying ? 'STOP-LISTEN-SPEAKING' : 'LISTEN-SPEAKING', stepId());
  });
  $('.btn-retry').on('click', returnToIdle);
  $('#btn-save').on('click', () => page.postMessage('SAVE-SPEAKING', stepId()));
});
