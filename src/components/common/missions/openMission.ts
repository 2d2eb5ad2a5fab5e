/*
 * Opens the detail screen of a mission with the whole record and the hierarchy id of its last
 * problem, undefined if the list is empty.
 */
import type { ScreenNavigation } from '@/shared/navigation/screen';
import type { MissionRecord } from '@/store/missions/types';
import { asList } from '@/store/request/slice';

export const openMission = (
  { navigate }: Pick<ScreenNavigation, 'navigate'>,
  item: MissionRecord,
): void =>
  navigate('MissonDetail', {
    item,
    statusbar: 'light-content',
    subjectId: item.subjectCode,
    listProbIdAndProbHierachy: {
      problemHierarchyId: asList(item.listProblem).at(-1)?.problemHierachy?.problemHierarchyId,
    },
  });
