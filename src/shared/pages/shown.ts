/** A page's word to its web view once it can be read and answered, or has got ready for a question. */
export const PAGE_SHOWN = 'velmora-page-shown';
