import type { ComponentType } from 'react';

/** The same placeholder several times. */
export const Repeated = ({ Row, count }: { Row: ComponentType; count: number }) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike.
  Array.from({ length: count }, (_, place) => <Row key={place} />);
