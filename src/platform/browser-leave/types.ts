/** Asks before the page is left with what is only in it. Returns the function that ends it. */
export type AskBeforeLeaving = () => () => void;
