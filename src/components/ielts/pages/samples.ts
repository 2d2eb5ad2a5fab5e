/** What browser tests and tools build pages with. */
export * as list from './list';
export * as reading from './reading';
export * as results from './results';
export * as writing from './writing';
