import { alertErrApi } from '@/shared/alerts';
import { useAskFirst } from '@/shared/hooks/useAskFirst';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { ieltsApi } from '@/store/ielts/api';
import { assignmentsIn } from '@/store/ielts/slice';
import type { IeltsAssignment } from '@/store/ielts/types';
import { acceptData } from '@/store/request/accept';
import { alertRedo } from './alertRedo';

const COMPLETED = 2;

/**
 * Opens an IELTS assignment of the school:
 *
 *     const { openIeltsAssignment, asked } = useIeltsAssignmentOpener();
 *     openIeltsAssignment(assignment, 'start');  // also goes on, and does it again
 *     openIeltsAssignment(assignment, 'result');
 *
 * A start asks the server first: what has been handed in since the list was loaded leads to its result.
 * What the pupil knows to be in begins anew only once they have said so.
 */
export const useIeltsAssignmentOpener = () => {
  const navigation = useScreenNavigation();
  const { askFirst, asked } = useAskFirst();

  const openIeltsAssignment = (assignment: IeltsAssignment, to: 'start' | 'result'): void => {
    const { _id: id, typeMission, info } = assignment;
    const { configId, name, typePractice, status } = info;

    const ask = async () => {
      if (to === 'result') return { isIn: true };
      const [list, config] = await Promise.all([
        ieltsApi.listAssign({}),
        ieltsApi.getConfigAssignIelts({ configId, ieltsId: id }),
      ]);
      const newest = assignmentsIn(acceptData(list)).find(one => one._id === id);
      return {
        isIn: status !== COMPLETED && newest?.info.status === COMPLETED,
        typeSectionNow: config?.data?.typeSectionNow,
      };
    };
    const open = () =>
      void askFirst(
        `${to} ${id}`,
        ask,
        ({ isIn, typeSectionNow = null }) =>
          navigation.navigate('IeltsSchoolDetail', {
            statusbar: 'dark-content',
            id,
            configId,
            name,
            typePractice,
            typeMission,
            typeSectionNow: isIn ? null : typeSectionNow,
            start: !isIn,
            result: isIn,
          }),
        () => alertErrApi(),
      );
    if (to === 'result' || status !== COMPLETED) open();
    // The alert outlives the screen.
    else alertRedo(typePractice ? 'practice' : 'test', () => navigation.isFocused() && open());
  };
  return { openIeltsAssignment, asked };
};
