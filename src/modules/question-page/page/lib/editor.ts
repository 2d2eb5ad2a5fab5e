import { page } from './page';

type Editor = NonNullable<typeof page.editor> & {
  model: { document: { on(event: 'change:data', listener: () => void): void } };
};

declare const ClassicEditor: {
  create(host: HTMLElement, options: object): Promise<Editor>;
};

/** The answer is on its way, or checked. */
const LOCK = 'lock';

const toolbar = {
  items: ['bold', 'italic', '|', 'numberedList', 'bulletedList', '|', 'undo', 'redo'],
  // All of them fit, and old phones can't watch the width.
  shouldNotGroupWhenFull: true,
};

/** Until it is there, the browser gives the element with the id “editor” under the same name. */
export const openEditor = (): typeof page.editor =>
  page.editor instanceof Element ? undefined : page.editor;

/** The library is fetched now: only pages with a rich text pay for it. */
export const createEditor = async (
  host: HTMLElement,
  saved: string,
  onChange: () => void,
): Promise<void> => {
  const editor = await ClassicEditor.create(host, { toolbar, initialData: saved });
  page.editor = editor;
  editor.model.document.on('change:data', onChange);
  if (page.isLocked) editor.enableReadOnlyMode(LOCK);
};

export const lockEditor = (isLocked: boolean): void => {
  if (isLocked) openEditor()?.enableReadOnlyMode(LOCK);
  else openEditor()?.disableReadOnlyMode(LOCK);
};
