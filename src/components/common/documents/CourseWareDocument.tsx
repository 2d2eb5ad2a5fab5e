/*
 * Screen that loads the documents of one class by the id in the route and lists them. Each row has
 * two targets: a tap on the card views the document, while the button inside runs `takeDocument`,
 * which the list hands down as `onPress`. The load state decides what stands in place of an empty
 * list.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { PageHeader } from '@/shared/widgets/PageHeader';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { getCourseWareDocument } from '@/store/digital-classroom/slice';
import type { AssignedDocument } from '@/store/digital-classroom/types';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { DocumentCard } from './DocumentCard';
import { useDocuments } from './useDocuments';

/** The whole card opens the viewer, for pictures too. Readers go by the button within. */
const Row = (props: RowProps<AssignedDocument>) => {
  const { viewDocument } = useDocuments();
  // Touchables are one single element to screen readers by default, which would hide the button
  // inside. That is why this one steps aside.
  return (
    <RippleTouchable
      role="none"
      accessible={false}
      radius={10}
      onPress={() => viewDocument(props.item)}
    >
      <DocumentCard {...props} />
    </RippleTouchable>
  );
};

/** The papers that one class was given. */
export const CourseWareDocument = ({ route }: ScreenProps<'CourseWareDocument'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { takeDocument } = useDocuments();
  // A reply without data is thrown, so that it ends as a failed load with a way to try again. A
  // class with an empty list of documents still has data and counts as loaded.
  const { state, data, reload } = useLoaded(route.params.id, async id => {
    const reply = await awaitRequest(dispatch, getCourseWareDocument, { id });
    if (!reply.data) throw new Error(reply.message);
    return reply.data;
  });
  // Three cases share the empty list: a failed load offers a reload, loaded data without documents
  // shows `NoData`, and while the first load runs there is nothing but the spinner. The class name
  // is missing from the heading until then. The bottom padding adds the safe area, so an inset of
  // 34 gives 54 and the last card can scroll clear of it.
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <PageHeader name="Tài liệu đã giao" color={colors.text} />
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        Tài liệu học liệu số {data?.className}
      </Text>
      <View style={styles.body}>
        <RowList
          data={asList(data?.document)}
          Row={Row}
          onPress={takeDocument}
          ListEmptyComponent={
            state === 'failed' ? <LoadFailed onReload={reload} /> : data && <NoData />
          }
          contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}
        />
        <Loading loading={state === 'waiting'} />
      </View>
    </View>
  );
};

/**
 * `body` takes the rest of the height, which gives the list a bounded space to scroll in.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 15 },
  title: { ...textStyle('bold', RFFonsize(15)), marginBottom: 12 },
  body: { flex: 1 },
  list: { gap: 10 },
});
