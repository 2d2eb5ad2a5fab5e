/*
 * Creates or resumes an assignment on the server, reports the start for tracking, then closes the
 * card and navigates to the player that fits the content type. `gotoPlay` runs these steps in
 * order and asks `isWanted` after its waits, since the card may have gone meanwhile. The update of
 * the classroom screen is either put off until the hook unmounts or sent at once, depending on
 * that answer.
 */
import { useEffect, useRef, useState } from 'react';
import { platformName } from '@/platform/device-info';
import { alertErrApi } from '@/shared/alerts';
import { AssignmentContentType } from '@/shared/constants/enums';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useLatest } from '@/shared/hooks/useLatest';
import { useSteady } from '@/shared/hooks/useSteady';
import type { HomeworkItem } from '@/shared/navigation/routes';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { updateDigitalClassroomScreen } from '@/store/digital-classroom/slice';
import { useAppDispatch } from '@/store/hooks';
import { getVersionName } from '@/store/http/headers';
import { awaitRequest } from '@/store/request/awaitRequest';
import { getAssignmentDoing } from '@/store/school-online/api';
import { fetchCreateAssignmentAction } from '@/store/school-online/slice';
import { submitProblem } from '@/store/school-online/submitProblem';
import type { AssignmentInfo } from '@/store/school-online/types';
import { trackAssigmentStart } from '@/store/tracking/api';
import type { AssignmentStartRecord } from '@/store/tracking/types';
import type { SchoolPauseProps } from './types';

const { pdf, camera, pdf2025, sharefile } = AssignmentContentType;

/** All others are question pages. */
const PLAYERS = {
  [camera]: 'HomeWorkCamera',
  [pdf]: 'HomeWorkPdf',
  [sharefile]: 'HomeWorkShareFile',
  [pdf2025]: 'HomeWorkPDF2025',
} as const;

/**
 * Undefined stands for a question page. The cast holds only behind the `in` test.
 */
const playerOf = (kind: number) =>
  kind in PLAYERS ? PLAYERS[kind as keyof typeof PLAYERS] : undefined;

/**
 * The card may lack an `assignId`, but nothing can be started without one, so here it is required.
 */
type Opened = Required<Pick<SchoolPauseProps, 'assignId'>> &
  Pick<SchoolPauseProps, 'title' | 'subjectId' | 'assignmentType' | 'closeModal'>;

/** Starts an assignment, or goes on with it, and opens its player. */
export const useStart = (opened: Opened, getBeta: () => boolean) => {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const ask = useLatest();
  const [isStarting, setStarting] = useState(false);
  // A ref, because the cleanup below must read the value of the moment it runs, and setting it
  // needs no render.
  const hasStarted = useRef(false);
  useEffect(
    () => () => {
      if (hasStarted.current) dispatch(updateDigitalClassroomScreen());
    },
    [dispatch],
  );

  const gotoPlay = useSteady(
    async (info: AssignmentInfo, action: AssignmentStartRecord['action']) => {
      // The defaults replace undefined only: an empty title is kept.
      const { assignId, title = info.name, subjectId = '', closeModal } = opened;
      const { assignmentContentType, isExplain, listFile } = info;
      const assignmentType = opened.assignmentType ?? info.assignmentType;
      // Taken before the first wait, so that it speaks for this very press.
      const isWanted = ask();
      // Only `fail` takes this back. After a successful start the button stays busy while the card
      // closes.
      setStarting(true);
      const fail = (reason?: string) => {
        if (!isWanted()) return;
        setStarting(false);
        alertErrApi(undefined, reason);
      };

      // A rejected request becomes null and fails without a reason. A reply that names no
      // assignment fails further down, with the reason found by `submitProblem`.
      const reply = await awaitRequest(dispatch, fetchCreateAssignmentAction, { assignId }).catch(
        () => null,
      );
      if (!reply) return fail();
      const body = {
        platform: platformName,
        version: getVersionName(),
        assignmentContentType,
        assignmentType,
        assignId,
        assignName: info.name,
        action,
        isBeta: getBeta(),
      };
      // Not awaited and its failure swallowed, so tracking neither delays nor stops the start.
      void trackAssigmentStart({ body }).catch(() => undefined);
      const started = reply.data;
      if (!started?.assignId) return fail(submitProblem(reply));
      // The lists ask anew once the card has closed: the player needs the line first.
      if (isWanted()) hasStarted.current = true;
      else dispatch(updateDigitalClassroomScreen());

      // Asks the server once more only if `info` has no `logId`. A reply without one leaves it
      // undefined, and the player opens all the same.
      const logId =
        info.logId ?? (await getAssignmentDoing({ assignId: started.assignId }))?.data?.logId;
      // Whoever closed the card meanwhile doesn't want the player any more.
      if (!isWanted()) return;
      closeModal?.();
      // The question player gets just the id and loads by that; the others need the whole
      // `itemData` built below.
      const player = playerOf(assignmentContentType);
      if (!player) {
        navigation.navigate('AssigmentCorePlaying', {
          assignId: started.assignId,
          typeApp: TypeApp.Velmora,
          statusbar: 'light-content',
        });
        return;
      }
      // Id, status and question come from the reply to the start, the rest from `info` and the
      // card. Of the files only the first goes along; an empty or absent list gives undefined.
      const itemData: HomeworkItem = {
        title,
        logId,
        status: started.status,
        listFile: listFile?.[0],
        assignId: started.assignId,
        isExplain,
        questionId: started.questionId,
        assignmentType,
        assignmentContentType,
        subjectCode: subjectId,
      };
      navigation.navigate(player, { itemData, statusbar: 'light-content' });
    },
  );
  return { gotoPlay, isStarting };
};
