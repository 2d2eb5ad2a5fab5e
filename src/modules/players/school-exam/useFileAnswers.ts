import { useEffect, useRef } from 'react';
import { showAlert } from '@/platform/alert';
import { recordError } from '@/platform/crash-reporting';
import { platformName } from '@/platform/device-info';
import { keyValueStore } from '@/platform/key-value-store';
import { lastingAddress } from '@/platform/pictures';
import { createRecorder, RECORD_REFUSED } from '@/platform/recorder';
import { showAlertPermission } from '@/shared/alerts';
import { getBlob, getFileType } from '@/shared/files';
import {
  checkAndRequestPermissionCamera,
  checkAndRequestPermissionImage,
  checkAndRequestPermissionRecordAudio,
} from '@/shared/permissions/media';
import { openCamera, selectImageV2 } from '@/shared/photos';
import { DEVICE_KEYS } from '@/shared/storage/deviceStorage';
import { type FileToSend, sendFile } from '@/store/answers/sendFile';
import { examPlayingApi } from '@/store/exam-playing/api';
import { toogleMonitoStatus } from '@/store/exam-playing/slice';
import type { SchoolQuestion } from '@/store/exam-playing/types';
import { useAppStore } from '@/store/hooks';

const PHOTOS = {
  library: {
    isAllowed: checkAndRequestPermissionImage,
    take: selectImageV2,
    refused:
      'Quyền truy cập thư viện ảnh bị từ chối, hãy cho phép ứng dụng truy cập vào thư mục ảnh để tải lên bài tập',
  },
  camera: {
    isAllowed: checkAndRequestPermissionCamera,
    take: openCamera,
    refused:
      'Quyền truy cập máy ảnh từ chối, hãy cho phép ứng dụng truy cập vào thư mục ảnh để tải lên bài tập',
  },
};
const MICROPHONE_REFUSED =
  'Quyền truy cập microphone bị từ chối, Hãy cho phép ứng dụng truy cập vào microphone để ghi âm bài tập';

// One recorder writes it on both systems; only the name differs.
const EXTENSION = platformName === 'ios' ? 'm4a' : 'mp4';

/** Milliseconds. */
const BACK_IN_APP = 1_000;
const UPLOAD_WAIT = 300;
const UPLOAD_TIMEOUT = 30_000;

const idsOf = ({ stepId, stepIndex }: SchoolQuestion): Asked => ({ stepId, stepIndex });
const lasting = (uri: string) => lastingAddress(uri).catch(() => uri);

const NO_ADDRESS = 'Error getSignedUrlAnswer';
const NOT_UPLOADED = 'Upload image error';

type Asked = Pick<SchoolQuestion, 'stepId' | 'stepIndex'>;

/** A photo or recording, with the question that it answers, as the device keeps it. */
interface KeptFile {
  asked: Asked;
  /** Also good after a restart. */
  address: string;
  extension: string;
  type: string;
}
type FileAnswer = KeptFile & { file: FileToSend };

const withFile = (kept: KeptFile): FileAnswer => ({
  ...kept,
  file: { type: kept.type, read: () => getBlob(kept.address) },
});

interface Options {
  /** Whether the time is over; then the pupil has been told. */
  refuses: () => boolean;
  /** Keeps the address of a file that has arrived. Rejects with what went wrong. */
  add: (asked: Asked, urlFile: string) => Promise<unknown>;
  /** Lets nobody answer on the question's page for as long as the work takes. */
  hold: (asked: Asked, work: Promise<unknown>) => Promise<void>;
  unlock: (asked: Asked) => void;
}

/**
 * Photos and recordings as answers. Whatever didn't arrive stays on the device, also after a restart,
 * and goes along with the next try.
 */
export const useFileAnswers = ({ refuses, add, hold, unlock }: Options) => {
  const store = useAppStore();
  const recorder = useRef<ReturnType<typeof createRecorder>>(undefined);
  const recorded = useRef<SchoolQuestion>(undefined);
  const unsent = useRef(new Set<FileAnswer>());
  const isClosed = useRef(false);
  /** Where the device keeps them: of this pupil and attempt. */
  const place = useRef<string>(undefined);
  const underWay = useRef(new Map<FileAnswer, Promise<void>>());
  const resuming = useRef<ReturnType<typeof setTimeout>>(undefined);

  const keep = () => {
    if (!place.current) return;
    const files = [...unsent.current].map(({ file: _, ...kept }) => kept);
    const saving = files.length
      ? keyValueStore.setItem(place.current, JSON.stringify(files))
      : keyValueStore.removeItem(place.current);
    saving.catch(error => recordError(error, 'Exam files'));
  };

  /** The system's questions, its camera and its library take the pupil out of the app. */
  const unwatched = async <Result>(work: () => Promise<Result>): Promise<Result> => {
    clearTimeout(resuming.current);
    store.dispatch(toogleMonitoStatus(false));
    try {
      return await work();
    } finally {
      clearTimeout(resuming.current);
      const resume = () => store.dispatch(toogleMonitoStatus(true));
      resuming.current = setTimeout(resume, BACK_IN_APP);
    }
  };

  const upload = async (answer: FileAnswer) => {
    const { asked, file, extension, type } = answer;
    const { token } = store.getState().auth;
    const body = { extensionFile: extension, fileType: type };
    const ask = () =>
      examPlayingApi.getSignedUrl({ token, body }).catch(cause => {
        throw new Error(NO_ADDRESS, { cause });
      });
    const road = { ask, wait: UPLOAD_WAIT, timeout: UPLOAD_TIMEOUT };
    const urlFile = await sendFile(file, road).catch((error: Error) => {
      throw error.message === NO_ADDRESS ? error : new Error(NOT_UPLOADED, { cause: error });
    });
    try {
      await add(asked, urlFile);
    } finally {
      // Its address is among the answers now, stored or not.
      unsent.current.delete(answer);
      keep();
    }
  };

  /** Once at a time for each file, whoever wants it sent. */
  const send = (answer: FileAnswer): Promise<void> => {
    const known = underWay.current.get(answer);
    if (known) return known;
    const sending = upload(answer).finally(() => underWay.current.delete(answer));
    underWay.current.set(answer, sending);
    return sending;
  };

  const deliver = async (answer: FileAnswer): Promise<void> => {
    unsent.current.add(answer);
    keep();
    const sending = send(answer);
    await hold(answer.asked, sending);
    try {
      await sending;
    } catch (error) {
      // It sets out again when the exam is next opened.
      if (isClosed.current) return;
      const again = unsent.current.has(answer)
        ? [{ text: 'Gửi lại', onPress: () => void deliver(answer) }]
        : [];
      showAlert('', (error as Error).message, [{ text: 'Đóng', style: 'cancel' }, ...again]);
    }
  };

  const takePhoto = async (source: keyof typeof PHOTOS, asked: SchoolQuestion) => {
    const { isAllowed, take, refused } = PHOTOS[source];
    const photo = await unwatched(async () => {
      if (!(await isAllowed())) return showAlertPermission(refused);
      if (refuses()) return undefined;
      return take().catch(() => undefined);
    });
    if (refuses()) return;
    if (!photo) return unlock(asked);
    const { uri, name, type } = photo;
    const extension = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
    await deliver(withFile({ asked: idsOf(asked), extension, type, address: await lasting(uri) }));
  };

  // The pupil may stop while the system still asks for the microphone.
  const turn = useRef<Promise<unknown>>(Promise.resolve());
  const inTurn = (step: () => Promise<void>) => {
    const result = turn.current.then(step);
    turn.current = result.catch(() => {});
    return result;
  };

  const endRecording = async (): Promise<string | undefined> => {
    recorded.current = undefined;
    return recorder.current?.stop().catch(() => undefined);
  };

  /** `begun` tells the page. */
  const record = (asked: SchoolQuestion, begun: () => void) =>
    inTurn(async () => {
      if (recorded.current) return;
      if (!(await unwatched(checkAndRequestPermissionRecordAudio)))
        return showAlertPermission(MICROPHONE_REFUSED);
      recorder.current ??= createRecorder();
      try {
        // Each has a file of its own: an earlier one may still be on its way.
        await recorder.current.start(`exam-${Date.now()}.${EXTENSION}`);
        recorded.current = asked;
        begun();
      } catch (error) {
        await endRecording();
        if ((error as Error).message === RECORD_REFUSED)
          showAlertPermission('Hãy cho phép ứng dụng truy cập vào microphone để ghi âm bài tập');
        else showAlert('', 'Chưa ghi được âm thanh. Bạn hãy thu âm lại nhé!');
      }
    });

  const stopRecording = (ended: () => void) =>
    inTurn(async () => {
      const asked = recorded.current;
      const uri = await endRecording();
      ended();
      if (refuses() || !asked) return;
      if (!uri) return showAlert('', 'Chưa ghi được âm thanh. Bạn hãy thu âm lại nhé!');
      const [extension, type] = [EXTENSION, getFileType(EXTENSION)];
      const address = await lasting(uri);
      void deliver(withFile({ asked: idsOf(asked), extension, type, address }));
    });

  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      clearTimeout(resuming.current);
      void recorder.current?.stop().catch(() => {});
    };
  }, []);

  return {
    takePhoto,
    record,
    stopRecording,
    /** Another question is wanted: what was being recorded is given up. */
    dropRecording: () => inTurn(async () => void (recorded.current && (await endRecording()))),
    /** Sends what was left when the attempt was last open. */
    restore: async (attempt: string) => {
      const key = DEVICE_KEYS.unsentPhotos + attempt;
      // A record that can't be read isn't empty: nothing may be written over it.
      const text = await keyValueStore.getItem(key).catch(() => undefined);
      if (text === undefined) return;
      place.current = key;
      for (const kept of JSON.parse(text ?? '[]') as KeptFile[]) {
        // The system may have cleared it away. Nobody could ever send it.
        const bytes = await getBlob(kept.address).catch(() => undefined);
        if (bytes?.size) unsent.current.add(withFile(kept));
      }
      keep();
      await Promise.allSettled([...unsent.current].map(send));
    },
    /** The test is handed in. */
    forget: () => {
      unsent.current.clear();
      keep();
    },
    /** Waits for what is on its way and tries once more what has failed. Tells whether all arrived. */
    settle: async (): Promise<boolean> => {
      await Promise.allSettled([...unsent.current].map(send));
      await Promise.allSettled([...underWay.current.values()]);
      return unsent.current.size === 0;
    },
  };
};
