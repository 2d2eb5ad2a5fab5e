/**
 * Photos and recordings of one attempt that the storage hasn't got yet: kept on the device, also
 * after a restart, and sent once at a time, however often their player is closed and opened.
 */
import { recordError } from '@/platform/crash-reporting';
import { dropFile, findFile } from '@/platform/uploads';
import { watched } from '@/platform/watched';
import { delay } from '@/shared/time';
import { type Road, sendFile } from '@/store/answers/sendFile';
import { examPlayingApi } from '@/store/exam-playing/api';
import type { UploadRequest } from '@/store/school-online/types';
import { filesRecord } from './filesRecord';

export type Asked = { stepId: string | number; stepIndex: number };

/** With the question that it answers, as the device keeps it. */
export interface KeptFile {
  asked: Asked;
  /** By `lastingAddress`. The file is dropped once it has arrived, or the test is handed in. */
  address: string;
  extension: string;
  type: string;
}

interface Options {
  token: () => string;
  /** Where the storage isn't that of exams. */
  ask?: (file: UploadRequest) => ReturnType<Road['ask']>;
  /** Milliseconds until it takes a file. */
  wait?: number;
  /** Puts the address of a file that has arrived among the answers. */
  add: (asked: Asked, urlFile: string) => Promise<unknown>;
}

/** Milliseconds. */
const UPLOAD_WAIT = 300;
/** Over a weak line a long recording takes longer than a pupil can wait. */
const LONGEST_SETTLE = 30_000;
/** The same for one that the pupil has already waited for in vain. */
const SHORT_SETTLE = 5_000;

const NO_ADDRESS = 'Error getSignedUrlAnswer';
const NOT_UPLOADED = 'Upload image error';

const known = new Map<string, UnsentFiles>();

const build = (attempt: string, options: Options) => {
  let player = options;
  const waiting = new Set<KeptFile>();
  const underWay = new Map<KeptFile, Promise<void>>();
  const hanging = new WeakSet<Promise<void>>();

  const record = filesRecord<KeptFile[]>(attempt, async (before = []) => {
    for (const kept of before) {
      const address = await findFile(kept.address);
      // The system may have cleared it away. Nobody could ever send it.
      if (address) waiting.add({ ...kept, address });
    }
  });
  const shown = watched<readonly KeptFile[]>([]);
  const show = () => shown.set([...waiting]);
  const keep = () => {
    show();
    record
      .save(() => (waiting.size > 0 ? [...waiting] : undefined))
      .catch(error => recordError(error, 'Exam files'));
  };
  const drop = async (kept: KeptFile) => {
    // One that is on its way is still being read.
    await underWay.get(kept)?.catch(() => undefined);
    dropFile(kept.address);
  };

  const upload = async (kept: KeptFile) => {
    const body = { extensionFile: kept.extension, fileType: kept.type };
    const ofExams = () => examPlayingApi.getSignedUrl({ token: player.token(), body });
    const ask = () =>
      (player.ask?.(body) ?? ofExams()).catch(cause => {
        throw new Error(NO_ADDRESS, { cause });
      });
    const road = { ask, wait: player.wait ?? UPLOAD_WAIT };
    const urlFile = await sendFile(kept, road).catch((error: Error) => {
      throw error.message === NO_ADDRESS ? error : new Error(NOT_UPLOADED, { cause: error });
    });
    // The test was handed in without it.
    if (!waiting.has(kept)) return;
    try {
      await player.add(kept.asked, urlFile);
    } finally {
      // Its address is among the answers now, stored or not.
      waiting.delete(kept);
      keep();
      dropFile(kept.address);
    }
  };

  const send = (kept: KeptFile): Promise<void> => {
    const same = underWay.get(kept);
    if (same) return same;
    const sending = upload(kept).finally(() => {
      underWay.delete(kept);
      show();
    });
    underWay.set(kept, sending);
    show();
    return sending;
  };
  const sendAll = () => Promise.allSettled([...waiting].map(send));

  return {
    adopt: (newer: Options) => {
      player = newer;
    },
    isWaiting: (kept: KeptFile) => waiting.has(kept),
    isOnItsWay: (kept: KeptFile) => underWay.has(kept),
    /** What hasn't arrived, with `watch` for `useSyncExternalStore`. */
    waiting: shown.get,
    watch: shown.watch,
    /** The pupil doesn't want it any more. */
    remove: (kept: KeptFile) => {
      waiting.delete(kept);
      keep();
      void drop(kept);
    },
    /** Keeps the file until it has arrived. Rejects with what went wrong. */
    deliver: (kept: KeptFile): Promise<void> => {
      waiting.add(kept);
      keep();
      return send(kept);
    },
    /** Sends what was left when the attempt was last open. */
    resume: async () => {
      await record.restore().catch(error => recordError(error, 'Exam files'));
      keep();
      await sendAll();
    },
    /** Tries once more what has failed, however long that takes. Tells whether all arrived. */
    arrive: async (): Promise<boolean> => {
      await record.restore().catch(() => {});
      await sendAll();
      return waiting.size === 0;
    },
    /** Waits for what is on its way and tries once more what has failed. Tells whether all arrived. */
    settle: async (): Promise<boolean> => {
      // Those of the last run may not have been read yet.
      await record.restore().catch(() => {});
      const all = sendAll();
      const isNew = [...underWay.values()].some(sending => !hanging.has(sending));
      await Promise.race([all, delay(isNew ? LONGEST_SETTLE : SHORT_SETTLE)]);
      for (const sending of underWay.values()) hanging.add(sending);
      return waiting.size === 0;
    },
    /** The test is handed in. */
    forget: () => {
      known.delete(attempt);
      for (const kept of waiting) void drop(kept);
      waiting.clear();
      keep();
    },
  };
};

export type UnsentFiles = ReturnType<typeof build>;

/** `attempt` names the pupil too. The player that opened it last hears what arrives. */
export const unsentFilesOf = (attempt: string, options: Options): UnsentFiles => {
  const files = known.get(attempt) ?? build(attempt, options);
  known.set(attempt, files);
  files.adopt(options);
  return files;
};
