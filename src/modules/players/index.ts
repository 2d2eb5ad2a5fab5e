/** What other engines take from the players. */
export { type LoadingOverlayHandle, LogoLoadingOverlay } from './shared/LogoLoadingOverlay';
