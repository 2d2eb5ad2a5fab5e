import type { ReactElement, ReactNode } from 'react';

/** For what may come at any time, as an opened link: it stands above every modal that is open. */
export type TopLayerComponent = (props: {
  visible: boolean;
  /** The phone's back button, or Escape. */
  onRequestClose: () => void;
  children: ReactNode;
}) => ReactElement | null;
