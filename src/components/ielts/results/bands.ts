/** Every band is the server's; here it only gets its one decimal. */
export const bandText = (band: number | null | undefined): string => Number(band ?? 0).toFixed(1);

export const CORRECT = 'green';
export const INCORRECT = 'red';
