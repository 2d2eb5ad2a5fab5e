import { useRef, useState } from 'react';
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { Globals } from '@/shared/globals';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { trustedNow } from '@/shared/trustedNow';
import { NoticeModal, type NoticeModalHandle } from '@/shared/widgets/NoticeModal';
import type { AssignmentItem } from '@/store/school-online/types';
import { openResult, type ResultOpener } from './resultRoutes';
import { SchoolPause } from './SchoolPause';
import type { OpenResult } from './types';

const { Submit, NotOpen, TimeOut, TimeOutDontDo } = AssigmentInfoStatus;

/** Why an assignment of this status can't be opened. The screens say it in words of their own. */
const NOTICES = {
  list: {
    [Submit]: 'Bài làm đang được chấm điểm.',
    [NotOpen]: 'Chưa đến giờ làm bài',
    [TimeOut]:
      'Bạn chưa nhấn nút nộp bài, hệ thống tự động chấm (15 phút sau) các câu bạn đã làm trước khi hết giờ',
    [TimeOutDontDo]: 'Bạn đã quá giờ hạn làm bài.',
  },
  /** The classroom tab and the widget of the home tab. */
  classroom: {
    [Submit]: 'Bài làm đang được chấm điểm.',
    [NotOpen]: 'Bài tập chưa được mở.',
    [TimeOut]: 'Hết thời gian làm bài.',
  },
} satisfies Record<string, Record<number, string>>;

export type OpenedAssignment = Omit<AssignmentItem, 'timeStart'> & {
  subjectId?: string;
  timeStart?: number;
};

/** It has opened since the server told of it: only the server knows what it is now. */
const isOutdated = ({ status, timeStart }: OpenedAssignment): boolean =>
  status === NotOpen && timeStart !== undefined && timeStart * 1000 <= trustedNow();

/**
 * What a tap on an assignment does, by the pupil's status: a notice, or the card that leads to the
 * player and the result. Draw `assignmentModals` once in the screen.
 */
export const useAssignmentOpener = (host: keyof typeof NOTICES) => {
  const navigation = useScreenNavigation();
  const notice = useRef<NoticeModalHandle>(null);
  const [opened, setOpened] = useState<OpenedAssignment & { openedAt: number }>();
  const close = () => setOpened(undefined);

  const openAssignment = (assignment: OpenedAssignment) => {
    const { status, name, timeEnd } = assignment;
    Globals.timeEndInListHomeWork = timeEnd;
    const notices: Record<number, string | undefined> = NOTICES[host];
    const reason = isOutdated(assignment) ? undefined : notices[status];
    notice.current?.setModalVisible(reason !== undefined, reason, name);
    setOpened(reason === undefined ? { ...assignment, openedAt: Date.now() } : undefined);
  };

  useOnLeave(() => {
    close();
    notice.current?.setModalVisible(false);
  });

  const to =
    (opener: ResultOpener): OpenResult =>
    permissionViewResult => {
      if (!opened) return;
      const { assignId, name: title } = opened;
      openResult(navigation.navigate, opener, { assignId, title, permissionViewResult });
      close();
    };

  const assignmentModals = (
    <>
      <NoticeModal ref={notice} />
      {opened && (
        <SchoolPause
          // A message about the homework whose card is open brings news of it.
          key={opened.openedAt}
          modalVisible
          assignId={opened.assignId}
          title={opened.name}
          subjectId={opened.subjectId}
          assignmentType={opened.assignmentType}
          closeModal={close}
          // The card has no words for these.
          onNews={status => status in NOTICES[host] && openAssignment({ ...opened, status })}
          gotoDetail={to('gotoDetail')}
          gotoDetailPDF={to('gotoDetailPDF')}
          gotoDetailPmg={to('gotoDetailPmg')}
          gotoDetailPDF2025={to('gotoDetailPDF2025')}
          gotoDetailSharedFile={to('gotoDetailSharedFile')}
        />
      )}
    </>
  );
  return { openAssignment, assignmentModals };
};
