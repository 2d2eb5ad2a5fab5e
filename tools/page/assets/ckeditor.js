/* What pages include as the editor: the real one is fetched when a page creates an editor. */
(() => {
  const address = document.currentScript.src.replace(/[^/]*$/, 'ckeditor-classic.js');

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

  const create = (element, options) =>
    new Promise((resolve, reject) => {
      if (!element) throw new Error('There is no element for an editor.');
      const fail = () => reject(new Error('The editor could not be loaded.'));
      const script = document.createElement('script');
      script.src = address;
      script.onload = () => {
        const editor = window.ClassicEditor;
        if (editor.create === create) fail();
        else resolve(editor.create(element, options));
      };
      script.onerror = fail;
      lendAll();
      document.head.appendChild(script);
    });
  window.ClassicEditor = { create };
})();
