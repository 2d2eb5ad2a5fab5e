const kFormatter = (value: number) => (value > 999 ? `${(value / 1000).toFixed(1)}k` : `${value}`);

/** Nobody counts the questions of a subject: a section has about so many. */
export const formatK = (sections: number): string =>
  kFormatter(sections * (sections > 30 ? 307 : 288));
