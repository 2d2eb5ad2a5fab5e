/**
 * Screens report what a pupil does here. Nothing is sent or kept: the reports that count go through
 * the exam player's own tracker.
 */
export const examTracker = {
  trackWithProperties: async (_category: string, _properties: object): Promise<void> => {},
  reset: (): void => {},
};
