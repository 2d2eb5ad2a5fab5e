/** For browsers only: phones open routes by touch. */
export const offerNavigation = (): void => {};
