import { sendTexts } from '../lib/answer';
import { page } from '../lib/page';

declare const args: { isResult: boolean };

const start = () => {
  const pictures = $('.question-container .dragula img');
  pictures.each((position, picture) => {
    $(picture).attr({ tabindex: position, value: '' });
  });
  pictures.draggable({
    revert(this: JQuery, isOverZone: unknown) {
      if (isOverZone) return false;
      // Home is the picture's place in the layout, not where this drag began.
      Object.assign(this.draggable('instance'), { originalPosition: { top: 0, left: 0 } });
      return true;
    },
  });

  $('.question-container .dropable-number .item-less .box-dragula').each((position, zone) => {
    $(zone).droppable({
      accept: (picture: JQuery) => !page.isLocked && pictures.is(picture),
      drop: (_, { draggable }) => {
        draggable.attr('value', position + 1);
        sendTexts(pictures.toArray().map(picture => picture.getAttribute('value')));
      },
    });
  });
};

if (!args.isResult && $('.dragula').length > 0) $(start);
