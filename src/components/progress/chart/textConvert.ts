/** A name that fits under a point of the chart: cut at a blank where there is one. */
export const textConvert = (text: string | undefined, limit: number): string => {
  const name = text ?? '';
  if (name.length <= limit) return name;
  const blank = name.lastIndexOf(' ', limit);
  return `${name.slice(0, blank > 0 ? blank : limit)}...`;
};
