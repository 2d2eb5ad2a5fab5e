import type { OtherTabs } from './types';

export const { onWrittenElsewhere, lockTab }: OtherTabs = {
  onWrittenElsewhere: () => {},
  lockTab: () => {},
};
