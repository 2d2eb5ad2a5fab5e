/* What pages include as the editor: the real one comes only with a place for it. */
(() => {
  const address = document.currentScript.src.replace(/[^/]*$/, 'ckeditor/editor.js');

  /** What the editor expects of a browser and our oldest phones lack. */
  const lend = (owner, name, value) => {
    if (!owner[name]) Object.defineProperty(owner, name, { value, configurable: true });
  };
  const lendAll = () => {
    lend(window, 'globalThis', window);
    lend(Object, 'fromEntries', entries => {
      const record = {};
      for (const [key, value] of entries) record[key] = value;
      return record;
    });
    lend(Array.prototype, 'flat', function () {
      return [].concat(...this);
    });
    lend(Array.prototype, 'flatMap', function (change, self) {
      return [].concat(...this.map(change, self));
    });
    lend(String.prototype, 'matchAll', function (pattern) {
      const matches = [];
      this.replace(pattern, (...match) => {
        const groups = match.slice(
          0,
          match.findIndex(part => typeof part === 'number'),
        );
        matches.push(Object.assign(groups, { index: match[groups.length], input: String(this) }));
      });
      return matches;
    });
  };

  let loading;
  const load = () =>
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = address;
      script.onload = resolve;
      script.onerror = () => reject(new Error('The editor could not be loaded.'));
      lendAll();
      document.head.appendChild(script);
    });

  const create = async (element, options) => {
    loading = loading || load();
    await loading;
    if (window.ClassicEditor.create === create) throw new Error('The editor could not start.');
    return window.ClassicEditor.create(element, options);
  };
  window.ClassicEditor = { create };

  // The page will create an editor: the browser can read the library while it gets ready.
  if (document.querySelector('#container-fluid:not([result]) #editor')) loading = load();
})();
