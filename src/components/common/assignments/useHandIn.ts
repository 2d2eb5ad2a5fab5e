import { useCallback } from 'react';
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { Globals } from '@/shared/globals';
import { assigmentPlayingApi } from '@/store/assigment-playing/api';
import { updateDigitalClassroomScreen } from '@/store/digital-classroom/slice';
import { useAppDispatch } from '@/store/hooks';
import type { ApiResponse } from '@/store/request/types';
import { submitProblem } from '@/store/school-online/submitProblem';

export const UNSENT_ANSWERS =
  'Chưa gửi được hết câu trả lời nên bài chưa được nộp. Bạn vui lòng kiểm tra kết nối mạng rồi thử lại.';

const HANDED_IN: number[] = [AssigmentInfoStatus.Submit, AssigmentInfoStatus.Done];

/** The reply to an earlier press may have been lost, or another device was quicker. */
export const isHandedIn = async (assignId: string): Promise<boolean> => {
  try {
    const { data } = await assigmentPlayingApi.getAssigmentInfo({ params: { assignId } });
    return HANDED_IN.includes(data.status);
  } catch {
    return false;
  }
};

/** Lists of homework show what has become of it. */
export const useListsUpdate = () => {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    Globals.updateListHomework?.();
    dispatch(updateDigitalClassroomScreen());
  }, [dispatch]);
};

/**
 * Hands a homework in by `submit`, the player's own request. Ends with nothing once the server has it
 * and the lists know, else with the reason for the pupil; rejects when there was no answer. Until then
 * nothing more may be answered: it may have arrived.
 *
 *     const handIn = useHandIn(assignId);
 *     const problem = await handIn(() => submitV2Assignment({ token, assignId }));
 *     if (problem) alertErrApi(isTimeEnd ? leave : undefined, problem);
 */
export const useHandIn = (assignId: string) => {
  const updateLists = useListsUpdate();
  return useCallback(
    async (submit: () => Promise<Partial<ApiResponse>>): Promise<string | undefined> => {
      const outcome = await submit().then(
        reply => ({ problem: submitProblem(reply) }),
        (error: unknown) => ({ error }),
      );
      const isDone = 'problem' in outcome && !outcome.problem;
      if (!isDone && !(await isHandedIn(assignId))) {
        if ('error' in outcome) throw outcome.error;
        return outcome.problem;
      }
      updateLists();
      return undefined;
    },
    [assignId, updateLists],
  );
};
