import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { Colors } from '@/shared/theme/editions';
import { FoxCard, TitleCard } from '../shared/dialogCards';
import { DialogButton, DialogButtons, DialogText } from '../shared/dialogParts';
import { PlayerDialog } from '../shared/PlayerDialog';

export type ModalExitHandle = { show(): void };

type Props = {
  ref?: Ref<ModalExitHandle>;
  typeApp: TypeApp;
  /** Sends what the page still holds. */
  beforeLeaving: () => Promise<void>;
};

const BY_FOX: TypeApp[] = [TypeApp.Corvane, TypeApp.Kids];

/** The way out of a test, which goes on without the pupil. */
export const ModalExit = ({ ref, typeApp, beforeLeaving }: Props) => {
  const navigation = useNavigation();
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }));

  const close = () => setVisible(false);
  const leave = async () => {
    close();
    await beforeLeaving();
    // The end of the time may have opened the result in the meantime.
    if (navigation.isFocused()) navigation.goBack();
  };

  const isFox = BY_FOX.includes(typeApp);
  return (
    <PlayerDialog visible={visible} veil={isFox ? 0.4 : 0.6} onBack={close}>
      {isFox ? (
        <FoxCard
          question="Bạn có chắc chắn muốn thoát bài kiểm tra này?"
          onLeave={leave}
          onStay={close}
        />
      ) : (
        <TitleCard title="Thoát bài Kiểm tra">
          <DialogText text="Bài tập vẫn chưa được nộp, bạn có chắc chắn muốn thoát không?" />
          <DialogButtons>
            <DialogButton title="Đóng" onPress={close} />
            <DialogButton
              title="Thoát"
              backgroundColor={Colors.velmora.colorPrimary}
              onPress={leave}
            />
          </DialogButtons>
        </TitleCard>
      )}
    </PlayerDialog>
  );
};
