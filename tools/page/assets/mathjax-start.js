/*
 * Stands before MathJax and its parts. All of them came with the app: a formula needn't wait for
 * what the library would fetch, try out or look up on a page of the open web.
 */
const root = document.currentScript.src.replace(/\/[^/]*$/, '');

/** As "tan" is one. */
const FUNCTIONS = ['tg', 'cotg', 'cotan', 'arctg', 'arccot', 'arccotg'];

/** Units in words, as in "\kilo\metre\per\hour". */
const UNITS = new Map(
  [
    'per:/ squared:^2 cubed:^3 percent:\\% degreeCelsius:{\\celsius}',
    'mega:M kilo:k hecto:h deci:d centi:c milli:m nano:n pico:p metre:m meter:m litre:l liter:l',
    'gram:g kilogram:kg mole:mol kelvin:K second:s minute:min hour:h newton:N pascal:Pa joule:J watt:W',
    'ampere:A volt:V coulomb:C farad:F henry:H tesla:T weber:Wb hertz:Hz electronvolt:eV',
  ]
    .join(' ')
    .split(' ')
    .map(unit => unit.split(':')),
);

/** Commands that are the unit itself, as in "\km\per\h". */
const SHORT_UNIT = /^[kMcdmnp]?(?:[msglhLAVWJNKFH]|Hz|Pa|eV|mol|Wh)$/;

/** These stand before a unit. */
const POWERS = { square: '\\squared', cubic: '\\cubed' };
const POWER = /\\(square|cubic)((?: *\\(?:kilo|deci|centi|milli))? *\\[a-z]+)/gi;

const unitOf = text => {
  const letters = text
    .replace(POWER, (_, power, unit) => unit + POWERS[power])
    .replace(
      /\\([a-z]+) */gi,
      (command, name) => UNITS.get(name) ?? (SHORT_UNIT.test(name) ? name : `${command} `),
    );
  return `\\mathrm{${letters}}`;
};
/** In braces, a comma is followed by no blank. */
const numberOf = text =>
  text.replace(/ *e *([-+]?\d+) *$/i, '\\cdot 10^{$1}').replace(/(\d)([.,])(?=\d)/g, '$1{$2}');

/** Numbers and units as the package "siunitx" takes them. */
const AMOUNTS = {
  num: numberOf,
  ang: value =>
    value
      .split(';')
      .map((part, at) => part && numberOf(part) + ['^\\circ ', "'", "''"][at])
      .join(''),
  si: unitOf,
  SI: (value, unit) => `${numberOf(value)}\\,${unitOf(unit)}`,
};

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
    const { Definitions, Parse, prefilterHooks } = window.MathJax.InputJax.TeX;
    const { environment, macros } = Definitions;
    environment.dcases = ['Array', null, '\\{', '.', 'll', null, '.2em', 'D'];
    for (const name of FUNCTIONS) macros[name] = 'NamedFn';
    for (const name of Object.keys(AMOUNTS)) macros[name] = 'Amount';
    // It comes with chemistry, which is fetched for a page that needs it.
    macros.pu = ['Extension', 'mhchem'];
    // MathType may add a formula's own data, as comments.
    prefilterHooks.Add(data => {
      if (data.math.includes('MathType!')) data.math = data.math.replace(/(^|[^\\])%.*/gm, '$1');
    });
    const { InternalText } = Parse.prototype;
    Parse.Augment({
      // Nobody writes comments into a question: it is a per cent sign.
      Comment(sign) {
        this.csMathchar7(sign, '0025');
      },
      InternalText(text, ...rest) {
        return InternalText.call(this, text.replace(/\\%/g, '%'), ...rest);
      },
      Amount(name) {
        this.GetBrackets(name);
        const write = AMOUNTS[name.slice(1)];
        const values = Array.from({ length: write.length }, () => this.GetArgument(name));
        this.string = `{${write(...values)}}${this.string.slice(this.i)}`;
        this.i = 0;
      },
    });
  });
  // MathType writes a system of equations as "align", and several into one formula.
  Hub.Register.StartupHook('TeX AMSmath Ready', () => {
    const { Definitions, Parse } = window.MathJax.InputJax.TeX;
    Parse.Augment({ checkEqnEnv() {} });
    // Not all teachers begin the lines of a system with "&".
    const { environment } = Definitions;
    environment.system = environment.aligned.map(part => (/^(rl)+$/.test(part) ? 'll' : part));
  });
  // Older names of "ce".
  Hub.Register.StartupHook('TeX mhchem Ready', () => {
    const { macros } = window.MathJax.InputJax.TeX.Definitions;
    macros.cee = macros.cf = 'CE';
  });
};

/** Of packages that the library lacks: teachers use them. */
const Macros = {
  heva: ['\\left\\{\\begin{system}#1\\end{system}\\right.', 1],
  hoac: ['\\left[\\begin{system}#1\\end{system}\\right.', 1],
  wideparen: ['\\overparen{#1}', 1],
  overarc: ['\\overparen{#1}', 1],
  vv: ['\\overrightarrow{#1}', 1],
  bm: ['\\boldsymbol{#1}', 1],
  N: '\\mathbb{N}',
  Z: '\\mathbb{Z}',
  Q: '\\mathbb{Q}',
  R: '\\mathbb{R}',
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
    mhchem: { legacy: false },
    extensions: ['AMSmath.js', 'AMSsymbols.js', 'noErrors.js', 'noUndefined.js', 'autoload-all.js'],
  },
  // Our own fonts at once, instead of a search for installed ones.
  'HTML-CSS': { availableFonts: [], preferredFont: null, webFont: 'TeX' },
  menuSettings: { zoom: 'None' },
  AuthorInit: prepare,
};
