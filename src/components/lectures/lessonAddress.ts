import { SCORM_PLAYER, TOKEN_SITES, VIDEO_EMBED } from '@/shared/settings';
import { documentAddress, linkAddress, pageAddress } from '@/shared/webAddress';
import type { LectureLesson } from '@/store/digital-classroom/types';
import { address } from '@/store/http/address';

type Place = { courseId: string; chapterId: string; token: string };

const documentPage = (file: string | undefined) => {
  const found = linkAddress(file);
  return found && documentAddress(found);
};

const linkedPage = (link: string | undefined) => {
  const found = linkAddress(link);
  return found && pageAddress(found);
};

/** The id in a link to a film as people share it, or the id alone. */
const filmId = (link: string | undefined): string | undefined => {
  const text = link?.trim() ?? '';
  const byName = /[?&]v=([\w-]+)/.exec(text)?.[1];
  return byName ?? /([\w-]+)\/?$/.exec(text.split(/[?&#]/)[0] ?? '')?.[1];
};

type Address = (lesson: LectureLesson, place: Place) => string | undefined;

export const FILM = 4;
/** How a lesson is shown, by its `typeLesson`. */
const PAGES: Record<number, Address> = {
  0: ({ urlFile }) => documentPage(urlFile),
  1: ({ urlFile, urlRef }) => linkedPage(urlFile || urlRef),
  3: ({ urlRef }, { token }) => {
    const found = linkAddress(urlRef);
    return found && TOKEN_SITES.some(site => found.startsWith(site))
      ? `${found}&token=${token}`
      : found;
  },
  [FILM]: ({ urlRef }) => {
    const id = filmId(urlRef);
    return id && `${VIDEO_EMBED}${id}?rel=0&autoplay=1&showinfo=0`;
  },
  5: ({ lessonId }, { courseId, chapterId, token }) =>
    SCORM_PLAYER +
    address`?courseId=${courseId}&chapterId=${chapterId}&lessonId=${lessonId}&token=${token}`,
  // The page that shows a slide deck, for a link to the one that edits it.
  6: ({ urlRef }) => linkAddress(urlRef?.replace(/\bedit\b/, 'view?embed')),
  7: ({ urlRef }) => linkedPage(urlRef),
};

/** Of any other kind, or of none. */
const standard: Address = ({ url }) => documentPage(url);

/** Nothing where the lesson lacks what its kind needs: the services may have a signed address then. */
export const lessonAddress = (lesson: LectureLesson, place: Place): string | undefined =>
  (PAGES[lesson.typeLesson ?? 2] ?? standard)(lesson, place);
