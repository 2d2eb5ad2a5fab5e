import { StackActions, useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { getColorShema } from '@/shared/theme/editions';
import { useAppSelector } from '@/store/hooks';
import { submitTestDoneRequest } from '@/store/test-playing/slice';
import { TitleCard } from '../shared/dialogCards';
import { PlayerDialog } from '../shared/PlayerDialog';
import { useAsk } from '../shared/playerHooks';
import { DialogButton, DialogButtons, DialogText } from './dialogParts';

type Opening = { isTimeEnd: boolean };
export type ConfirmModalHandle = { show(opening: Opening): void };

type Props = {
  ref?: Ref<ConfirmModalHandle>;
  typeApp: TypeApp;
  testId: string;
  /** Resolves once every answer has arrived. */
  beforeSubmit: () => Promise<void>;
};

/** Of the result that follows; the product's for all others. */
const EDITIONS: TypeApp[] = [TypeApp.Corvane, TypeApp.Kids];

/** Hands the test in. Once the time is out there is no other way. */
export const ConfirmModal = ({ ref, typeApp, testId, beforeSubmit }: Props) => {
  const token = useAppSelector(state => state.auth.token);
  const isSubmitting = useAppSelector(state => state.testPlaying.loadingSubmit);
  const navigation = useNavigation();
  const ask = useAsk();
  const [visible, setVisible] = useState(false);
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
    setWaiting(true);
    try {
      await beforeSubmit();
    } catch {
      // Without a connection nothing can be handed in: the pupil presses again.
      return setWaiting(false);
    }
    setWaiting(false);
    try {
      await ask(submitTestDoneRequest, { token, params: { testId } });
      setVisible(false);
      navigation.dispatch(StackActions.replace('TestCoreResult', { testId, typeApp: edition }));
    } catch {
      // It stays open for another try.
    }
  };

  const close = () => setVisible(false);
  return (
    <PlayerDialog visible={visible} veil={0.6} onBack={isTimeEnd ? undefined : close}>
      <TitleCard
        title="Nộp bài Kiểm tra"
        titleColor={typeApp === TypeApp.Kids ? '#2b4182' : undefined}
      >
        <DialogText
          text={isTimeEnd ? 'Thời gian làm bài đã hết' : 'Bạn chắc chắn muốn nộp bài kiểm tra chứ?'}
        />
        <DialogButtons>
          {!isTimeEnd && <DialogButton title="Ở lại" onPress={close} />}
          <DialogButton
            title="Nộp bài"
            backgroundColor={getColorShema(edition).colorPrimary}
            isBusy={isWaiting || isSubmitting}
            onPress={submit}
          />
        </DialogButtons>
      </TitleCard>
    </PlayerDialog>
  );
};
