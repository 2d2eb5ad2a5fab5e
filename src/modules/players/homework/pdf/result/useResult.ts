import { useEffect, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { Globals } from '@/shared/globals';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { remarkScoreToQEL, retryCheckPointCompetition } from '@/store/school-online/api';
import { isWaiting } from '@/store/school-online/isWaiting';
import { fetchResultDetailAction } from '@/store/school-online/slice';
import type { AssignmentResult, AssignmentResultDetail } from '@/store/school-online/types';

type Reply = AssignmentResultDetail | Error | undefined;

/** The marked work in a reply, if it holds any. */
export const reportIn = (reply: Reply): AssignmentResult | undefined =>
  reply && !(reply instanceof Error) && reply.status === 1 ? reply.data : undefined;

const hasFailed = (reply: AssignmentResultDetail | Error) =>
  !isWaiting(reply) &&
  (reply instanceof Error || reply.status === undefined || (reply.status === 1 && !reply.data));

/** The result of one homework. `refreshList` tells the list behind, which may still say "doing". */
export const useResult = (assignId: string, refreshList: () => void) => {
  const dispatch = useAppDispatch();
  const [refresh] = useState(() => refreshList);
  useEffect(refresh, [refresh]);
  const begin = useLatest();

  const {
    data: reply,
    state,
    isBusy,
    reload,
  } = useLoaded(assignId, async (id): Promise<Reply> => {
    const isHere = begin();
    const found = await awaitRequest(dispatch, fetchResultDetailAction, { assignId: id }).catch(
      (error: Error) => error,
    );
    if (hasFailed(found)) {
      if (!isHere()) throw found;
      // Nothing else tells a failure from a work that isn't marked, or that has no points.
      showAlert('Thông báo', 'Không tải được kết quả. Bạn vui lòng kiểm tra kết nối mạng.', [
        { text: 'Đóng', style: 'cancel' },
        { text: 'Tải lại', onPress: () => reload() },
      ]);
      throw found;
    }
    return found;
  });
  return { reply, isLoading: state === 'waiting', hasFailed: state === 'failed', isBusy, reload };
};

/** Asks for another marking, and tells whether it was granted. */
export const useRegrade = (assignId: string) => {
  const store = useAppStore();
  const token = useAppSelector(({ auth }) => auth.token);

  const record = async (report: AssignmentResult) => {
    const kept = await deviceStorage.getDataCompetition<{ stringQr?: string }>(assignId);
    const { pdfAnswersCached } = store.getState().pdfAnswersCached;
    await remarkScoreToQEL({
      token,
      assignId,
      assignName: report.name,
      qrcode: (kept !== '' && kept.stringQr) || (pdfAnswersCached[assignId]?.stringQr ?? ''),
      totalQuestion: report.totalQuestion,
      totalCorrect: report.totalCorrect,
      totalInCorrect: report.totalIncorrect,
      score: String(report.totalScore),
    });
  };

  return async (report: AssignmentResult | undefined): Promise<boolean> => {
    if (report) void record(report).catch(() => undefined);
    const reply = await retryCheckPointCompetition({ assignId });
    return !(reply instanceof Error) && reply.status === 1;
  };
};

export const askForRegrade = (regrade: () => void): void =>
  showAlert('Thông báo', 'Bạn có thực sự muốn chấm lại bài này!', [
    { text: 'Đồng ý', onPress: regrade },
    { text: 'Hủy', style: 'cancel' },
  ]);

export const updateList = (reopen?: true): void => Globals.updateListHomework?.(reopen);
