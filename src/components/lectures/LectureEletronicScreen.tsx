import { useEffect } from 'react';
import { NoData } from '@/shared/widgets/NoData';
import { getSubjectRequest } from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LecturePage } from './LecturePage';
import { LessonCardList } from './LessonCardList';
import { SubjectChips } from './SubjectChips';
import { useSubjectCourses } from './useSubjectCourses';
import { whileAbsent } from './whileAbsent';

/** All lecture courses that the pupil was given, by subject. */
export const LectureEletronicScreen = () => {
  const dispatch = useAppDispatch();
  const subjects = useAppSelector(state => state.digitalReducer.subject);
  const { code, setCode, courses, state, reload } = useSubjectCourses();
  const isMissing = !subjects?.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once.
  useEffect(() => {
    if (isMissing) dispatch(getSubjectRequest({}));
  }, [dispatch]);

  return (
    <LecturePage title="Bài giảng điện tử">
      <SubjectChips subjects={subjects} chosen={code} onChoose={setCode} />
      {courses.length > 0 ? (
        <LessonCardList key={code} data={courses} />
      ) : (
        (whileAbsent(state, reload) ?? <NoData />)
      )}
    </LecturePage>
  );
};
