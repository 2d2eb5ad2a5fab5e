import { useState } from 'react';

/** Whether something has ever been open. A dialog that nobody opens needn't cost a screen anything. */
export const useWasOpened = (isOpen: boolean): boolean => {
  const [was, setWas] = useState(isOpen);
  if (isOpen && !was) setWas(true);
  return was || isOpen;
};
