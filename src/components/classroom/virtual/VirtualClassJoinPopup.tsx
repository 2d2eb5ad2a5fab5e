import { useState } from 'react';
import { alertErrApi } from '@/shared/alerts';
import { useLatest } from '@/shared/hooks/useLatest';
import { fetchViatualJoinClassAction } from '@/store/classroom/slice';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { JoinCard } from './JoinCard';
import { openMeeting } from './meetings';

type Props = { scheduleId: string; closeClassIn: () => void };

/** Asks for the address when the pupil joins. */
export const VirtualClassJoinPopup = ({ scheduleId, closeClassIn }: Props) => {
  const dispatch = useAppDispatch();
  const ask = useLatest();
  const [isJoining, setJoining] = useState(false);

  const join = async () => {
    const isWanted = ask();
    setJoining(true);
    const reply = await awaitRequest(dispatch, fetchViatualJoinClassAction, { scheduleId }).catch(
      () => undefined,
    );
    // The pupil has closed the card meanwhile.
    if (!isWanted()) return;
    if (reply?.data) await openMeeting(reply.data);
    else alertErrApi(undefined, reply?.message);
    if (isWanted()) setJoining(false);
  };
  return <JoinCard isJoining={isJoining} onJoin={join} onClose={closeClassIn} />;
};
