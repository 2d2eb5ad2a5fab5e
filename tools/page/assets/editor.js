/*
 * The classic editor with what our toolbar needs, and with all that an essay may hold which was
 * written or pasted elsewhere: whatever it doesn't know, it would drop from the answer. The
 * ready-made build can no more for us and starts three times slower.
 */
import Autoformat from '@ckeditor/ckeditor5-autoformat/src/autoformat.js';
import Bold from '@ckeditor/ckeditor5-basic-styles/src/bold.js';
import Italic from '@ckeditor/ckeditor5-basic-styles/src/italic.js';
import BlockQuoteEditing from '@ckeditor/ckeditor5-block-quote/src/blockquoteediting.js';
import Clipboard from '@ckeditor/ckeditor5-clipboard/src/clipboard.js';
import ClassicEditor from '@ckeditor/ckeditor5-editor-classic/src/classiceditor.js';
import Enter from '@ckeditor/ckeditor5-enter/src/enter.js';
import ShiftEnter from '@ckeditor/ckeditor5-enter/src/shiftenter.js';
import HeadingEditing from '@ckeditor/ckeditor5-heading/src/headingediting.js';
import ImageBlockEditing from '@ckeditor/ckeditor5-image/src/image/imageblockediting.js';
import ImageInlineEditing from '@ckeditor/ckeditor5-image/src/image/imageinlineediting.js';
import ImageCaptionEditing from '@ckeditor/ckeditor5-image/src/imagecaption/imagecaptionediting.js';
import ImageStyleEditing from '@ckeditor/ckeditor5-image/src/imagestyle/imagestyleediting.js';
import PictureEditing from '@ckeditor/ckeditor5-image/src/pictureediting.js';
import LinkEditing from '@ckeditor/ckeditor5-link/src/linkediting.js';
import List from '@ckeditor/ckeditor5-list/src/list.js';
import MediaEmbedEditing from '@ckeditor/ckeditor5-media-embed/src/mediaembedediting.js';
import Paragraph from '@ckeditor/ckeditor5-paragraph/src/paragraph.js';
import PasteFromOffice from '@ckeditor/ckeditor5-paste-from-office/src/pastefromoffice.js';
import TableEditing from '@ckeditor/ckeditor5-table/src/tableediting.js';
import TableKeyboard from '@ckeditor/ckeditor5-table/src/tablekeyboard.js';
import TextTransformation from '@ckeditor/ckeditor5-typing/src/texttransformation.js';
import Typing from '@ckeditor/ckeditor5-typing/src/typing.js';
import Undo from '@ckeditor/ckeditor5-undo/src/undo.js';
import theme from 'ckeditor5/ckeditor5.css';

/** A third of the editor's start goes into its buttons and its look: writing can begin before. */
const dress = (editor, toolbar) => {
  document.head.appendChild(document.createElement('style')).textContent = theme;
  editor.ui.view.toolbar.fillFromConfig(toolbar, editor.ui.componentFactory);
};

/** A tap chooses a picture, which fills most of the box, and the next letter would take its place. */
const writeBehindPictures = editor => {
  const { model } = editor;
  editor.editing.view.getDomRoot().addEventListener('click', ({ target, currentTarget }) => {
    const chosen = model.document.selection.getSelectedElement();
    if (!chosen || editor.isReadOnly) return;
    // One may still be chosen from before: iPhones move the cursor after the click. Empty ground has no
    // place for a cursor, and a tap there chooses the picture beside it.
    if (target !== currentTarget && !target.closest('.ck-widget_selected')) return;
    const behind = model.createPositionAfter(chosen);
    const place = model.schema.getNearestSelectionRange(behind, 'forward');
    if (place?.isCollapsed) model.change(writer => writer.setSelection(place));
    else editor.execute('insertParagraph', { position: behind });
  });
};

/** In WebKit a word is still being composed once a script has left the box: it would be lost. */
const endWordsOnLeaving = ({ editing: { view } }) => {
  const root = view.getDomRoot();
  let word = '';
  for (const step of ['compositionstart', 'compositionupdate', 'compositionend']) {
    root.addEventListener(step, ({ data }) => {
      word = step === 'compositionend' ? '' : data;
    });
  }
  const end = () => {
    // Back in the box, WebKit tells no beginning of the next word.
    if (!word && !view.document.isComposing) return;
    root.dispatchEvent(new CompositionEvent('compositionend', { data: word, bubbles: true }));
  };
  root.addEventListener('blur', () => {
    // Whoever leaves the window is still in the box: Chromium then ends the word itself, right after this.
    if (document.activeElement === root) setTimeout(end);
    else end();
  });
};

class Editor extends ClassicEditor {
  static builtinPlugins = [
    Autoformat,
    BlockQuoteEditing,
    Bold,
    Clipboard,
    Enter,
    HeadingEditing,
    ImageBlockEditing,
    ImageCaptionEditing,
    ImageInlineEditing,
    ImageStyleEditing,
    Italic,
    LinkEditing,
    List,
    MediaEmbedEditing,
    Paragraph,
    PasteFromOffice,
    PictureEditing,
    ShiftEnter,
    TableEditing,
    TableKeyboard,
    TextTransformation,
    Typing,
    Undo,
  ];
}

window.ClassicEditor = {
  create: async (element, options) => {
    const toolbar = { ...options.toolbar, items: [] };
    const editor = await Editor.create(element, { ...options, toolbar });
    writeBehindPictures(editor);
    endWordsOnLeaving(editor);
    requestAnimationFrame(() => setTimeout(dress, 0, editor, options.toolbar));
    return editor;
  },
};
