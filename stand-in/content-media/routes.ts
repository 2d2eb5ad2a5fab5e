/** Media lessons: what textbook lessons and lesson codes lead to. */
import { readFileSync } from 'node:fs';
import { file, HttpError, html } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import { findProblem } from '../practice/catalogue.ts';
import { escapeHtml, webPage } from '../web-app/page.ts';

const [MP3, MP4, YOUTUBE, VIMEO, H5P, DOCUMENT, UNKNOWN] = [0, 1, 2, 3, 8, 9, 999];

/**
 * Which field leads to the media depends on the kind: the Vimeo sample has only a code, and the
 * sound has its address in urlStream with an empty url.
 */
interface Media {
  typeContent: number;
  url?: string;
  urlStream?: string;
  code?: string;
}

/**
 * Read once while the module loads, so a missing film stops the start and not a later request.
 */
const film = readFileSync(new URL('parabola.mp4', import.meta.url));

/** One of each kind; the lessons of a subject go through them in turn. */
const kinds = (origin: string, title: string) =>
  ({
    youtube: { typeContent: YOUTUBE, url: 'aB3_-678901' },
    film: { typeContent: MP4, url: `${origin}/storage/learning/parabola.mp4` },
    vimeo: { typeContent: VIMEO, code: '100000001/a1b2c3' },
    sound: { typeContent: MP3, url: '', urlStream: `${origin}/storage/learning/bells.wav` },
    activity: {
      typeContent: H5P,
      urlStream: `${origin}/web/activity/${encodeURIComponent(title)}`,
    },
    // Signed, as storage gives them out.
    paper: {
      typeContent: DOCUMENT,
      url: `${origin}/storage/homework/bai-lam.png?X-Signature=a%2Bb&X-Expires=900`,
    },
    // What editors leave behind.
    nowhere: { typeContent: YOUTUBE, url: '' },
    unknown: { typeContent: UNKNOWN },
  }) satisfies Record<string, Media>;

/**
 * The handler looks up a kind's position here and uses it on the values of the same object, so
 * both follow the order in which kinds lists them.
 */
export const mediaKinds = Object.keys(kinds('', ''));

export const contentMediaRoutes = [
  ...routes('main', {
    'GET api/content-media/:id': {
      handle: ({ params, origin }) => {
        // The first hyphen splits the id, as \w matches none: "film-A-B" gives the kind "film" and
        // the code "A-B".
        const [, kind, code] = /^(\w+)-(.+)$/.exec(params.id) ?? [];
        if (!kind || !code) throw new HttpError(404, `Không có học liệu "${params.id}"`);
        const { name, chapter } = findProblem(code);
        const all: Media[] = Object.values(kinds(origin, name));
        // For "video", a chapter id with 2 as its third part and a code with 1 as its fourth give
        // (2 * 3 + 1 - 4) % 6 = 3, the sound.
        const place =
          kind === 'video'
            ? // The last two kinds would puzzle whoever looks around: only their codes lead there.
              (Number(chapter.id.split('-')[2]) * 3 + Number(code.split('-')[3]) - 4) %
              (all.length - 2)
            : mediaKinds.indexOf(kind);
        // An unknown kind has place -1, where the array holds nothing, so the answer has just the
        // id and title.
        return { id: params.id, title: `Bài giảng: ${name}`, ...all[place] };
      },
    },
  }),
  ...routes('storage', {
    'GET learning/parabola.mp4': {
      auth: false,
      headers: false,
      handle: () => file(film, 'video/mp4'),
    },
  }),
  ...routes('web', {
    'GET activity/:name': {
      auth: false,
      headers: false,
      // The name comes from the address and must be escaped before it goes into the markup. The
      // page needs no script: a link sets the fragment, and the :target rule shows the matching
      // hidden paragraph.
      handle: ({ params }) =>
        html(
          webPage(
            'Em hãy chọn ý đúng',
            `<p>${escapeHtml(params.name)}</p>
<a class="choice" href="#dung">Em đọc đề trước, rồi mới làm.</a>
<a class="choice" href="#sai">Em làm ngay, không cần đọc đề.</a>
<p id="dung" hidden>Đúng rồi!</p><p id="sai" hidden>Em thử lại nhé.</p>
<style>p:target { display: block !important; font-weight: 700 }</style>`,
          ),
        ),
    },
  }),
];
