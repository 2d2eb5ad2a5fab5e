/** Lets those who have a mouse move rows that go on at the right. Once, at start. */
export type ShowScrollBars = () => void;
