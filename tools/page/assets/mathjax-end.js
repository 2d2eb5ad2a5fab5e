/* Stands behind MathJax and its parts. */
const { Ajax: ajax, Callback: callback, Hub: hub } = window.MathJax;

const useOwnFonts = output => {
  // The usual way measures the whole page for each font, again and again until it has come.
  output.PreloadWebFonts = () => {};
  output.Font.loadWebFont = ({ family, weight = 'normal', style = 'normal', testString }) => {
    const font = `${style} ${weight} 40px ${family}`;
    const done = callback({});
    if (document.fonts.check(font, testString)) done();
    else document.fonts.load(font, testString).then(done, done);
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
for (const options of window.MathJax.AuthorConfig.waiting) hub.Config(options);
hub.Configured();
