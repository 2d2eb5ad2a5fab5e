import { page } from './page';

type Editor = NonNullable<typeof page.editor> & {
  model: { document: { on(event: 'change:data', listener: () => void): void } };
};

declare const ClassicEditor: {
  create(host: HTMLElement, options: object): Promise<Editor>;
};

const toolbar = {
  items: ['bold', 'italic', '|', 'numberedList', 'bulletedList', '|', 'undo', 'redo'],
  // All of them fit, and old phones can't watch the width.
  shouldNotGroupWhenFull: true,
};

/** The library is fetched now: only pages with a rich text pay for it. */
export const createEditor = async (
  host: HTMLElement,
  saved: string,
  onChange: () => void,
): Promise<void> => {
  const editor = await ClassicEditor.create(host, { toolbar, initialData: saved });
  page.editor = editor;
  editor.model.document.on('change:data', onChange);
};
