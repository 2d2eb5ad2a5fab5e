/**
 * Spoken answers in a practice. This owns the microphone; a page only says what was tapped.
 * - A recording belongs to one step, and so does its upload address. Whatever fails on the way keeps it:
 *   the next "TRẢ LỜI" uploads it again. Only status 200 means uploaded.
 * - Only the Kids edition uploads recordings.
 */
import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/device-info';
import { keepFile } from '@/platform/documents';
import { createRecorder, NO_MICROPHONE, RECORD_REFUSED } from '@/platform/recorder';
import { type SpeakingPractice, TypeAnswer } from '@/shared/constants/playerEnums';
import { getFileProperties, getFileType } from '@/shared/files';
import { postMessageToWebView, type WebViewReference } from '@/shared/messages/codec';
import {
  checkAndRequestPermissionRecordAudio,
  requirePerAndroid,
} from '@/shared/permissions/media';
import { takeTurns } from '@/shared/takeTurns';
import type { useAppStore } from '@/store/hooks';
import { getPreSignedSpeakingRequest } from '@/store/practice-playing/slice';
import type {
  PracticeAnswerBody,
  PracticeQuestion,
  SpokenUpload,
} from '@/store/practice-playing/types';
import { dispatchSync } from '@/store/request/dispatchSync';
import { SpeakingEvents, SpeakingWebEvents } from './constants';

type UploadAddress = NonNullable<SpokenUpload['data']>;

/** A finished recording. It answers its own question and no other. */
type Take = {
  stepId: PracticeQuestion['stepId'];
  uri: string;
  /** Where it may be uploaded to; absent when that is to be asked (again). */
  upload?: Promise<UploadAddress>;
};

export type Surroundings = {
  webViewRef: WebViewReference;
  store: ReturnType<typeof useAppStore>;
  /** Rejects once it is given up: only then may the next press send it again. */
  uploadImage: (address: string, blob: Blob, fileType: string) => Promise<unknown>;
  promptForMicrophone: (delay: number) => void;
  sendAndShowResult: (
    payload: { token: string; body: PracticeAnswerBody },
    isStudent: boolean,
  ) => Promise<void>;
  buttonStatus: number | undefined;
  /** The question has no recording any more. */
  onNoRecording: () => void;
  onUploading: (isUploading: boolean) => void;
};

// AAC in both cases: on Android only the name says otherwise, and the services know it so.
const EXTENSION = platformName === 'ios' ? 'm4a' : 'mp3';
const fileNameOf = ({ id }: PracticeQuestion) =>
  `${String(id).replace(/[^\w.-]|\.{2,}/g, '_')}.${EXTENSION}`;

/** The spoken answers of one player, on one microphone. `outside()` tells what counts now. */
export const createSpokenAnswers = (outside: () => Surroundings) => {
  const recorder = createRecorder();
  let recorded: PracticeQuestion | undefined;
  let take: Take | undefined;
  let isSending = false;

  const current = () => outside().store.getState().practicePlaying.currentQuestion;
  const token = () => outside().store.getState().auth.token;
  const takeOf = ({ stepId }: PracticeQuestion) => (take?.stepId === stepId ? take : undefined);

  const isOnScreen = ({ stepId }: PracticeQuestion) => current()?.stepId === stepId;

  /** The page of the next question must not hear of this one. */
  const post = (
    question: PracticeQuestion,
    key: keyof typeof SpeakingWebEvents,
    value: unknown,
  ) => {
    if (!isOnScreen(question)) return;
    postMessageToWebView(outside().webViewRef, SpeakingWebEvents[key], value);
  };

  // While the system asks for the microphone, the pupil may already have stopped or gone on.
  const inTurn = takeTurns();

  const returnToIdle = (question: PracticeQuestion, error: string) => {
    post(question, 'ERROR_RECORD', { error });
    // Other kinds are answered on the page as well.
    const isSpoken = question.typeAnswer === TypeAnswer.AIEnglish;
    if (isSpoken && isOnScreen(question)) outside().onNoRecording();
  };

  const tellLoss = (question: PracticeQuestion) => {
    if (!isOnScreen(question)) return;
    returnToIdle(question, 'No recording');
    showAlert('Thông báo', 'Chưa ghi được âm thanh. Bạn hãy thu âm lại nhé!', [{ text: 'OK' }]);
  };

  const askMicrophoneAgain = async () => {
    if (!(await checkAndRequestPermissionRecordAudio())) outside().promptForMicrophone(5000);
  };

  const startRecording = async (question: PracticeQuestion) => {
    take = undefined;
    recorded = undefined;
    if ((await requirePerAndroid()) === false) {
      returnToIdle(question, RECORD_REFUSED);
      if (isOnScreen(question)) outside().promptForMicrophone(3000);
      return;
    }
    if (!isOnScreen(question)) return;
    try {
      const uri = await recorder.start(fileNameOf(question));
      recorded = question;
      post(question, 'START_RECORD', { uri });
    } catch (thrown) {
      const error = thrown instanceof Error ? thrown.message : String(thrown);
      returnToIdle(question, error);
      if (error === RECORD_REFUSED) {
        void askMicrophoneAgain();
        post(question, 'ERROR_RECORD', { duration: '', audioPath: '', canPlay: true });
      }
      if (error === NO_MICROPHONE) {
        showAlert('', 'Velmora Kid không tìm thấy micro trên thiết bị của bạn');
      }
      await recorder.stop();
    }
  };

  /** Ends the recording, if there is one, and keeps it. Tells whether there was. */
  const finish = async (): Promise<boolean> => {
    const question = recorded;
    recorded = undefined;
    const uri = await recorder.stop().catch(() => undefined);
    if (question && uri) take = { stepId: question.stepId, uri };
    return question !== undefined;
  };

  const requestUploadUrl = (taken: Take, { problemId, stepId }: PracticeQuestion) => {
    const { store } = outside();
    const upload = dispatchSync(store.dispatch, getPreSignedSpeakingRequest, {
      token: token(),
      extensionFile: EXTENSION,
      fileName: taken.uri || `${problemId}-${stepId}.${EXTENSION}`,
      stepId,
    }).then(({ data }) => {
      if (!data?.preSignedUrl) throw new Error('No upload address');
      return data;
    });
    taken.upload = upload;
    upload.catch(() => {
      if (taken.upload === upload) taken.upload = undefined;
    });
    return upload;
  };

  const stopRecording = async (question: PracticeQuestion) => {
    const wasRecording = await finish();
    const taken = takeOf(question);
    if (!taken) return wasRecording ? tellLoss(question) : returnToIdle(question, 'No recording');
    void requestUploadUrl(taken, question);
    const { buttonStatus } = outside();
    post(question, 'STOP_RECORD', { duration: 0, audioPath: '', canPlay: true, buttonStatus });
  };

  const startPlaying = async (question: PracticeQuestion) => {
    // Some pages have no other way to end a recording.
    if (recorded) await stopRecording(question);
    recorder.stopPlaying();
    post(question, 'AUDIO_PLAYING', { isPlaying: true });
    const end = () => post(question, 'STOP_LISTEN', null);
    const taken = takeOf(question);
    if (taken) recorder.play(taken.uri, end);
    else end();
  };

  const saveRecording = async (question: PracticeQuestion) => {
    const taken = takeOf(question);
    if (!taken) return;
    recorder.stopPlaying();
    const path = await keepFile(taken.uri, `speaking_recording_${Date.now()}.m4a`);
    post(question, 'RECORDING_SAVED', { path });
  };

  const upload = async (taken: Take, question: PracticeQuestion): Promise<string | undefined> => {
    const { preSignedUrl, urlFile } = await (taken.upload ?? requestUploadUrl(taken, question));
    const file = { uri: taken.uri, type: getFileType(EXTENSION) };
    const { blob, fileType } = await getFileProperties(file);
    if (blob.size === 0) return undefined;
    try {
      await outside().uploadImage(preSignedUrl, blob, fileType);
    } catch (error) {
      // It may have run out.
      taken.upload = undefined;
      throw error;
    }
    return urlFile;
  };

  const uploadAndSendAnswer = async (question: PracticeQuestion) => {
    // A second press while the first is under way.
    if (isSending) return;
    isSending = true;
    // Somebody else may have signed in by the end of the upload.
    const sender = token();
    outside().onUploading(true);
    try {
      if (await inTurn(async () => recorded !== undefined && finish())) {
        post(question, 'ERROR_RECORD', { error: '' });
      }
      const taken = takeOf(question);
      const urlAudio = taken && (await upload(taken, question));
      // Recorded anew meanwhile: the next press sends that one.
      if (takeOf(question) !== taken) return;
      if (!urlAudio) {
        take = undefined;
        return tellLoss(question);
      }
      const body: PracticeAnswerBody = {
        dataOptionId: [],
        dataOptionText: [],
        problemId: question.problemId ?? '',
        isSkip: false,
        stepId: question.stepId,
        textAnswer: '',
        studentDoRight: null,
        testId: '',
        urlAudio,
      };
      await outside().sendAndShowResult({ token: sender, body }, false);
    } catch {
      // The recording is still there, and so is the button: the next press tries again.
    } finally {
      isSending = false;
      outside().onUploading(false);
    }
  };

  const operations: { [Key in SpeakingPractice]?: (question: PracticeQuestion) => void } = {
    [SpeakingEvents.START_RECORDING]: question => inTurn(() => startRecording(question)),
    [SpeakingEvents.STOP_RECORDING]: question => inTurn(() => stopRecording(question)),
    [SpeakingEvents.START_PLAYING]: question => inTurn(() => startPlaying(question)),
    [SpeakingEvents.STOP_PLAYING]: () => inTurn(async () => recorder.stopPlaying()),
    [SpeakingEvents.SAVE_RECORDING]: question => inTurn(() => saveRecording(question)),
    [SpeakingEvents.GET_PRE_SIGNED_SPEAKING]: uploadAndSendAnswer,
  };

  return {
    handle: (key: SpeakingPractice, question: PracticeQuestion): void => {
      operations[key]?.(question);
    },
    /** The question is answered or left: nothing listens or plays any longer. */
    rest: (): void => {
      void inTurn(async () => {
        const left = recorded;
        recorded = undefined;
        recorder.stopPlaying();
        await recorder.stop();
        if (left) post(left, 'ERROR_RECORD', { error: '' });
        const question = current();
        if (question) post(question, 'STOP_LISTEN', null);
      });
    },
  };
};
