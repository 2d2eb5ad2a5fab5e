import { useAssignmentOpener } from '@/components/common/assignments/useAssignmentOpener';
import { openMission } from '@/components/common/missions/openMission';
import { useScreenNavigation } from '@/shared/navigation/screen';
import type { SuggestedAssignment } from '@/store/digital-classroom/types';
import type { MissionRecord } from '@/store/missions/types';

export type Task = SuggestedAssignment | MissionRecord;

/** Missions alone have an `endTime`. */
const isMission = (task: Task): task is MissionRecord => 'endTime' in task && Boolean(task.endTime);

/** What a tap on a homework or a mission does. Draw `taskModals` once in the screen. */
export const useTaskOpener = () => {
  const navigation = useScreenNavigation();
  const { openAssignment, assignmentModals: taskModals } = useAssignmentOpener('classroom');
  const openTask = (task: Task) => {
    if (isMission(task)) return openMission(navigation, task);
    const { name = task.title ?? '', subjectCode } = task;
    openAssignment({ ...task, name, subjectId: subjectCode?.[0] });
  };
  return { openTask, taskModals };
};
