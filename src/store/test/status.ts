/** The pupil's state of a test. */
export const TestStatus = { start: 0, doing: 1, done: 2, marking: 4 } as const;
