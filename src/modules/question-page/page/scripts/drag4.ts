/*
 * Lets pictures be dragged into zones and sends, for each picture in its first order, the number
 * of its zone. That number lives in the picture's `value` attribute, set from the saved answer and
 * by each drop. A saved picture is moved into the zone's element, while a dropped one is only
 * shifted by its style; so `keep` notes its place on a drop and `follow` corrects the shift when
 * the layout moves.
 */
import { whenMoved } from '@/shared/pages/page/lib/layout';
import { whenReady } from '@/shared/pages/page/lib/signals';
import { savedAnswer, sendTexts } from '../lib/answer';
import { isMockExam } from '../lib/mockExam';
import { page } from '../lib/page';

declare const args: { isResult: boolean };

const middleOf = (element: Element) => {
  const { left, top, width, height } = element.getBoundingClientRect();
  return { x: left + width / 2, y: top + height / 2, width, height };
};

/** Where in its zone each dropped picture lies, in parts of the zone. */
const places = new Map<HTMLElement, { zone: Element; x: number; y: number }>();

const keep = (picture: HTMLElement, zone: Element) => {
  // Measured from middle to middle: a picture 30px right of the middle of a zone 120px wide is
  // kept as 0.25.
  const [own, held] = [middleOf(picture), middleOf(zone)];
  places.set(picture, {
    zone,
    x: (own.x - held.x) / held.width,
    y: (own.y - held.y) / held.height,
  });
};

/** A turned phone moves the zones: what was dropped goes with them. */
const follow = () =>
  places.forEach(({ zone, x, y }, picture) => {
    // The shift grows by what lies between the wanted middle and the present one. With the zone's
    // middle at 200, its width 80 and x 0.25, the picture belongs at 220; if it is at 260, a left
    // of 100px becomes 60px.
    const [own, held] = [middleOf(picture), middleOf(zone)];
    const { left, top } = picture.style;
    picture.style.left = `${Number.parseFloat(left) + held.x + x * held.width - own.x}px`;
    picture.style.top = `${Number.parseFloat(top) + held.y + y * held.height - own.y}px`;
  });

/** Some mock exams misspell the third one's name. */
const NAMED_ZONES = '[id^="numbrook-select-"], [id^="numblrook-select-"]';

const findZones = (): Element[] => {
  const question = $('.question-container');
  const named = isMockExam ? question.find(NAMED_ZONES).toArray() : [];
  // Compared as numbers, since as text "10" would come before "2". A zone's position in this order
  // plus one is the number that is sent.
  const numberOf = ({ id }: Element) => Number.parseInt(id.slice(id.lastIndexOf('-') + 1), 10);
  return named.length > 0
    ? named.sort((one, other) => numberOf(one) - numberOf(other))
    : question.find('.dropable-number .item-less .box-dragula').toArray();
};

const findItems = (): JQuery => {
  const lists = $('.question-container .dragula');
  const pictures = lists.find('img');
  return isMockExam && pictures.length === 0 ? lists.find('li') : pictures;
};

const start = () => {
  const pictures = findItems();
  const zones = findZones();
  pictures.each((position, picture) => {
    // The empty value makes an unplaced picture count as '' in the answer, not as null.
    $(picture).attr({ tabindex: position, value: '' });
  });
  pictures.draggable({
    revert(this: JQuery, isOverZone: unknown) {
      if (isOverZone) return false;
      // Back home it belongs to no zone, and `follow` must not shift it any more.
      this.each((_, picture) => {
        places.delete(picture);
      });
      // Home is the picture's place in the layout, not where this drag began.
      Object.assign(this.draggable('instance'), { originalPosition: { top: 0, left: 0 } });
      return true;
    },
  });

  savedAnswer($('.typeview-4')).forEach((number, position) => {
    // An empty answer gives -1, which finds no zone, so the picture stays in its list.
    const zone = zones[Number(number) - 1];
    if (zone) pictures.eq(position).attr('value', number).appendTo(zone);
  });

  zones.forEach((zone, position) => {
    $(zone).droppable({
      // The lock is looked up here, not once at the start, so it also holds when the page is
      // locked later.
      accept: (picture: JQuery) => !page.isLocked && pictures.is(picture),
      drop: (_, { draggable }) => {
        draggable.attr('value', position + 1);
        draggable.each((_, picture) => keep(picture, zone));
        sendTexts(pictures.toArray().map(picture => picture.getAttribute('value')));
      },
    });
  });
  whenMoved(follow);
};

if (!args.isResult && $('.dragula').length > 0) whenReady(start);
