import { type Ref, useImperativeHandle, useState } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { TitleCard } from './dialogCards';
import { DialogButton, DialogButtons, DialogText } from './dialogParts';
import { PlayerDialog } from './PlayerDialog';

export type ExitModalHandle = { show(): void; hide(): void };

type Props = {
  ref?: Ref<ExitModalHandle>;
  typeApp: TypeApp;
  title: string;
  text: string;
  /** Runs before the screen is left. */
  callData: () => Promise<void>;
};

export const dialogColor = (typeApp: TypeApp) =>
  typeApp === TypeApp.Kids ? COLORS.KIDS_VIOLET : COLORS.DARK_BLUE;

/** The way out of a homework or an exam that isn't handed in. */
export const ExitModal = ({ ref, typeApp, title, text, callData }: Props) => {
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
      <TitleCard title={title}>
        <DialogText text={text} />
        <DialogButtons>
          <DialogButton title="Ở lại" onPress={hide} />
          <DialogButton title="Thoát" backgroundColor={dialogColor(typeApp)} onPress={leave} />
        </DialogButtons>
      </TitleCard>
    </PlayerDialog>
  );
};
