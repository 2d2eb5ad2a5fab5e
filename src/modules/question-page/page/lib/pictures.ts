import { keepInLine, keepShape, secured } from '@/shared/pages/page/lib/latePictures';
import { isMockExam } from './mockExam';

const onFailure = (picture: HTMLImageElement): void => {
  const { plain } = picture.dataset;
  // Some pictures of mock exams have no other: a browser may still show them.
  if (isMockExam && plain && plain !== picture.getAttribute('src')) {
    picture.src = plain;
    return;
  }
  // Ours are ornaments: only those of the content are missed.
  if (!picture.alt && picture.closest('.question-container, .content-explain')) {
    picture.alt = 'Ảnh không tải được';
  }
};

document.addEventListener(
  'error',
  ({ target }) => {
    if (target instanceof HTMLImageElement) onFailure(target);
  },
  true,
);

/** The server's HTML may name a picture where browsers don't look, or by an address phones refuse. */
export const showPictures = (pictures: JQuery<HTMLImageElement>): void => {
  pictures.each((_, picture) => {
    const address = picture.getAttribute('data-src') || picture.getAttribute('src');
    const secure = address && secured(address);
    if (address && secure !== address) picture.dataset.plain = address;
    if (secure && secure !== picture.getAttribute('src')) picture.setAttribute('src', secure);
    else if (secure && picture.complete && picture.naturalWidth === 0) onFailure(picture);
    keepShape(picture);
    keepInLine(picture);
  });
};
