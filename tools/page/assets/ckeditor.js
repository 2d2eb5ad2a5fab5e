/* What pages include as the editor: the real one is fetched when a page creates an editor. */
(() => {
  const address = document.currentScript.src.replace(/[^/]*$/, 'ckeditor-classic.js');
  const create = (element, options) =>
    new Promise((resolve, reject) => {
      if (!element) throw new Error('There is no element for an editor.');
      const script = document.createElement('script');
      script.src = address;
      script.onload = () => resolve(window.ClassicEditor.create(element, options));
      script.onerror = () => reject(new Error('The editor could not be loaded.'));
      document.head.appendChild(script);
    });
  window.ClassicEditor = { create };
})();
