/* Stands behind MathJax and its parts. */
const ajax = window.MathJax.Ajax;
const fetchFile = ajax.Require;
ajax.Require = function (file, ...rest) {
  if (typeof file === 'string' && file.endsWith('/TeX/fontdata.js')) {
    ajax.Require = fetchFile;
    fontData();
  }
  return fetchFile.call(this, file, ...rest);
};
for (const options of window.MathJax.AuthorConfig.waiting) window.MathJax.Hub.Config(options);
window.MathJax.Hub.Configured();
