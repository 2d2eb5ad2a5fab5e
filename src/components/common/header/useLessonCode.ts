/*
 * Turns a typed lesson code into an opened lesson in two steps: `enter` asks what the code names,
 * then `open` fetches what that needs and shows it. Between them the sheet is closed, and `open`
 * waits in `afterModal`, so the caller has to wire the returned `onDismiss` to its modal. Both
 * steps share one `useLatest` ticket, so a newer look-up or `cancel` outdates whatever is still
 * under way.
 */
import { useState } from 'react';
import { alertMessage } from '@/shared/alerts';
import { useAfterModal } from '@/shared/hooks/useAfterModal';
import { useLatest } from '@/shared/hooks/useLatest';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getExamDetailRequest, postIdQrRequest } from '@/store/lesson/slice';
import type { LessonCode } from '@/store/lesson/types';
import type { MockExamTestInfo } from '@/store/mock-exam/types';
import { dispatchSync } from '@/store/request/dispatchSync';
import type { TestInfo } from '@/store/test/types';
import { getTestInfoRequest } from '@/store/test-playing/slice';

/** What a code stands for. Others open nothing. */
const CodeType = { test: 1, examTest: 2, media: 3 } as const;

export interface LessonCodeTargets {
  examTest: (test: TestInfo) => void;
  examDetail: (testId: string, test: MockExamTestInfo) => void;
}

/** Looks a lesson code up and opens what it names; `close` puts the sheet away first. */
export const useLessonCode = ({
  examTest,
  examDetail,
  close,
}: LessonCodeTargets & { close: () => void }) => {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);
  const ask = useLatest();
  const [isBusy, setBusy] = useState(false);
  const { afterModal, onDismiss } = useAfterModal();

  const open = async ({ data }: LessonCode, isNewest: () => boolean) => {
    const id = data?.configId ?? '';
    // On a slow line the pupil may have begun something else, which must not be covered.
    const isWanted = () => isNewest() && navigation.isFocused();
    switch (data?.type) {
      case CodeType.test: {
        const payload = { token, params: { testId: id } };
        const test = await dispatchSync(dispatch, getTestInfoRequest, payload);
        if (isWanted()) examTest(test);
        return;
      }
      case CodeType.examTest: {
        const payload = { id };
        const test = await dispatchSync(dispatch, getExamDetailRequest, payload);
        if (isWanted()) examDetail(id, test);
        return;
      }
      // Nothing is awaited on this way, so there is no check whether it is still wanted.
      case CodeType.media:
        navigation.navigate('VideoLessonCore', { statusbar: 'light-content', id });
        return;
      default:
    }
  };

  const enter = async (code: string) => {
    if (!code) {
      alertMessage('Thông báo', 'Mã code không được để trống');
      return;
    }
    const isNewest = ask();
    setBusy(true);
    // A failed request becomes null and ends quietly below.
    const reply = await dispatchSync(dispatch, postIdQrRequest, {
      id: code,
    }).catch(() => null);
    // `isBusy` is left alone here: it belongs to the newer look-up, or `cancel` has already reset
    // it.
    if (!isNewest()) return;
    setBusy(false);
    // The code stays in its field for another try.
    if (!reply) return;
    // The status may come as 0 or '0'; `String` makes both match.
    if (String(reply.status) === '0') {
      alertMessage('Thông báo', 'Mã code không đúng bạn vui lòng nhập lại!');
      return;
    }
    close();
    // The sheet is already away by now, so a failure in `open` is swallowed and nothing opens.
    afterModal(() => void open(reply, isNewest).catch(() => undefined));
  };

  /** Forgets a look-up under way. */
  const cancel = () => {
    // Taking a ticket without using it makes the `isNewest` of earlier ones false.
    ask();
    setBusy(false);
  };
  return { enter, cancel, isBusy, onDismiss };
};
