import { alertErrApi } from '@/shared/alerts';
import { useAskFirst } from '@/shared/hooks/useAskFirst';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { ieltsApi } from '@/store/ielts/api';
import { assignmentsIn } from '@/store/ielts/slice';
import type { IeltsAssignment } from '@/store/ielts/types';

const COMPLETED = 2;

/**
 * Opens an IELTS assignment of the school:
 *
 *     const openIeltsAssignment = useIeltsAssignmentOpener();
 *     openIeltsAssignment(assignment, 'start');  // also goes on, and does it again
 *     openIeltsAssignment(assignment, 'result');
 *
 * A start asks the server first: what has been handed in since the list was loaded leads to its result.
 */
export const useIeltsAssignmentOpener = () => {
  const navigation = useScreenNavigation();
  const { askFirst } = useAskFirst();

  return (assignment: IeltsAssignment, to: 'start' | 'result'): Promise<void> => {
    const { _id: id, typeMission, info } = assignment;
    const { configId, name, typePractice, status } = info;

    const ask = async () => {
      if (to === 'result') return { isIn: true };
      const [list, config] = await Promise.all([
        ieltsApi.listAssign({}),
        ieltsApi.getConfigAssignIelts({ configId, ieltsId: id }),
      ]);
      const newest = assignmentsIn(list?.data).find(one => one._id === id);
      return {
        isIn: status !== COMPLETED && newest?.info.status === COMPLETED,
        typeSectionNow: config?.data?.typeSectionNow,
      };
    };
    return askFirst(
      id,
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
  };
};
