/**
 * Keeps every text at its drawn size, whatever font size the system is set to: question pages and
 * answer grids are laid out for it. Must run before any module that draws text is loaded.
 */
export type ConfigureTextProps = () => void;
