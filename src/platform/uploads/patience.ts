/** Bytes a millisecond. On a line that is slower still, nobody waits for a file. */
const SLOWEST_LINE = 3;

/** Milliseconds until an upload is given up: with the same for every size, slow lines never bring a large file. */
export const patienceFor = (bytes: number, timeout: number) => timeout + bytes / SLOWEST_LINE;
