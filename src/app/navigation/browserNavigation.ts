/** For browsers only: phones open routes by touch, and bring a back button. */
export const startBrowserNavigation = (): void => {};
