import { lockEditor } from '../../lib/editor';
import { blockGestures } from '../../lib/gestures';
import { page } from '../../lib/page';

/**
 * The concept buttons answer taps only while the question itself is locked. Number inputs never
 * become read-only, but take no keys while it lasts.
 */
export const lockAnswer = (isLocked: boolean): void => {
  // Result pages lock themselves, and have pictures to tap.
  page.isLocked = isLocked && $('#container-fluid').attr('result') !== 'true';
  $('input[type=radio], input[type=checkbox], select').prop('disabled', isLocked);
  $('input:not([type]), input[type=text], textarea').prop('readonly', isLocked);
  $('td, button, .option').css('pointer-events', isLocked ? 'none' : 'auto');
  $('#review, #lesson').css('pointer-events', isLocked ? 'auto' : 'none');
  lockEditor(isLocked);
};

// Tiles, cards, colours and keys are no inputs: an answer that was sent must stay as it was.
blockGestures(() => page.isLocked === true);
