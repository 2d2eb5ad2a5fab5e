import type { SetStatusBar, UseScreenBarStyle } from './types';

const themeColor = () => {
  const known = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  if (known) return known;
  const meta = document.createElement('meta');
  meta.name = 'theme-color';
  return document.head.appendChild(meta);
};

export const setStatusBar: SetStatusBar = ({ background }) => {
  if (background) themeColor().content = background;
};

export const useScreenBarStyle: UseScreenBarStyle = () => undefined;
