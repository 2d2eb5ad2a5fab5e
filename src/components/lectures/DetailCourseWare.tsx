import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { DocumentCardList } from '@/components/common/documents/DocumentCardList';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertDateAndYear } from '@/shared/time';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { getDetailCourseWare, getDocumentRequest } from '@/store/digital-classroom/slice';
import type { ClassFolder } from '@/store/digital-classroom/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { LecturePage } from './LecturePage';
import { whileAbsent } from './whileAbsent';

const VIEWS = [
  { label: 'Xem theo lớp', icon: require('@/asserts/icon/classroom/icon_view_folders.png') },
  { label: 'Xem tất cả', icon: require('@/asserts/icon/classroom/icon_view_table.png') },
];

const FolderCard = ({ item, place, onPress }: RowProps<ClassFolder>) => {
  const { className, documentAssign, lastTimeAssign } = item;
  return (
    <RippleTouchable radius={10} onPress={() => onPress(item, place)} style={styles.card}>
      <Image source={require('@/asserts/icon/classroom/icon_folder.png')} style={styles.folder} />
      <View style={styles.texts}>
        <Text style={styles.name}>{className}</Text>
        <Text style={styles.text}>
          {documentAssign ? `${documentAssign} học liệu được giao` : 'Chưa giao học liệu nào'}
        </Text>
        {lastTimeAssign > 0 && (
          <Text style={styles.text}>
            Lần cuối {convertDateAndYear(lastTimeAssign * 1000).replaceAll('-', '/')}
          </Text>
        )}
      </View>
    </RippleTouchable>
  );
};

/** Asked for here too: an outage on the way here mustn't read as an empty list. */
const AllPapers = () => {
  const dispatch = useAppDispatch();
  const documents = useAppSelector(state => state.digitalReducer.document);
  const { state, reload } = useLoaded('papers', () =>
    awaitRequest(dispatch, getDocumentRequest, {}),
  );
  const empty = whileAbsent(state, reload);
  return <DocumentCardList data={documents} {...(empty && { ListEmptyComponent: empty })} />;
};

/** All materials, by class or in one list. */
export const DetailCourseWare = ({ navigation }: ScreenProps<'DetailCourseWare'>) => {
  const dispatch = useAppDispatch();
  const folders = useAppSelector(state => state.digitalReducer.courseWare);
  const [view, setView] = useState(0);
  const { state, reload } = useLoaded('folders', () =>
    awaitRequest(dispatch, getDetailCourseWare, {}),
  );

  return (
    <LecturePage title="Học liệu số đa phương tiện">
      <View role="tablist" style={styles.views}>
        {VIEWS.map(({ label, icon }, place) => (
          <Pressable
            key={label}
            role="tab"
            aria-label={label}
            aria-selected={view === place}
            onPress={() => setView(place)}
            style={styles.view}
          >
            <Image
              source={icon}
              style={{ tintColor: view === place ? COLORS.DARK_BLUE : COLORS.BLACK }}
            />
          </Pressable>
        ))}
      </View>
      {view === 0 ? (
        <RowList
          data={folders ?? []}
          Row={FolderCard}
          onPress={({ classId }) => navigation.navigate('CourseWareDocument', { id: classId })}
          ListEmptyComponent={whileAbsent(state, reload)}
          contentContainerStyle={styles.list}
        />
      ) : (
        <AllPapers />
      )}
    </LecturePage>
  );
};

const styles = StyleSheet.create({
  views: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    marginRight: 15,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
  },
  view: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  list: { gap: 12, padding: 15 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  folder: { width: 60, height: 60 },
  texts: { flex: 1, gap: 4 },
  name: textStyle('bold', 15, COLORS.DARK_BLUE),
  text: textStyle('regular', 13, COLORS.TEXT_DESCRIPTION),
});
