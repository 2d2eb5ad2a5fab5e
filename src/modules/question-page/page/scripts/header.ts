/*
 * Turns taps on buttons into messages, reading their ids from attributes at the time of the tap,
 * and gives `page` two functions that fold and unfold a long text.
 */
import { whenReady } from '@/shared/pages/page/lib/signals';
import { page } from '../lib/page';

const stepId = () => $('#container-fluid').attr('step-id');

whenReady(() => {
  $('#warning').on('click', () => page.postMessage('Warning', undefined));
  $('#bookmark').on('click', function () {
    // The message carries the wanted state, the opposite of the present one. A button without the
    // attribute counts as unmarked, so its tap sends true.
    const isBookmark = $(this).attr('bookmark-status') !== 'true';
    page.postMessage('BookMark', { numberQuestion: $(this).attr('value') ?? '', isBookmark });
  });
  $('#review').on('click', function () {
    page.postMessage('Review', { flashcardId: $(this).attr('value') });
  });
  $('#lesson').on('click', function () {
    page.postMessage('Lesson', { flashcardVideo: $(this).attr('value'), stepId: stepId() });
  });
  $('#review-late').on('click', () => page.postMessage('ReViewLate', { stepId: stepId() }));
});

page.shortContentHtml = () => {
  $('.content-html-long').removeClass('show');
  $('.content-html-short').css('display', 'inline');
  $('html, body').animate({ scrollTop: 0 }, 500);
};

page.moreContentHtml = () => {
  $('.content-html-long').addClass('show');
  $('.content-html-short').hide();
};
