/*
 * Offers to go on or to leave, in an alert that opens through the ref; the component draws
 * nothing. Only "Thoát" has a handler, which goes back one screen.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle } from 'react';
import { showAlert } from '@/platform/alert';
import type { TypeApp } from '@/shared/constants/playerEnums';

export type PauseModalHandle = { show(): void };

export type PauseModalProps = {
  ref?: Ref<PauseModalHandle>;
  typeApp: TypeApp;
  problemId: string;
};

/** The only way out of an unfinished practice. */
export const PauseModal = ({ ref }: PauseModalProps) => {
  const navigation = useNavigation();
  // Without a dependency list the handle is renewed after each render, along with `navigation`.
  useImperativeHandle(ref, () => ({
    show: () =>
      showAlert('Tạm dừng', '', [
        { text: 'Tiếp tục', style: 'cancel' },
        { text: 'Thoát', onPress: () => navigation.goBack() },
      ]),
  }));
  return null;
};
