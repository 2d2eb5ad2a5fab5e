/** The essay's box is as high as its text. */
export const fitTextBox = (): void => {
  $('textarea#text-area').each((_, box) => {
    box.style.height = 'auto';
    box.style.height = `${box.scrollHeight + box.offsetHeight - box.clientHeight}px`;
  });
};
