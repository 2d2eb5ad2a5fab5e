import { whenReady } from '@/shared/pages/page/lib/signals';
import { withoutLastBreak } from '../lib/answer';
import { attachmentAddresses } from '../lib/attachments';
import { page } from '../lib/page';
import { fitTextBox, onWritten } from '../lib/textBox';

whenReady(() => {
  onWritten($<HTMLInputElement>('.text-area'), ({ value }) =>
    page.postMessage('SendAnswer', {
      dataOptionText: [withoutLastBreak(value)],
      imageAnswer: attachmentAddresses(),
    }),
  );
  $('textarea#text-area').on('input', fitTextBox);
});
