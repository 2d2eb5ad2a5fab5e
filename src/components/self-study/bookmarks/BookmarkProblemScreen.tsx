import { StyleSheet, View } from 'react-native';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { getBackroundSubject } from '@/shared/subjects/display';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed } from '@/shared/widgets/NoData';
import { getListBookmark } from '@/store/bookmark/slice';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { BookmarkList, NoBookmarks } from './BookmarkList';
import { BookmarkRow } from './BookmarkRow';

/** "toán học" as "Toán Học". */
const capitalised = (name: string | null) =>
  (name ?? '').replace(
    /(^|\s)(\S)/g,
    (_, blank: string, letter: string) => blank + letter.toUpperCase(),
  );

/** The knowledge items of a subject in which the pupil has marked questions. */
export const BookmarkProblemScreen = ({ navigation, route }: ScreenProps<'BookmarkProblem'>) => {
  const { subjectId, name } = route.params;
  const dispatch = useAppDispatch();
  const { state, data, reload } = useLoaded(subjectId, id =>
    awaitRequest(dispatch, getListBookmark, { subjectId: id, pageIndex: 0 }),
  );
  const empty = {
    waiting: undefined,
    failed: <LoadFailed onReload={reload} />,
    shown: (
      <NoBookmarks text={`Bookmark môn ${capitalised(name)} hiện tại trống`} onReload={reload} />
    ),
  };

  return (
    <View style={styles.screen}>
      <BookmarkList
        headerColor={getBackroundSubject(subjectId)}
        data={asList(data?.datas)}
        renderItem={({ item }) => (
          <BookmarkRow
            subjectId={item.subjectId ?? subjectId}
            subjectName={name}
            knowledgeName={item.knowledgeName}
            count={item.totalQuestion}
            onPress={() =>
              navigation.navigate('BookmarkPlaying', {
                knowledgeId: item.knowledgeId,
                subjectId: item.subjectId ?? subjectId,
                statusbar: 'light-content',
              })
            }
          />
        )}
        ListEmptyComponent={empty[state]}
      />
      <LoadingOverlay isLoading={state === 'waiting'} bgColor="transparent" />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
