export type OtherTabs = {
  /** Calls back when another tab of this browser has written the record of this name. */
  onWrittenElsewhere(key: string, listener: () => void): void;
  /** Nobody can use this tab any more. It still works, until it starts anew. */
  lockTab(): void;
};
