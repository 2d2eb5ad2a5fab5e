import { whenReady } from '@/shared/pages/page/lib/signals';

const post = (...fields: string[]) => window.ReactNativeWebView?.postMessage(fields.join('---'));

whenReady(() => {
  // What a teacher wrote may hold elements of the same classes.
  $('.question > .container').on('click', function () {
    const option = $(this);
    option
      .attr('aria-checked', 'true')
      .siblings()
      .attr('aria-checked', 'false')
      .children('.answer')
      .removeClass('selected');
    option.children('.answer').addClass('selected');
    post('questionValue', option.attr('data-question') ?? '', option.attr('data-stepid') ?? '');
  });
  $('.childButton').on('click', () => post('ModalOpen', 'true'));
});
