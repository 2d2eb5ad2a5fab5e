/* Stands behind MathJax and its parts. */
const { Ajax: ajax, Callback: callback, Hub: hub } = window.MathJax;

const LONGEST_WAIT = 1000;

const useOwnFonts = output => {
  // The usual way measures the whole page for each font, again and again until it has come.
  output.PreloadWebFonts = () => {};
  output.Font.loadWebFont = ({ family, weight = 'normal', style = 'normal', testString }) => {
    const font = `${style} ${weight} 40px ${family}`;
    const done = callback({});
    if (document.fonts.check(font, testString)) done();
    else document.fonts.load(font, testString).then(done, done);
    // Safari never tells that a font doesn't come. Its sizes are known: it may come later, too.
    setTimeout(done, LONGEST_WAIT);
    return done;
  };
};

const fetchFile = ajax.Require;
ajax.Require = function (file, ...rest) {
  if (typeof file === 'string' && file.endsWith('/TeX/fontdata.js')) {
    ajax.Require = fetchFile;
    fontData();
    useOwnFonts(window.MathJax.OutputJax['HTML-CSS']);
  }
  return fetchFile.call(this, file, ...rest);
};

/**
 * Where a browser's line fails, the signs of a rarer font are drawn in another. The library would ask for
 * it again at once and without end, and no formula of the page would be set.
 */
hub.Register.MessageHook('file load error', ([, address]) => {
  const { DELIMITERS, FONTS } = window.MathJax.OutputJax['HTML-CSS'].FONTDATA;
  for (const name of Object.keys(FONTS)) if (address.endsWith(`/${FONTS[name]}`)) FONTS[name] = {};
  for (const sign of Object.keys(DELIMITERS)) {
    if (address.endsWith(`/fontdata-${DELIMITERS[sign].load}.js`)) delete DELIMITERS[sign];
  }
});

for (const options of window.MathJax.AuthorConfig.waiting) hub.Config(options);
hub.Configured();
