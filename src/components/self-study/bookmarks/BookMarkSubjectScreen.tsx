import type { ScreenProps } from '@/shared/navigation/screen';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadedSubjects } from '@/store/practice/loadedSubjects';
import { getListSubjectStartAction } from '@/store/practice/slice';
import { BookmarkList, NoBookmarks } from './BookmarkList';
import { BookmarkRow } from './BookmarkRow';

/** The subjects that the home tab has loaded: each may hold marked questions. */
export const BookMarkSubjectScreen = ({ navigation }: ScreenProps<'Bookmarks'>) => {
  const dispatch = useAppDispatch();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);
  const { listSubject, isLoadingSubject } = useAppSelector(state => state.practice);
  const reload = () => dispatch(getListSubjectStartAction({ GradeId: gradeId ?? '' }));

  return (
    <BookmarkList
      data={loadedSubjects(listSubject)}
      renderItem={({ item: { id, name } }) => (
        <BookmarkRow
          subjectId={id}
          subjectName={name}
          onPress={() =>
            navigation.navigate('BookmarkProblem', {
              subjectId: id,
              name,
              statusbar: 'light-content',
            })
          }
        />
      )}
      ListEmptyComponent={
        isLoadingSubject ? (
          <LoadingOverlay isLoading bgColor="transparent" />
        ) : (
          <NoBookmarks text="Bookmark hiện tại trống" onReload={reload} />
        )
      }
    />
  );
};
