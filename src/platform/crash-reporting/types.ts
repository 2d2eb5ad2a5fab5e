export type CrashRecord = { error: unknown; name: string };
export type CrashSink = (record: CrashRecord) => void;

export type CrashReporting = {
  /** Notes an error that the app survived. Never throws. */
  recordError(error: unknown, name: string): void;
  /** Sends the records elsewhere, for tests and the browser; null sends them home again. */
  setCrashSink(sink: CrashSink | null): void;
};
