/*
 * Asks the server about a virtual class and, if the reply has data, shows the join popup for it.
 */
import { useState } from 'react';
import { alertErrApi } from '@/shared/alerts';
import { useLatest } from '@/shared/hooks/useLatest';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { usePause } from '@/shared/hooks/usePause';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { fetchViatualJoinClassAction } from '@/store/classroom/slice';
import type { VirtualClassSchedule } from '@/store/classroom/types';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { TimetableJoinPopup } from '../virtual/TimetableJoinPopup';

/** The way from a period into its virtual class: the server is asked where it meets. */
export const useJoin = () => {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const ask = useLatest();
  const pause = usePause();
  // Id of the class whose request is under way; the row with this id shows a spinner.
  const [joining, setJoining] = useState<string>();
  const [joined, setJoined] = useState<VirtualClassSchedule>();
  useOnLeave(() => setJoined(undefined));

  const join = async (virtual: VirtualClassSchedule) => {
    const { scheduleId } = virtual;
    const isNewest = ask();
    setJoining(scheduleId);
    const reply = await awaitRequest(dispatch, fetchViatualJoinClassAction, { scheduleId }).catch(
      () => undefined,
    );
    // An outdated reply leaves `joining` alone, because by then it belongs to the newer request.
    if (!isNewest()) return;
    setJoining(undefined);
    if (!navigation.isFocused()) return;
    // A failed request and a reply without data end in the same alert, with the server's message
    // if there is one.
    if (!reply?.data) return alertErrApi(undefined, reply?.message);
    await pause(500);
    // Focus is asked again, since the pupil may have left during the pause, after the leave hook
    // had already cleared the popup.
    if (navigation.isFocused()) setJoined(virtual);
  };
  const joinPopup = joined && (
    <TimetableJoinPopup data={joined} onPressClose={() => setJoined(undefined)} />
  );
  return { join, joining, joinPopup };
};
