/**
 * Copies a file to where it stays; on phones until the next one whose name differs in its numbers alone.
 * Resolves with the copy's address.
 */
export type KeepFile = (address: string, name: string) => Promise<string>;
