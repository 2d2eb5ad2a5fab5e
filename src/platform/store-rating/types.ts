/** Opens the system's rating dialog, or the app's page in the store where there is none. */
export type AskForRating = (storePage: string) => Promise<void>;
