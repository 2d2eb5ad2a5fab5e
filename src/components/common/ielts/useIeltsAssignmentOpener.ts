import { alertErrApi } from '@/shared/alerts';
import { useLatest } from '@/shared/hooks/useLatest';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { ieltsApi } from '@/store/ielts/api';
import type { IeltsAssignment } from '@/store/ielts/types';

/**
 * Opens an IELTS assignment of the school:
 *
 *     const openIeltsAssignment = useIeltsAssignmentOpener();
 *     openIeltsAssignment(assignment, 'start');  // also goes on, and does it again
 *     openIeltsAssignment(assignment, 'result');
 *
 * A start asks the server first. The newest tap counts, and only while the list is in sight.
 */
export const useIeltsAssignmentOpener = () => {
  const navigation = useScreenNavigation();
  const ask = useLatest();

  return async (assignment: IeltsAssignment, to: 'start' | 'result'): Promise<void> => {
    const { _id: id, typeMission, info } = assignment;
    const { configId, name, typePractice } = info;
    const isNewest = ask();
    const isWanted = () => isNewest() && navigation.isFocused();
    const open = (typeSectionNow: number | null) => {
      if (!isWanted()) return;
      navigation.navigate('IeltsSchoolDetail', {
        statusbar: 'dark-content',
        id,
        configId,
        name,
        typePractice,
        typeMission,
        typeSectionNow,
        start: to === 'start',
        result: to === 'result',
      });
    };
    if (to === 'result') return open(null);
    try {
      const reply = await ieltsApi.getConfigAssignIelts({ configId, ieltsId: id });
      open(reply?.data?.typeSectionNow ?? null);
    } catch {
      if (isWanted()) alertErrApi();
    }
  };
};
