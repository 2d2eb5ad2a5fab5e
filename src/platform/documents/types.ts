/** Copies a file to where it stays for good. Resolves with the copy's address. */
export type KeepFile = (address: string, name: string) => Promise<string>;
