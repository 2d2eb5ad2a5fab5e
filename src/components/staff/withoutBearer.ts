/** People copy tokens together with the header's first word. */
export const withoutBearer = (text: string): string => text.replace(/^Bearer\s*/, '');
