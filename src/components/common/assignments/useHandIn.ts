import { useCallback } from 'react';
import { showAlert } from '@/platform/alert';
import { alertErrApi } from '@/shared/alerts';
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { Globals } from '@/shared/globals';
import { assigmentPlayingApi } from '@/store/assigment-playing/api';
import { updateDigitalClassroomScreen } from '@/store/digital-classroom/slice';
import { useAppDispatch, useSenderToken } from '@/store/hooks';
import type { ApiResponse } from '@/store/request/types';
import { submitProblem } from '@/store/school-online/submitProblem';

export const UNSENT_ANSWERS =
  'Chưa gửi được hết câu trả lời nên bài chưa được nộp. Bạn vui lòng kiểm tra kết nối mạng rồi thử lại.';

const NO_WAY_BACK = 'Đã hết giờ làm bài. Nếu thoát, có thể bạn sẽ không vào nộp lại được.';

const HANDED_IN: number[] = [AssigmentInfoStatus.Submit, AssigmentInfoStatus.Done];

/**
 * The homework isn't in, for the reason in `text`. After the end of the time nobody gets in again: there the
 * pupil decides between another try and leaving.
 */
export const tellNotHandedIn = (
  text: string,
  afterEnd?: { retry: () => unknown; leave: () => unknown },
): void =>
  afterEnd
    ? showAlert('Thông báo', `${text}\n${NO_WAY_BACK}`, [
        { text: 'Thoát', onPress: () => void afterEnd.leave() },
        { text: 'Thử lại', onPress: () => void afterEnd.retry() },
      ])
    : alertErrApi(undefined, text);

/**
 * The reply to an earlier press may have been lost, or another device was quicker. `token` is that of the
 * pupil who pressed: another one may have signed in meanwhile.
 */
export const askIfHandedIn = async (assignId: string, token: string): Promise<boolean> => {
  try {
    const { data } = await assigmentPlayingApi.getAssigmentInfo({ token, params: { assignId } });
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
 * Hands a homework in by `submit`, the player's own request, with the token of whoever pressed. Ends with
 * nothing once the server has it and the lists know, else with the reason for the pupil; rejects when
 * there was no answer. Until then nothing more may be answered: it may have arrived.
 *
 *     const handIn = useHandIn(assignId);
 *     const problem = await handIn(token => submitV2Assignment({ token, assignId }));
 *     if (problem) tellNotHandedIn(problem, isTimeEnd ? { retry: submit, leave } : undefined);
 */
export const useHandIn = (assignId: string) => {
  const updateLists = useListsUpdate();
  const senderToken = useSenderToken();
  return useCallback(
    async (
      submit: (token: string) => Promise<Partial<ApiResponse>>,
    ): Promise<string | undefined> => {
      const outcome = await submit(senderToken()).then(
        reply => ({ problem: submitProblem(reply) }),
        (error: unknown) => ({ error }),
      );
      const isDone = 'problem' in outcome && !outcome.problem;
      if (!isDone && !(await askIfHandedIn(assignId, senderToken()))) {
        if ('error' in outcome) throw outcome.error;
        return outcome.problem;
      }
      updateLists();
      return undefined;
    },
    [assignId, updateLists, senderToken],
  );
};
