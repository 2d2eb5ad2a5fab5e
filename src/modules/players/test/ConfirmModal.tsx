import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { getColorShema } from '@/shared/theme/editions';
import { useAppSelector } from '@/store/hooks';
import { TitleCard } from '../shared/dialogCards';
import { PlayerDialog } from '../shared/PlayerDialog';
import { DialogButton, DialogButtons, DialogText } from './dialogParts';

type Opening = { isTimeEnd: boolean };
export type ConfirmModalHandle = { show(opening: Opening): void };

type Props = {
  ref?: Ref<ConfirmModalHandle>;
  typeApp: TypeApp;
  testId: string;
  /** Sends what is still unsent, then, if the pupil still wants it, closes the test. */
  handIn: (isWanted: () => boolean) => Promise<boolean>;
};

/** Of the result that follows; the product's for all others. */
const EDITIONS: TypeApp[] = [TypeApp.Corvane, TypeApp.Kids];

/** Hands the test in. Once the time is out there is no other way. */
export const ConfirmModal = ({ ref, typeApp, testId, handIn }: Props) => {
  const isSubmitting = useAppSelector(state => state.testPlaying.loadingSubmit);
  const navigation = useScreenNavigation();
  const [visible, setVisible] = useState(false);
  /** Counts the presses and the changes of mind: only the last press may close the test. */
  const decision = useRef(0);
  const [isTimeEnd, setTimeEnd] = useState(false);
  const [isWaiting, setWaiting] = useState(false);

  useImperativeHandle(ref, () => ({
    show: opening => {
      setVisible(true);
      // An answer's reply may still ask whether to hand in.
      setTimeEnd(isOver => (visible && isOver) || opening.isTimeEnd);
    },
  }));

  const edition = EDITIONS.includes(typeApp) ? typeApp : TypeApp.Velmora;

  const submit = async () => {
    decision.current += 1;
    const mine = decision.current;
    const isWanted = () => mine === decision.current;
    setWaiting(true);
    try {
      if (await handIn(isWanted)) {
        setVisible(false);
        navigation.replace('TestCoreResult', { testId, typeApp: edition });
      }
    } catch {
      // It stays open for another try.
    }
    if (isWanted()) setWaiting(false);
  };

  const close = () => {
    // With the test itself on its way, whatever the pupil went on to answer would be lost.
    if (isSubmitting) return;
    decision.current += 1;
    setWaiting(false);
    setVisible(false);
  };
  return (
    <PlayerDialog visible={visible} veil={0.6} onBack={isTimeEnd ? undefined : close}>
      <TitleCard
        title="Nộp bài Kiểm tra"
        titleColor={typeApp === TypeApp.Kids ? COLORS.DARK_BLUE : undefined}
      >
        <DialogText
          text={isTimeEnd ? 'Thời gian làm bài đã hết' : 'Bạn chắc chắn muốn nộp bài kiểm tra chứ?'}
        />
        <DialogButtons>
          {!isTimeEnd && <DialogButton title="Ở lại" onPress={close} />}
          <DialogButton
            title="Nộp bài"
            backgroundColor={getColorShema(edition).colorPrimary}
            isBusy={isWaiting}
            onPress={submit}
          />
        </DialogButtons>
      </TitleCard>
    </PlayerDialog>
  );
};
