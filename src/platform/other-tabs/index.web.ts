import type { OtherTabs } from './types';

export const { onWrittenElsewhere }: OtherTabs = {
  onWrittenElsewhere: (key, listener) =>
    window.addEventListener('storage', event => {
      if (event.key === key) listener();
    }),
};
