import { useState } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed } from '@/shared/widgets/NoData';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadedSubjects } from '@/store/practice/loadedSubjects';
import { getListSubjectStartAction } from '@/store/practice/slice';
import { awaitRequest } from '@/store/request/awaitRequest';
import { BookmarkList, NoBookmarks } from './BookmarkList';
import { BookmarkRow } from './BookmarkRow';

/** The subjects that the home tab has loaded: each may hold marked questions. */
export const BookMarkSubjectScreen = ({ navigation }: ScreenProps<'Bookmarks'>) => {
  const dispatch = useAppDispatch();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);
  const { listSubject, isLoadingSubject } = useAppSelector(state => state.practice);
  const subjects = loadedSubjects(listSubject);

  // An empty list may be one that the home tab couldn't load: this screen asks for itself.
  const [asks, setAsks] = useState(false);
  if (!asks && !isLoadingSubject && subjects.length === 0) setAsks(true);
  const { state, reload } = useLoaded(asks ? (gradeId ?? '') : undefined, GradeId =>
    awaitRequest(dispatch, getListSubjectStartAction, { GradeId }),
  );
  const empty = {
    waiting: <LoadingOverlay isLoading bgColor="transparent" />,
    failed: <LoadFailed onReload={reload} />,
    shown: <NoBookmarks text="Bookmark hiện tại trống" onReload={reload} />,
  };

  return (
    <BookmarkList
      data={subjects}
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
      ListEmptyComponent={empty[state]}
    />
  );
};
