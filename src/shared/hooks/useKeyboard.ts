import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSteady } from './useSteady';

/** Whether the phone shows its keyboard. A browser never tells. */
export const useKeyboard = (onHide?: () => void): boolean => {
  const [isShown, setShown] = useState(false);
  const tellHidden = useSteady(() => onHide?.());
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setShown(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      setShown(false);
      tellHidden();
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [tellHidden]);
  return isShown;
};
