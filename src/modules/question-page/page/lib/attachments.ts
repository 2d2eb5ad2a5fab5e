import { secondTaps } from '@/shared/secondTap';
import { withoutLastBreak } from './answer';
import { page } from './page';

const isSecondTap = secondTaps();

/** Addresses of the pictures and recordings in the attachment box, in its order. */
export const attachmentAddresses = (): string[] =>
  $('.image-answer')
    .find('img, audio')
    .toArray()
    .map(media => {
      const holder = media.tagName === 'IMG' ? media : (media.querySelector('source') ?? media);
      // The answer holds it as it was given, whatever the page shows it by.
      return holder.getAttribute('data-plain') ?? holder.getAttribute('src') ?? '';
    });

/** Text of the first box that matches; null where the page has none. */
export const textOf = (selector: string): string | null => {
  const value = $(selector).val();
  return value === undefined ? null : withoutLastBreak(String(value));
};

/** The answer of a tap on an attachment's close icon. */
export const removeAttachment = (closeIcon: Element): void => {
  if (isSecondTap()) return;
  $(closeIcon).closest('span').remove();
  page.postMessage('RemoveImageAnswer', {
    dataOptionText: [textOf('.text-area')],
    imageAnswer: attachmentAddresses(),
  });
};
