import { GreetingHeader } from '@/components/common/header/GreetingHeader';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { SizeBox } from '@/shared/widgets/SizeBox';
import { SubjectTiles, SubjectTilesShimmer } from '@/shared/widgets/SubjectTiles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { getListSubjectVideo } from '@/store/video/slice';
import { SubjectPage } from '../SubjectPage';

const TILE = (SCREEN_WIDTH - 30) / 4;

/** The subjects that have a course of theory and videos. */
export const TheorySubjectsScreen = ({ navigation }: ScreenProps<'TheoryListSubject'>) => {
  const dispatch = useAppDispatch();
  const { state, reload } = useLoaded('subjects', () =>
    awaitRequest(dispatch, getListSubjectVideo, {}),
  );
  // The slice leaves out the courses of other areas.
  const subjects = useAppSelector(({ subjectVideoReducer }) => subjectVideoReducer.data);

  const empty = {
    waiting: <SubjectTilesShimmer count={12} tileWidth={TILE} />,
    failed: <LoadFailed onReload={reload} />,
    shown: <NoData onReload={reload} />,
  };
  return (
    <SubjectPage>
      <GreetingHeader iswelcome={false} title={'Chọn một môn học bạn\nmuốn học trực tuyến nhé'} />
      <SizeBox height={12} />
      {state === 'shown' && subjects.length > 0 ? (
        <SubjectTiles
          subjects={subjects}
          tileWidth={TILE}
          onPress={({ id: subjectId }) =>
            navigation.navigate('TheoryAcordition', { subjectId, statusbar: 'light-content' })
          }
        />
      ) : (
        empty[state]
      )}
    </SubjectPage>
  );
};
