import type { OtherTabs } from './types';

export const { onWrittenElsewhere }: OtherTabs = {
  onWrittenElsewhere: () => {},
};
