/** MathJax 2, as far as we use it. The library may be missing: a page must work without. */
type Hub = {
  Config(options: object): void;
  Queue(...steps: (unknown[] | (() => void))[]): void;
};

export const hub = (): Hub | undefined => (window as { MathJax?: { Hub?: Hub } }).MathJax?.Hub;

/** Sets the formulas of the elements, or of the whole page. */
export const typeset = (elements?: Element[], done?: () => void): void => {
  const mathJax = hub();
  mathJax?.Queue(['Typeset', mathJax, elements]);
  if (done) mathJax ? mathJax.Queue(done) : done();
};
