import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { getColorShema } from '@/shared/theme/editions';
import { useAppSelector } from '@/store/hooks';
import { Refusal } from '@/store/test-playing/receipt';
import { TitleCard } from '../shared/dialogCards';
import { DialogButton, DialogButtons, DialogText } from '../shared/dialogParts';
import { PlayerDialog } from '../shared/PlayerDialog';

type Opening = { isTimeEnd: boolean };
export type ConfirmModalHandle = {
  show(opening: Opening): void;
  /** The time isn't out: somebody had set the phone's clock. */
  takeBackEnd(): void;
  /** For a test that turns out to be closed. */
  showResult(): void;
};

export type HandingIn = {
  isWanted: () => boolean;
  /** Only with every answer; without it, those that can't be brought in are given up. */
  isComplete: boolean;
};
/** The numbers of the questions whose answers could not be brought in. */
export type TestOutcome = 'done' | 'unwanted' | { missing: number[] };

type Props = {
  ref?: Ref<ConfirmModalHandle>;
  typeApp: TypeApp;
  testId: string;
  /** Sends what is still unsent, then, if the pupil still wants it, closes the test. */
  handIn: (how: HandingIn) => Promise<TestOutcome>;
};

/** Of the result that follows; the product's for all others. */
const EDITIONS: TypeApp[] = [TypeApp.Corvane, TypeApp.Kids];

/** Why the test is still open: the questions whose answers are missing, or what came of the closing. */
type Trouble = number[] | string;

const textOf = (isWaiting: boolean, trouble: Trouble | undefined, isTimeEnd: boolean): string => {
  if (isWaiting) return 'Đang gửi câu trả lời của bạn…';
  if (typeof trouble === 'string') return `Chưa nộp được bài. ${trouble}`;
  if (trouble) {
    const which = trouble.length > 0 ? `câu ${trouble.join(', ')}` : 'hết câu trả lời';
    return `Chưa gửi được ${which}. Nếu nộp ngay, phần chưa gửi sẽ không được tính điểm.`;
  }
  return isTimeEnd ? 'Thời gian làm bài đã hết' : 'Bạn chắc chắn muốn nộp bài kiểm tra chứ?';
};

/** Hands the test in. Once the time is out there is no other way. */
export const ConfirmModal = ({ ref, typeApp, testId, handIn }: Props) => {
  const isSubmitting = useAppSelector(state => state.testPlaying.loadingSubmit);
  const navigation = useScreenNavigation();
  const [visible, setVisible] = useState(false);
  /** Counts the presses and the changes of mind: only the last press may close the test. */
  const decision = useRef(0);
  const [isTimeEnd, setTimeEnd] = useState(false);
  const [isWaiting, setWaiting] = useState(false);
  const [trouble, setTrouble] = useState<Trouble>();

  const edition = EDITIONS.includes(typeApp) ? typeApp : TypeApp.Velmora;

  const isLeaving = useRef(false);
  const showResult = () => {
    // Several replies may say at once that the test is closed.
    if (isLeaving.current) return;
    isLeaving.current = true;
    // A "Nộp bài" that still waits must not close what another device may begin anew.
    decision.current += 1;
    setVisible(false);
    navigation.replace('TestCoreResult', { testId, typeApp: edition });
  };

  const takeBackEnd = () => {
    setTimeEnd(false);
    if (isTimeEnd) close();
  };

  useImperativeHandle(ref, () => ({
    takeBackEnd,
    show: opening => {
      setVisible(true);
      // An answer's reply may still ask whether to hand in.
      setTimeEnd(isOver => (visible && isOver) || opening.isTimeEnd);
    },
    showResult,
  }));

  const submit = async (isComplete: boolean) => {
    decision.current += 1;
    const mine = decision.current;
    const isWanted = () => mine === decision.current;
    setWaiting(true);
    try {
      const outcome = await handIn({ isWanted, isComplete });
      if (outcome === 'done') return showResult();
      if (outcome !== 'unwanted' && isWanted()) setTrouble(outcome.missing);
    } catch (reason) {
      const why = reason instanceof Refusal && reason.message;
      if (isWanted()) setTrouble(why || 'Bạn hãy thử lại nhé.');
    }
    if (isWanted()) setWaiting(false);
  };

  const close = () => {
    // With the test itself on its way, whatever the pupil went on to answer would be lost.
    if (isSubmitting) return;
    decision.current += 1;
    setWaiting(false);
    setTrouble(undefined);
    setVisible(false);
  };
  return (
    <PlayerDialog visible={visible} veil={0.6} onBack={isTimeEnd ? undefined : close}>
      <TitleCard
        title="Nộp bài Kiểm tra"
        titleColor={typeApp === TypeApp.Kids ? COLORS.DARK_BLUE : undefined}
      >
        <DialogText text={textOf(isWaiting, trouble, isTimeEnd)} />
        <DialogButtons>
          {!isTimeEnd && <DialogButton title="Ở lại" onPress={close} />}
          <DialogButton
            title={Array.isArray(trouble) ? 'Thử lại' : 'Nộp bài'}
            backgroundColor={getColorShema(edition).colorPrimary}
            isBusy={isWaiting}
            onPress={() => submit(true)}
          />
        </DialogButtons>
        {Array.isArray(trouble) && !isWaiting && (
          <DialogButtons>
            <DialogButton title="Vẫn nộp" onPress={() => submit(false)} />
          </DialogButtons>
        )}
      </TitleCard>
    </PlayerDialog>
  );
};
