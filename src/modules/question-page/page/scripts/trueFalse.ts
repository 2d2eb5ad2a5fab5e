import { whenReady } from '@/shared/pages/page/lib/signals';
import { sendTexts } from '../lib/answer';
import { optionRows } from '../lib/rows';

const VIEWS = '.typeview-undefined, .typeview-0, .typeview-5';

whenReady(() => {
  const rows = optionRows().filter((_, row) => $(row).closest(VIEWS).length > 0);
  const choices = (row: JQuery) => row.children('.option-bool').children(':radio');
  choices(rows).on('change', () =>
    sendTexts(
      rows.toArray().map(row => choices($(row)).filter(':checked').attr('value') ?? 'null'),
    ),
  );
});
