import type { Mark, MarkedPage } from '../../marks';

declare const args: { pages: MarkedPage[]; right: string; wrong: string };

/** Marks also come with bare numbers, which a browser takes for pixels only in its oldest mode. */
const lengthOf = (value: unknown) => {
  const text = String(value ?? 0).trim();
  return Number.isNaN(Number(text)) ? text : `${Number(text)}px`;
};

const SIGNS: Record<string, { src: string; alt: string } | undefined> = {
  1: { src: args.right, alt: 'Đúng' },
  2: { src: args.wrong, alt: 'Sai' },
};

const signOf = ({ top, left, correct }: Mark) => {
  const sign = SIGNS[String(correct)];
  return (
    sign &&
    $('<img>')
      .attr(sign)
      .css({ top: lengthOf(top), left: lengthOf(left) })[0]
  );
};

$(() => {
  const pages = args.pages.map(({ imgSrc, points }) => {
    const signs = (points ?? []).map(signOf).filter((sign): sign is HTMLElement => Boolean(sign));
    return $('<div class="image_fabric">').append(
      $('<img class="img_fabric">').attr({ src: imgSrc, alt: 'Bài làm' }),
      $('<div class="points">').append(signs),
    )[0] as HTMLElement;
  });
  $('#content').empty().append(pages);
});
