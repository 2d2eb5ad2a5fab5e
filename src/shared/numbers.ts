const read = (value: unknown): number => Number.parseFloat(String(value)) || 0;
const toTwoDecimals = (value: number) => Math.round(value * 100) / 100;

type Numeric = number | string | null | undefined;

export const roundNumber = (value: Numeric): number => toTwoDecimals(read(value) + 0.00001);

export const roundNumberOne = (value: Numeric): number => Math.floor(read(value));

/** Up to the next whole number, forgiving the traces that divisions leave. */
export const roundNumberTwo = (value: Numeric): number => {
  const number = read(value);
  return number === 0 ? 0 : Math.ceil(toTwoDecimals(number + 0.001));
};

/** Whether there is a value to show: 0, an empty text and false are values. */
export const checkIsNullWithZero = (value: unknown): boolean =>
  value !== null && value !== undefined && !Number.isNaN(value);
