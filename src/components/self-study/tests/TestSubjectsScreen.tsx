import { GreetingHeader } from '@/components/common/header/GreetingHeader';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { PanelHeader } from '@/shared/widgets/PanelHeader';
import { SubjectTiles, SubjectTilesShimmer } from '@/shared/widgets/SubjectTiles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { getSubjectMoreTestAction } from '@/store/test/slice';
import type { TestSubject } from '@/store/test/types';
import { SubjectPage } from '../SubjectPage';

const TILE = (SCREEN_WIDTH - 30) / 4;

/** The subjects that have tests for the pupil's grade. */
export const TestSubjectsScreen = ({ navigation }: ScreenProps<'TestSubjects' | 'ExamScreen'>) => {
  const dispatch = useAppDispatch();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);
  const { listSubjectMore, gradeId: gradeOfMore } = useAppSelector(state => state.test);

  const { state, isBusy, reload } = useLoaded(gradeId, grade =>
    awaitRequest(dispatch, getSubjectMoreTestAction, {
      gradeId: grade,
    }),
  );

  // What stands there from before is worth showing while the newest comes, if the grade is right.
  const subjects = gradeOfMore === gradeId ? listSubjectMore : [];
  const openTests = ({ id, name }: TestSubject) =>
    gradeId &&
    navigation.navigate('TestCategory', {
      gradeId,
      subjectId: id,
      subjectName: name,
      statusbar: 'light-content',
    });
  const empty = {
    waiting: <SubjectTilesShimmer count={12} tileWidth={TILE} />,
    failed: <LoadFailed onReload={reload} />,
    // An error record counts as an empty list here.
    shown: <NoData onReload={reload} />,
  };

  return (
    <SubjectPage>
      <GreetingHeader
        iswelcome={false}
        title={'Chọn một bài thi/kiểm tra để\n xem mình đang ở mức nào!'}
      />
      <PanelHeader title="Làm bài kiểm tra" desc="Chọn môn học để bắt đầu" />
      {subjects.length > 0 ? (
        <SubjectTiles subjects={subjects} tileWidth={TILE} onPress={openTests} />
      ) : (
        empty[isBusy ? 'waiting' : state]
      )}
    </SubjectPage>
  );
};
