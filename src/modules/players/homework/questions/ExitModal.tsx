import { type Ref, useImperativeHandle, useState } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { TitleCard } from '../../shared/dialogCards';
import { DialogButton, DialogButtons, DialogText } from '../../shared/dialogParts';
import { PlayerDialog } from '../../shared/PlayerDialog';

export type ExitModalHandle = { show(): void; hide(): void };

type Props = {
  ref?: Ref<ExitModalHandle>;
  typeApp: TypeApp;
  /** Runs before the screen is left. */
  callData: () => Promise<void>;
};

export const dialogColor = (typeApp: TypeApp) =>
  typeApp === TypeApp.Kids ? COLORS.KIDS_VIOLET : COLORS.DARK_BLUE;

/** The way out of a homework that isn't handed in. */
export const ExitModal = ({ ref, typeApp, callData }: Props) => {
  const navigation = useScreenNavigation();
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide }));

  const leave = async () => {
    hide();
    await callData();
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <PlayerDialog visible={visible} veil={0.6} onBack={hide}>
      <TitleCard title="Thoát bài Kiểm tra">
        <DialogText text="Bài làm vẫn chưa được nộp, Bạn chắc chắn muốn thoát bài kiểm tra chứ?" />
        <DialogButtons>
          <DialogButton title="Ở lại" onPress={hide} />
          <DialogButton title="Thoát" backgroundColor={dialogColor(typeApp)} onPress={leave} />
        </DialogButtons>
      </TitleCard>
    </PlayerDialog>
  );
};
