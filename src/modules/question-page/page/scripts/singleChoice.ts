import { page } from '../lib/page';

const CHOSEN = 'option-container-select ans-container-select ans-text-select';

$(() => {
  $('.option').on('click', function () {
    const option = $(this);
    const others = option.siblings();
    others.add(others.find('*')).removeClass(CHOSEN);
    option.addClass('option-container-select');
    option.find('.ans-container').addClass('ans-container-select');
    option.find('.ans-text').addClass('ans-text-select');

    const value = option.attr('value') ?? '';
    // A number only where nothing of the id gets lost by it.
    const id = String(Number(value)) === value ? Number(value) : value;
    page.postMessage('SendAnswer', { dataOptionId: [id] });
  });
});
