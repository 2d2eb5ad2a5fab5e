/*
 * Stands before MathJax and its parts. All of them came with the app: a formula needn't wait for
 * what the library would fetch, try out or look up on a page of the open web.
 */
const root = document.currentScript.src.replace(/\/[^/]*$/, '');

/** Runs as soon as the library has its tools, before it begins with anything. */
const prepare = () => {
  const { Ajax, Callback, HTML, Hub } = window.MathJax;
  Ajax.config.root = root;
  // A revision behind a file's name would only hide that the file is here.
  Ajax.fileRev = () => '';
  // Styles count at once, also in the oldest browsers that we serve.
  Ajax.timer.create = (whenReady, node) => {
    const done = Callback(whenReady);
    if (node.nodeName === 'STYLE') done(Ajax.STATUS.OK);
    else node.onload = () => done(Ajax.STATUS.OK);
    return done;
  };
  // Nobody can open the menu whose settings it would ask the browser for.
  HTML.Cookie.Get = (_name, settings) => settings;
  // Pauses that let a reader scroll meanwhile. Ours sees nothing before all is set.
  Hub.processSectionDelay = 0;
  Hub.processUpdateDelay = 0;
  Hub.Register.StartupHook('TeX Jax Ready', () => {
    const { environment } = window.MathJax.InputJax.TeX.Definitions;
    environment.dcases = ['Array', null, '\\{', '.', 'll', null, '.2em', 'D'];
  });
};

/** Of packages that the library lacks: lessons use them. */
const Macros = {
  degree: '{}^\\circ',
  celsius: '{}^\\circ\\mathrm{C}',
  ohm: '\\Omega',
  micro: '\\mu',
  perthousand: '\\text{‰}',
  coloneqq: '\\mathrel{:=}',
};

window.MathJax = {
  waiting: window.MathJax.Hub.configs,
  root: root,
  delayStartupUntil: 'configured',
  extensions: ['tex2jax.js'],
  TeX: {
    Macros,
    extensions: ['AMSmath.js', 'AMSsymbols.js', 'noErrors.js', 'noUndefined.js', 'autoload-all.js'],
  },
  // Our own fonts at once, instead of a search for installed ones.
  'HTML-CSS': { availableFonts: [], preferredFont: null, webFont: 'TeX' },
  menuSettings: { zoom: 'None' },
  AuthorInit: prepare,
};
