import { whenReady } from '@/shared/pages/page/lib/signals';
import { attachmentAddresses } from '../lib/attachments';
import { page } from '../lib/page';
import { fitTextBox } from '../lib/textBox';

whenReady(() => {
  $<HTMLInputElement>('.text-area').on('change', function () {
    page.postMessage('SendAnswer', {
      dataOptionText: [this.value],
      imageAnswer: attachmentAddresses(),
    });
  });
  $('textarea#text-area').on('input', fitTextBox);
});
