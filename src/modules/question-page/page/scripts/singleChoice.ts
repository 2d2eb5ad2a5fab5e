import { whenReady } from '@/shared/pages/page/lib/signals';
import { page } from '../lib/page';
import { optionRows } from '../lib/rows';

const CHOSEN = 'option-container-select ans-container-select ans-text-select';

whenReady(() => {
  const rows = optionRows();
  rows.on('click', function () {
    const option = $(this);
    const others = rows.not(option);
    others.add(others.find('*')).removeClass(CHOSEN);
    option.addClass('option-container-select');
    option.children('.ans-container').addClass('ans-container-select');
    option.find('> .ans-container > .ans-text').addClass('ans-text-select');

    const value = option.attr('value') ?? '';
    // A number only where nothing of the id gets lost by it.
    const id = String(Number(value)) === value ? Number(value) : value;
    page.postMessage('SendAnswer', { dataOptionId: [id] });
  });
});
