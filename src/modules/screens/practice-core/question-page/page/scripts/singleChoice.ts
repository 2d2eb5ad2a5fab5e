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
    const id = value.trim() === '' || Number.isNaN(Number(value)) ? value : Number(value);
    page.postMessage('SendAnswer', { dataOptionId: [id] });
  });
});
