import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { EARLIER } from '@/components/common/assignments/lostHandIns';
import { tellNotHandedIn } from '@/components/common/assignments/useHandIn';
import { alertErrApi } from '@/shared/alerts';
import type { TypeApp } from '@/shared/constants/playerEnums';
import { useAwake } from '@/shared/hooks/useAwake';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { isOutage } from '@/store/http/transports';
import { TitleCard } from '../../shared/dialogCards';
import { DialogButton, DialogButtons, DialogText } from '../../shared/dialogParts';
import { dialogColor } from '../../shared/ExitModal';
import { PlayerDialog } from '../../shared/PlayerDialog';
import { type AskMissing, useMissing } from '../../shared/useMissing';

const NOT_HANDED_IN =
  'Bài làm chưa được nộp. Câu trả lời của bạn vẫn còn trên máy này. Bạn hãy thử lại nhé.';

export type ConfirmModalHandle = { show(opening: { isTimeEnd: boolean }): void };

/**
 * `problem` is why the server refuses. "earlier": it was in before, without the last changes.
 */
export type HomeworkOutcome = 'done' | 'earlier' | 'unwanted' | { problem: string };

type Props = {
  ref?: Ref<ConfirmModalHandle>;
  typeApp: TypeApp;
  /** The homework itself is under way: whatever the pupil went on to answer would be lost. */
  isOnItsWay: boolean;
  handIn: (
    isWanted: () => boolean,
    askMissing: AskMissing,
    isTimeOver: () => boolean,
  ) => Promise<HomeworkOutcome>;
};

/** Hands the homework in. Once the time is out there is no other way. */
export const ConfirmModal = ({ ref, typeApp, isOnItsWay, handIn }: Props) => {
  const navigation = useScreenNavigation();
  const [visible, setVisible] = useState(false);
  const [isTimeEnd, setTimeEnd] = useState(false);
  const [isBusy, setBusy] = useState(false);
  /** Counts the presses and the changes of mind: only the last press may hand in. */
  const decision = useRef(0);
  /** The time may end while the homework is on its way. */
  const isOver = useRef(false);

  useImperativeHandle(ref, () => ({
    show: opening => {
      setVisible(true);
      // An answer's reply may still ask whether to hand in.
      isOver.current ||= opening.isTimeEnd;
      setTimeEnd(isOver.current);
    },
  }));

  const leave = () => {
    setVisible(false);
    if (navigation.isFocused()) navigation.goBack();
  };

  const missing = useMissing({ isTimeEnd, onStay: () => stay() });
  useAwake(visible && isBusy && !missing.dialog);
  const submit = async () => {
    decision.current += 1;
    const mine = decision.current;
    const isWanted = () => mine === decision.current;
    // Whoever has gone on with the work meanwhile isn't asked.
    const askMissing: AskMissing = async (...question) =>
      isWanted() && missing.askMissing(...question);
    const tell = (text: string) =>
      tellNotHandedIn(text, isTimeEnd ? { retry: submit, leave } : undefined);
    setBusy(true);
    try {
      const outcome = await handIn(isWanted, askMissing, () => isOver.current);
      if (outcome === 'earlier') alertErrApi(undefined, EARLIER);
      if (outcome === 'done' || outcome === 'earlier') return leave();
      if (outcome === 'unwanted' || !isWanted()) return;
      tell(outcome.problem);
    } catch (reason) {
      if (!isWanted()) return;
      tell(isOutage(reason) ? 'Vui lòng kiểm tra kết nối mạng' : NOT_HANDED_IN);
    }
    setBusy(false);
  };

  const stay = () => {
    if (isOnItsWay) return;
    decision.current += 1;
    setBusy(false);
    setVisible(false);
  };

  return (
    <>
      <PlayerDialog
        visible={visible && !missing.dialog}
        veil={0.6}
        onBack={isTimeEnd ? undefined : stay}
      >
        <TitleCard title="Nộp bài Kiểm tra">
          <DialogText
            text={
              isTimeEnd ? 'Thời gian làm bài đã hết' : 'Bạn chắc chắn muốn nộp bài kiểm tra chứ?'
            }
          />
          <DialogButtons>
            {!isTimeEnd && !isOnItsWay && <DialogButton title="Ở lại" onPress={stay} />}
            <DialogButton
              title="Nộp bài"
              backgroundColor={dialogColor(typeApp)}
              isBusy={isBusy}
              onPress={submit}
            />
          </DialogButtons>
        </TitleCard>
      </PlayerDialog>
      {missing.dialog}
    </>
  );
};
