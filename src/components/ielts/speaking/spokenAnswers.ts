/**
 * Spoken answers with marks. This owns the microphone. Recordings belong to their step and stay until
 * the server has accepted one, wherever the pupil goes.
 */
import { showAlert } from '@/platform/alert';
import { createRecorder, NO_MICROPHONE, RECORD_REFUSED } from '@/platform/recorder';
import { alertMessage, showAlertPermission } from '@/shared/alerts';
import { getBlob } from '@/shared/files';
import { DOUBLE_TAP } from '@/shared/secondTap';
import { takeTurns } from '@/shared/takeTurns';
import { type FileToSend, sendFile } from '@/store/answers/sendFile';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import type { SpeakingAIQuestion } from '@/store/ielts-practice/types';

/** A finished recording. It answers its own question and no other. */
interface Take {
  uri: string;
  file: FileToSend;
  /** Until the server has answered: one made meanwhile would be dropped with it. */
  isSending: boolean;
}

/** "starting" and "ending" take a moment each: a tap then means nothing. */
type Phase = 'starting' | 'recording' | 'ending';

interface Part {
  practiceId: string;
  partIndex: number;
}

interface Surroundings {
  token: () => string;
  /** Whether the pupil still looks at this question; without one, at the screen. */
  isSeen: (stepId?: string) => boolean;
  /** Something to draw has changed. */
  onChange: () => void;
  onAccepted: (stepId: string) => void;
}

const UPLOAD_REFUSED = 'Upload file không thành công!';
const UPLOAD_FAILED = 'Upload file không thành công!!!';

/** The services know no other name for a recording, whatever its bytes are. */
const TYPE = 'audio/ogg';
const EXTENSION = 'ogg';

let count = 0;

/** The recordings of one part, on one microphone. `outside`: of the screen that was opened last. */
const createSpokenAnswers = ({ practiceId, partIndex }: Part, outside: Surroundings) => {
  const recorder = createRecorder();
  const takes = new Map<string, Take>();
  let running: { stepId: string; phase: Phase } | undefined;
  let startedAt = 0;

  const turnTo = (next: typeof running) => {
    running = next;
    outside.onChange();
  };

  // The system may still ask for the microphone when the pupil has already gone on.
  const inTurn = takeTurns();

  const complain = (error: unknown) => {
    const text = error instanceof Error ? error.message : '';
    if (text === RECORD_REFUSED) showAlertPermission('Yêu cầu cấp quyền truy cập micro!');
    else if (text === NO_MICROPHONE) {
      alertMessage('Thông báo', 'Không tìm thấy micro trên thiết bị của bạn');
    } else alertMessage('Thông báo', 'Chưa ghi được âm thanh. Bạn hãy thu âm lại nhé!');
  };

  const start = async (stepId: string) => {
    try {
      // A file of its own: an earlier recording may still be on its way.
      count += 1;
      // Asks for the permission itself: to ask before would cost the first word.
      await recorder.start(`speaking-${Date.now()}-${count}.m4a`);
      if (outside.isSeen(stepId)) {
        startedAt = Date.now();
        turnTo({ stepId, phase: 'recording' });
        return;
      }
      await recorder.stop();
    } catch (error) {
      if (outside.isSeen(stepId)) complain(error);
    }
    turnTo(undefined);
  };

  const finish = async () => {
    if (running?.phase !== 'recording') return;
    const { stepId } = running;
    turnTo({ stepId, phase: 'ending' });
    const uri = await recorder.stop().catch(() => undefined);
    if (uri) {
      const file = { type: TYPE, read: () => getBlob(uri) };
      takes.set(stepId, { uri, file, isSending: false });
    } else if (outside.isSeen(stepId)) complain(undefined);
    turnTo(undefined);
  };

  /** Brings the recording to the storage. Without an address the pupil has been told. */
  const upload = async (take: Take, logQuestionId: string, token: string) => {
    let isGranted = false;
    const ask = async () => {
      const question = { logQuestionId, partIndex, practiceId, extensionFile: EXTENSION };
      const reply = await ieltsPracticeApi.postPresignedPracticeSpeaking({ token, ...question });
      isGranted = reply?.status === 1 && Boolean(reply.data?.preSignedUrl);
      return isGranted ? reply?.data : undefined;
    };
    try {
      return await sendFile(take.file, { ask, headers: { Server: 'AmazonS3' } });
    } catch {
      if (outside.isSeen()) showAlert('', isGranted ? UPLOAD_FAILED : UPLOAD_REFUSED);
      return undefined;
    }
  };

  const submit = async (questionId: string, urlAudio: string, token: string) => {
    const answer = { questionId, partIndex, practiceId, urlAudio };
    const reply = await ieltsPracticeApi.postSubmitQsPracticeSpeaking({ token, ...answer });
    const isAccepted = reply?.status === 1;
    // After silence the pupil would believe that the answer is in.
    if (!isAccepted && outside.isSeen()) showAlert('', UPLOAD_FAILED);
    return isAccepted;
  };

  return {
    phaseOf: (stepId: string) => (running?.stepId === stepId ? running.phase : undefined),
    takeOf: (stepId: string) => takes.get(stepId),
    isRecording: () => running?.phase === 'recording',

    /** A tap on the microphone. */
    toggle: (stepId: string) => {
      if (running?.stepId !== stepId) {
        void inTurn(async () => {
          if (running) return;
          // Nothing looks different yet, and a drawing would hold the microphone up.
          running = { stepId, phase: 'starting' };
          await start(stepId);
        });
      } else if (running.phase === 'recording' && Date.now() - startedAt > DOUBLE_TAP) {
        // The second of two quick taps would end what the first one began.
        void inTurn(finish);
      }
    },

    again: (stepId: string) => {
      if (takes.get(stepId)?.isSending) return;
      takes.delete(stepId);
      outside.onChange();
    },

    /** Whatever the pupil does meanwhile: what is sent, and for which question, is settled here. */
    send: async (stepId: string, { logQuestionId, questionId }: SpeakingAIQuestion) => {
      const take = takes.get(stepId);
      if (!take || take.isSending) return;
      const token = outside.token();
      take.isSending = true;
      outside.onChange();
      const urlAudio = await upload(take, logQuestionId, token);
      const isAccepted = urlAudio && (await submit(questionId, urlAudio, token));
      take.isSending = false;
      if (isAccepted) {
        takes.delete(stepId);
        outside.onAccepted(stepId);
      }
      outside.onChange();
    },

    /** Nobody speaks to a question that isn't there. What was said so far is kept. */
    rest: () => void inTurn(finish),
  };
};

export type SpokenAnswers = ReturnType<typeof createSpokenAnswers>;

type Kept = Map<string, { outside: Surroundings; answers: SpokenAnswers }>;
const kept = new WeakMap<object, Kept>();

/**
 * Lives as long as the app's `store`: a pupil who left by mistake, or whose upload failed after that,
 * finds the recording again. `userId`: another pupil on the same phone doesn't.
 */
export const openSpokenAnswers = (
  store: object,
  userId: string,
  part: Part,
  outside: Surroundings,
): SpokenAnswers => {
  const parts: Kept = kept.get(store) ?? new Map();
  kept.set(store, parts);
  const key = JSON.stringify([userId, part.practiceId, part.partIndex]);
  const known = parts.get(key);
  if (known) {
    Object.assign(known.outside, outside);
    return known.answers;
  }
  const answers = createSpokenAnswers(part, outside);
  parts.set(key, { outside, answers });
  return answers;
};
