/*
 * Tells the student through an alert that the practice is done; its one button leaves the screen.
 * The component draws nothing and acts only through its ref.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle } from 'react';
import { showAlert } from '@/platform/alert';
import type { TypeApp } from '@/shared/constants/playerEnums';

export type FinishModalHandle = {
  show(problemId: string): void;
  /** Kids and Tarv. */
  closeModal?(): void;
};

export type FinishModalProps = {
  ref?: Ref<FinishModalHandle>;
  typeApp: TypeApp;
  problemId: string;
  /** Kids: the exit button only closes the board. */
  typeExitButton?: 'close';
};

export const FinishModal = ({ ref }: FinishModalProps) => {
  const navigation = useNavigation();
  // `closeModal` is not provided here, so callers must allow for its absence.
  useImperativeHandle(ref, () => ({
    show: () =>
      showAlert('Bạn đã hoàn thành bài luyện', '', [
        { text: 'Thoát', onPress: () => navigation.goBack() },
      ]),
  }));
  return null;
};
