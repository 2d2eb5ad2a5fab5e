/**
 * The photos that a pupil hands in for one attempt, whatever becomes of the line or the app. The
 * server knows them by one list, which is always sent whole: each save therefore reads it first and
 * only brings in what was changed here, or a photo from another device would be gone. A photo is on the
 * device's record from the moment it was taken until the server has it.
 */
import { recordError } from '@/platform/crash-reporting';
import { dropFile, findFile, lookOf } from '@/platform/uploads';
import { watched } from '@/platform/watched';
import { REQUEST_TIME_OUT } from '@/shared/constants/const';
import { createUnfinished } from '@/shared/unfinished';
import { sendFile } from '@/store/answers/sendFile';
import { getDoingPmg, signedUrlAttachment, updateAnswerPmg } from '@/store/school-online/api';
import type { PictureDoingData } from '@/store/school-online/types';
import { filesRecord } from '../../shared/filesRecord';

/** All are JPEGs by now. */
const TYPE = { extensionFile: 'jpeg', fileType: 'image/jpeg' };
const NOT_SAVED = 'Gửi đáp án lên không thành công, bạn vui lòng thử lại!';

export interface AnswerPhoto {
  /** In storage, or still on this device. */
  address: string;
  /** Shows it: one that was sent from here isn't loaded again, or a slow line has no room for the next. */
  look: string;
  state: 'stored' | 'sending' | 'unsent';
}

/** What the server hasn't got yet. */
interface OnDevice {
  waiting: string[];
  added: string[];
  removed: string[];
}

interface Options {
  userId: string;
  /** Of the pupil who took the photos; it is renewed now and then. */
  token: () => string;
}

const attemptOf = (userId: string, logId: string) => `${userId}/${logId}`;
const photoOf = (address: string) => ({ address, type: TYPE.fileType });

const isSame = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((address, index) => address === other[index]);

/** The attempt with its list of photos; rejects when the reply is anything else. */
export const loadPhotoHomework = async (
  assignId: string,
  token: string,
): Promise<PictureDoingData> => {
  const { status, data } = await getDoingPmg({ token, assignId });
  // Before the first photo there may be no list.
  const listAnswer = data?.listAnswer ?? [];
  if (status !== 1 || !data?.logId || !Array.isArray(listAnswer)) {
    throw new Error('No running attempt');
  }
  return { ...data, listAnswer };
};

export type PhotoAnswers = Awaited<ReturnType<typeof openPhotoAnswers>>;

export const openPhotoAnswers = async (
  { assignId, logId, listAnswer }: Pick<PictureDoingData, 'assignId' | 'logId' | 'listAnswer'>,
  { userId, ...options }: Options,
) => {
  let { token } = options;

  /** The server's list as last read. */
  let known = listAnswer;
  // These two stay as long as the screen: a save that the server carries out late undoes a newer one.
  let added = new Set<string>();
  let removed = new Set<string>();
  /** Lists that the phone gave up. The server may yet carry them out, or have done so. */
  const strays: (readonly string[])[] = [];
  let waiting: { address: string; type: string }[] = [];
  const sending = new Set<(typeof waiting)[number]>();
  /** By their addresses in storage. */
  const looks = new Map<string, string>();

  /** Grows with each change; the server has what was there at `saved`. */
  let version = 0;
  let saved = 0;
  let isHandedIn = false;
  let hasLate = false;

  const list = () => [...new Set([...known, ...added])].filter(address => !removed.has(address));

  const allPhotos = (): AnswerPhoto[] => [
    ...list().map(address => ({
      address,
      look: looks.get(address) ?? address,
      state: 'stored' as const,
    })),
    ...waiting.map(photo => ({
      address: photo.address,
      look: photo.address,
      state: sending.has(photo) ? ('sending' as const) : ('unsent' as const),
    })),
  ];
  const photos = watched<AnswerPhoto[]>([]);
  const tell = () => photos.set(allPhotos());

  /**
   * What the server hasn't got, or may lose again: to a stray, or to another device that had read the list
   * before. Only a later look shows that a change has lasted.
   */
  const openChanges = () => {
    const isOpen = (wasThere: boolean) => (address: string) =>
      version !== saved || [known, ...strays].some(list => list.includes(address) === wasThere);
    return { added: [...added].filter(isOpen(false)), removed: [...removed].filter(isOpen(true)) };
  };

  const record = filesRecord<Partial<OnDevice>>(attemptOf(userId, logId), async (before = {}) => {
    const found = await Promise.all((before.waiting ?? []).map(findFile));
    // The system may have cleared some away. Nobody could ever send them.
    waiting = [...found.flatMap(address => (address ? photoOf(address) : [])), ...waiting];
    for (const address of before.added ?? []) added.add(address);
    for (const address of before.removed ?? []) removed.add(address);
    version += added.size + removed.size;
    tell();
  });
  const contentNow = (): OnDevice | undefined => {
    const content = { waiting: waiting.map(({ address }) => address), ...openChanges() };
    const isEmpty = isHandedIn || Object.values(content).every(part => part.length === 0);
    return isEmpty ? undefined : content;
  };
  const keep = () => record.save(contentNow).catch(error => recordError(error, 'Photos'));
  const changed = () => {
    void keep();
    tell();
  };

  await record.restore().catch(tell);

  const upload = async (photo: (typeof waiting)[number]) => {
    sending.add(photo);
    tell();
    try {
      const ask = () => signedUrlAttachment({ ...TYPE, token: token(), assignId });
      // All share the line.
      const address = await sendFile(photo, { ask, timeout: REQUEST_TIME_OUT * waiting.length });
      const look = await lookOf(photo.address);
      // Taken away meanwhile, or brought in by another call that waited for the same upload.
      if (!waiting.includes(photo)) return;
      waiting = waiting.filter(one => one !== photo);
      added.add(address);
      if (look) looks.set(address, look);
      version += 1;
      changed();
    } finally {
      sending.delete(photo);
      if (waiting.includes(photo)) tell();
      else {
        // The phone may end the app before it has noted where the photo is now.
        await keep();
        dropFile(photo.address);
      }
    }
  };

  const write = async () => {
    const now = version;
    const send = async () => {
      known = (await loadPhotoHomework(assignId, token())).listAnswer;
      const listAnswer = list();
      if (isSame(listAnswer, known)) return true;
      const reply = await updateAnswerPmg({ token: token(), assignId, listAnswer }).catch(error => {
        strays.push(listAnswer);
        throw error;
      });
      return reply?.status === 1;
    };
    const isAccepted = await send().catch(() => {
      throw new Error(NOT_SAVED);
    });
    if (!isAccepted) throw new Error(`${NOT_SAVED}!`);
    saved = now;
    changed();
  };
  let last: Promise<unknown> = Promise.resolve();

  const giveUp = (given: typeof waiting) => {
    waiting = waiting.filter(photo => !given.includes(photo));
    // One that is on its way is still being read.
    for (const photo of given) if (!sending.has(photo)) dropFile(photo.address);
  };

  return {
    photos: photos.get,
    watch: photos.watch,
    /** The server's list, as just read, and the token of whoever read it: the last visit's runs out. */
    renew: (listAnswer: string[], newer = token) => {
      token = newer;
      // The rest is in that list, unless another device has changed its mind since.
      const changes = openChanges();
      added = new Set(changes.added);
      removed = new Set(changes.removed);
      known = listAnswer;
      if (!isSame(list(), known)) version += 1;
      tell();
    },
    /** Photos that the phone is still making smaller, also after their screen was left. */
    unfinished: createUnfinished(),
    /** Takes a photo of this device in; it is on record from now on. */
    add: (address: string) => {
      if (isHandedIn) {
        hasLate = true;
        return dropFile(address);
      }
      waiting = [...waiting, photoOf(address)];
      changed();
    },
    remove: ({ address, state }: AnswerPhoto) => {
      if (state === 'stored') {
        added.delete(address);
        removed.add(address);
        version += 1;
      } else giveUp(waiting.filter(photo => photo.address === address));
      changed();
    },
    /** Brings all photos to storage, or the one of this address; rejects when one is still missing. */
    upload: async (only?: string) => {
      await record.restore().catch(() => undefined);
      const wanted = waiting.filter(({ address }) => !only || address === only);
      const outcomes = await Promise.allSettled(wanted.map(upload));
      if (outcomes.some(({ status }) => status === 'rejected')) throw new Error('Not uploaded');
    },
    /**
     * Brings the list to the server, one save at a time. Rejects with words for the pupil. `isLast`
     * looks again even at a list that was saved.
     */
    save: (isLast = false): Promise<void> => {
      const turn = last.then(() => (isLast || saved !== version ? write() : undefined));
      last = turn.catch(() => undefined);
      return turn;
    },
    /** Whether the homework was handed in before, and a photo of this device is no part of it. */
    hasLate: () => hasLate,
    /** Whether the server has accepted every change to the list. */
    isSaved: () => saved === version,
    /** The homework is handed in. */
    forget: () => {
      isHandedIn = true;
      hasLate ||= waiting.length > 0;
      opened.delete(attemptOf(userId, logId));
      giveUp(waiting);
      void keep();
    },
  };
};

const opened = new Map<string, Promise<PhotoAnswers>>();

/** The same for each visit to an attempt: photos may still be on their way from the last one. */
export const photoAnswersOf = async (
  doing: Parameters<typeof openPhotoAnswers>[0],
  options: Options,
): Promise<PhotoAnswers> => {
  const attempt = attemptOf(options.userId, doing.logId);
  const opening = opened.get(attempt) ?? openPhotoAnswers(doing, options);
  opened.set(attempt, opening);
  const answers = await opening;
  answers.renew(doing.listAnswer, options.token);
  return answers;
};
