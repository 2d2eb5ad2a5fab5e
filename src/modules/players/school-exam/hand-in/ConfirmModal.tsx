/**
 * Handing in a school exam. Sent means: the server said so, or the state of the test makes up for a
 * lost reply. Once the time is over that state proves nothing, since the server closes tests by itself.
 * Whatever isn't sent says so, keeps its QR code and can be sent again: `isDone` on the device's record
 * would lock the pupil out, and only an accepted exam gets it.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useAwake } from '@/shared/hooks/useAwake';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { isLessThanTwoThirds } from '@/store/answers/records';
import { useAppSelector } from '@/store/hooks';
import type { ExamTestInfo } from '@/store/school-exam/types';
import { PlayerDialog } from '../../shared/PlayerDialog';
import { type AskMissing, useMissing } from '../../shared/useMissing';
import { ConfirmBody } from './ConfirmBody';
import { SuccessBoby } from './SuccessBoby';
import { type Outcome, useSubmission } from './useSubmission';

export type ConfirmModalHandle = {
  show(opening: { isTimeEnd: boolean }): void;
  /** The time isn't over after all. */
  withdraw(): void;
};

type Props = {
  ref?: Ref<ConfirmModalHandle>;
  typeApp: TypeApp;
  /** The exam's clock. */
  now: () => number;
  /**
   * Brings in what is still being typed or on its way, so that the store holds every answer. Resolves
   * with whether to hand in.
   */
  settle: (askMissing: AskMissing) => Promise<boolean>;
  /** The server has the test. The countdown must stop: its end would open the dialog again. */
  onAccepted: () => void;
};

/** A school may want pupils to stay for two thirds of the time. */
const isTooEarly = ({ canSubmitAnytime, startTime, endTime }: ExamTestInfo) =>
  !canSubmitAnytime && Boolean(endTime) && isLessThanTwoThirds(startTime, endTime);

/** Hands a school exam in, and shows the proof of it. */
export const ConfirmModal = ({ ref, typeApp, now, settle, onAccepted }: Props) => {
  const info = useAppSelector(state => state.examPlaying.examTestInfo);
  const pupil = useAppSelector(state => state.user.userJwt);
  const navigation = useScreenNavigation();
  const submission = useSubmission(now);
  const [isVisible, setVisible] = useState(false);
  const [isTimeEnd, setTimeEnd] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const [isOnItsWay, setOnItsWay] = useState(false);
  const [proof, setProof] = useState<{ code: string; outcome: Outcome }>();
  /** Counts the presses and the changes of mind: only the last press may hand in. */
  const decision = useRef(0);
  const isAccepted = useRef(false);
  /** Codes whose picture the pupil has. */
  const [savedCodes] = useState(() => new Set<string>());

  // While there is time, whoever was refused may go on.
  const isProven = proof && (isTimeEnd || proof.outcome !== 'refused');
  // A test that may have arrived takes no more answers.
  const missing = useMissing({
    isTimeEnd,
    onStay: () => isProven || stay(),
    stayTitle: isProven ? 'Quay lại' : undefined,
  });
  useAwake(isBusy && !missing.dialog);
  /** What is being made ready doesn't set out. */
  const halt = () => {
    decision.current += 1;
    missing.close();
    setBusy(false);
  };
  const stay = () => {
    if (isOnItsWay) return;
    halt();
    setVisible(false);
    setProof(undefined);
  };

  useImperativeHandle(ref, () => ({
    show: opening => {
      if (opening.isTimeEnd && !isAccepted.current) submission.noteTimeOver();
      setTimeEnd(isOver => isOver || opening.isTimeEnd);
      setVisible(true);
    },
    withdraw: async () => {
      setTimeEnd(false);
      if (isOnItsWay) return;
      halt();
      const mine = decision.current;
      // A test whose reply was lost may be in: then its proof stays.
      const mayGoOn = proof?.outcome !== 'unsent' || (await submission.isOpen());
      if (mayGoOn && mine === decision.current) stay();
    },
  }));

  const leave = () => {
    setVisible(false);
    if (navigation.isFocused()) navigation.goBack();
  };

  const submit = async () => {
    if (typeApp === TypeApp.Velmora && !isTimeEnd && info && isTooEarly(info)) {
      setVisible(false);
      showAlert('Chú ý', 'Bạn chỉ có thể nộp bài sau 2/3 thời gian làm bài');
      return;
    }
    decision.current += 1;
    const mine = decision.current;
    const isWanted = () => mine === decision.current;
    // Whoever has gone on with the exam meanwhile isn't asked. Nor is, about another look, who sends it
    // again: without a line each try would stop there.
    const askMissing: AskMissing = async (what, wait) =>
      isWanted() && ((isProven && what === 'look') || missing.askMissing(what, wait));
    setBusy(true);
    try {
      const mayHandIn = await settle(askMissing);
      if (!isWanted()) return;
      if (!mayHandIn) return setBusy(false);
      const code = submission.proof();
      setOnItsWay(true);
      const outcome = await submission.submit();
      if (outcome === 'accepted') {
        isAccepted.current = true;
        onAccepted();
      }
      if (outcome === 'closed') leave();
      else setProof({ code, outcome });
    } catch {
      // The pupil knows what is missing.
    }
    setOnItsWay(false);
    if (isWanted()) setBusy(false);
  };

  return (
    <>
      <PlayerDialog
        visible={isVisible && !missing.dialog}
        veil={0.6}
        onBack={isTimeEnd || isProven ? undefined : stay}
      >
        {isProven ? (
          <SuccessBoby
            name={pupil?.displayName || pupil?.userName || ''}
            userId={pupil?.userId ?? ''}
            title={info?.title ?? ''}
            strQrcode={proof.code}
            savedCodes={savedCodes}
            typeApp={typeApp}
            outcome={proof.outcome}
            loadingSubmit={isBusy}
            onRetry={submit}
            onExit={leave}
          />
        ) : (
          <ConfirmBody
            isTimeEnd={isTimeEnd}
            isOnItsWay={isOnItsWay}
            loadingSubmit={isBusy}
            onSubmit={submit}
            onClose={stay}
          />
        )}
      </PlayerDialog>
      {missing.dialog}
    </>
  );
};
