/**
 * The concept buttons answer taps only while the question itself is locked. Number inputs stay as
 * they are, both ways.
 */
export const lockAnswer = (isLocked: boolean): void => {
  $('input[type=radio], input[type=checkbox]').prop('disabled', isLocked);
  $('input:not([type]), input[type=text], textarea').prop('readonly', isLocked);
  $('td, button, .option').css('pointer-events', isLocked ? 'none' : 'auto');
  $('#review, #lesson').css('pointer-events', isLocked ? 'auto' : 'none');
};
