/* Stands before MathJax itself: it knows neither its address nor that its parts come along. */
const root = document.currentScript.src.replace(/\/[^/]*$/, '');
window.MathJax = {
  waiting: window.MathJax.Hub.configs,
  root: root,
  delayStartupUntil: 'configured',
  extensions: ['tex2jax.js'],
  TeX: {
    extensions: ['AMSmath.js', 'AMSsymbols.js', 'noErrors.js', 'noUndefined.js', 'autoload-all.js'],
  },
  // Our own fonts at once, instead of a search for installed ones.
  'HTML-CSS': { availableFonts: [], webFont: 'TeX' },
  menuSettings: { zoom: 'None' },
  AuthorInit: () => {
    window.MathJax.Ajax.config.root = root;
  },
};
