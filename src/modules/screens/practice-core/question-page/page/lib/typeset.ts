/** MathJax 2, as far as we use it. The library may be missing: a page must work without. */
type Hub = {
  Config(options: object): void;
  Queue(...steps: (unknown[] | (() => void))[]): void;
};

export const hub = (): Hub | undefined => (window as { MathJax?: { Hub?: Hub } }).MathJax?.Hub;

/** Sets the formulas of the whole page. Ones that are set already stay as they are. */
export const typeset = (done?: () => void): void => {
  const mathJax = hub();
  mathJax?.Queue(['Typeset', mathJax]);
  if (done) mathJax ? mathJax.Queue(done) : done();
};
