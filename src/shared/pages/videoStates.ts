/** What the page around an outside player tells of it. */
export const VIDEO_STATES = ['playing', 'paused', 'ended', 'full-screen', 'windowed'] as const;
export type VideoState = (typeof VIDEO_STATES)[number];
