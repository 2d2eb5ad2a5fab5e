import type { OtherTabs } from './types';

export const { onWrittenElsewhere, lockTab }: OtherTabs = {
  onWrittenElsewhere: (key, listener) =>
    window.addEventListener('storage', event => {
      if (event.key === key) listener();
    }),
  lockTab: () => {
    document.body.inert = true;
    document.body.style.opacity = '0.5';
  },
};
