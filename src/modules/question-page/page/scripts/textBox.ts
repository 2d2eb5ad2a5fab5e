import { attachmentAddresses } from '../lib/attachments';
import { page } from '../lib/page';

$(() => {
  $<HTMLInputElement>('.text-area').on('change', function () {
    page.postMessage('SendAnswer', {
      dataOptionText: [this.value],
      imageAnswer: attachmentAddresses(),
    });
  });
  // The box grows with its text.
  $('textarea#text-area').on('input', function () {
    this.style.height = 'auto';
    this.style.height = `${this.scrollHeight}px`;
  });
});
