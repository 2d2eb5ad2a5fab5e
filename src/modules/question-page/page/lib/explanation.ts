/** Whether there is anything to read or to look at under a title. */
export const hasContent = (block: JQuery): boolean =>
  block.text().trim() !== '' || block.find('img, svg, audio, video, iframe').length > 0;
